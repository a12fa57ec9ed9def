using Korvelin.Localization;

namespace Rackmoor;

/// <summary>How a film goes on, for whoever has asked for it.</summary>
public enum FilmNews
{
    Shown,

    /// <summary>It was watched to its end.</summary>
    Watched,

    /// <summary>It can't go on.</summary>
    Failed,

    /// <summary>The player sees the game again. It is always the last to be told.</summary>
    Gone,
}

/// <summary>
/// Shows a film over all screens of the game, which stay as they are and go on behind it. The player may leave it at any moment.
/// </summary>
public sealed class FilmScreen : SceneComponent
{
    /// <summary>Below the store's dialog, and above everything else.</summary>
    private const int SortingOrder = 940;
    private const float FadeDuration = 0.3f;

    private readonly CanvasGroup group = new() { Alpha = 0 };
    private readonly FilmCourse course;
    private readonly FilmTable table;
    private readonly FilmBar bar;
    private readonly Action<FilmNews> tell;
    private float time;
    private float fadeOut;
    private bool isLeaving;

    private FilmScreen(FilmCourse course, SceneNode table, SceneNode bar, Action<FilmNews> tell)
    {
        this.course = course;
        this.table = table.GetComponent<FilmTable>()!;
        this.bar = bar.GetComponent<FilmBar>()!;
        this.tell = tell;
    }

    /// <summary>How much of it has passed, from 0 to 1.</summary>
    public float Elapsed => time / course.Length;

    /// <param name="film">Begins at once.</param>
    /// <param name="tell">Hears how it goes on.</param>
    public static FilmScreen Open(LoadedFilm film, Action<FilmNews> tell)
    {
        var (table, bar) = (FilmTable.Create(film), FilmBar.Create(Place.Centre(0, 0, 0, -372)));
        var screen = new FilmScreen(film.Course, table, bar, tell);
        var layer = new ToolLayer();
        layer.WentBack += screen.Leave;
        var title = new Label { Text = LocalizationKeys.VIDEO_TITLE.FormatLocalized(film.Film.Balls.Length), Style = TextStyles.Heading(50, Color.Hex("#FFF6DC"), Color.Hex("#17134F")) with { OutlineWidth = 0.16f }, MinSize = 30 };
        var node = new SceneNode("Film", Place.Fill())
        {
            new Canvas { SortingOrder = SortingOrder },
            new KVCanvasScaler(),
            screen.group,
            layer,
            screen,
            new Image { Picture = new FilmHall() },
            table,
            new SceneNode("Title", Place.Centre(1100, 70, 0, 370)) { title },
            bar,
            IconButton.Create(Glyphs.Close, ButtonColor.Red, screen.Leave, Place.At(1, 1, 78, 78, -34, -70)),
        };
        node.KeepAcrossLoads();
        return screen;
    }

    /// <summary>Ends it, as the cross does.</summary>
    public void Leave()
    {
        if (!isLeaving)
        {
            isLeaving = true;
            group.Interactable = false;
        }
    }

    protected override void OnWake()
    {
        EventSystem.Current?.CancelPresses();
        tell(FilmNews.Shown);
    }

    protected override void OnUpdate()
    {
        var seconds = Application.Time.UnscaledDeltaTime;
        time += seconds;
        table.Play(time, course.GetShotTime(time));
        bar.Show(time, course.Length);
        if (time >= course.Length && !isLeaving)
        {
            tell(FilmNews.Watched);
            Leave();
        }

        fadeOut += isLeaving ? seconds : 0;
        group.Alpha = Math.Min(time, FadeDuration - fadeOut) / FadeDuration;
        if (fadeOut >= FadeDuration)
        {
            Node.Destroy();
        }
    }

    /// <summary>However it ends, somebody waits to be told.</summary>
    protected override void OnDestroy() => tell(FilmNews.Gone);
}
