namespace Rackmoor;

/// <summary>Gives the films one after another, also after a restart. One that is broken is left out.</summary>
public sealed class FilmReel
{
    private const string ShownKey = "films_shown";

    private static readonly PerGame<FilmReel> instance = new(() => new());
    private static readonly PerContent<IReadOnlyList<Film>> films = new(() => new DamagedList(Application.Content, Film.File, nameof(Film.Table)).Read<Film>());

    private int next = Application.Preferences.GetInt(ShownKey);

    public static FilmReel Instance => instance.Value;

    public static IReadOnlyList<Film> Films => films.Value;

    /// <summary>Null when there is none to be had.</summary>
    public LoadedFilm? Take()
    {
        for (var i = 0; i < Films.Count; i++)
        {
            try
            {
                return Load(next++ % Films.Count);
            }
            catch (ContentException e)
            {
                Application.Content.ReportBroken(e);
            }
        }

        return null;
    }

    /// <summary>Of those that were taken one was shown: after a restart the others come again.</summary>
    public static void CountShown() => Application.Preferences.Set(ShownKey, Application.Preferences.GetInt(ShownKey) + 1);

    /// <summary>The cities lend their tables in turn.</summary>
    private static LoadedFilm Load(int number)
    {
        var cities = WorldLayoutService.Instance.WorldLayoutData?.Tours.SelectMany(tour => tour.Cities).ToArray() ?? [];
        var table = TableTemplate.Get(Films[number].Table, cities.Length > 0 ? cities[number % cities.Length].TableStyle : null);
        return new(Films[number], table, new(FilmShot.Rehearse(Films[number], table.Model)));
    }
}
