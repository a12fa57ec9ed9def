namespace Rackmoor;

/// <summary>How far the player has come in a city, and what of its rewards he has fetched.</summary>
/// <param name="Index">The city's place in the world, counted from 0.</param>
/// <param name="Layout">The city.</param>
/// <param name="Won">Of a city that he has completed his stars, of his own the levels that he has won.</param>
/// <param name="All">So many there are; 0 for a city that is closed.</param>
/// <param name="Conquered">He has completed it.</param>
public sealed record CityPolaroidData(int Index, CityLayout Layout, int Won, int All, bool Conquered)
{
    private static PlayerData Player => PlayerDataService.Instance.PlayerData;

    private static MetaGameData Record => Player.MetaGame;

    /// <summary>As he reads it: 24/30. Empty for a city that is closed.</summary>
    public string Progress => All > 0 ? $"{Won}/{All}" : "";

    public bool IsCompletionCollected => Record.CollectedCitiesRewards.Contains(Index);

    public bool AreStarsCollected => Record.CollectedStarsCitiesRewards.Contains(Index);

    /// <summary>Every level has three stars.</summary>
    public bool HasAllStars => Conquered && Won == All;

    public bool HasReward => Conquered && (!IsCompletionCollected || (HasAllStars && !AreStarsCollected));

    /// <summary>From 0 to 1, in a city that he has not completed.</summary>
    public float Share => All > 0 ? (float)Won / All : 0;

    public static CityPolaroidData[] CreateAll(WorldLayoutData world) =>
        [.. world.Tours.SelectMany(tour => tour.Cities.Select(city => (tour, city))).Select((place, index) => Create(place.tour, place.city, index))];

    private static CityPolaroidData Create(TourLayout tour, CityLayout city, int index)
    {
        var stars = city.Levels.Select(level => Record.ToursData.GetStars(tour.name, level.LevelNumber)).ToArray();
        var newest = Player.Profile.MaximumUnlockedLevelIndex;
        var isConquered = city.LastLevelNumber < newest;
        var (won, all) = isConquered ? (stars.Sum(), 3 * stars.Length) : newest >= city.FirstLevelNumber ? (stars.Count(best => best > 0), stars.Length) : (0, 0);
        return new(index, city, won, all, isConquered);
    }
}
