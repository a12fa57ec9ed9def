using System.Text.Json.Serialization;

namespace Rackmoor;

/// <summary>A world: tours of cities of levels, in the order in which they are played. It is written in content/world.json.</summary>
public sealed partial class WorldLayoutData : DataAsset
{
    /// <summary>It may be chosen.</summary>
    public bool IsAvailable { get; init; } = true;

    public required TourLayout[] Tours { get; init; }

    /// <summary>No tour and no city stands empty.</summary>
    [JsonIgnore]
    public bool HasLevels => Tours.Length > 0 && Tours.All(tour => tour.Cities.Length > 0) && Cities.All(city => city.Levels.Length > 0);

    [JsonIgnore]
    public ToursData ToursData => PlayerDataService.Instance.PlayerData.MetaGame.ToursData;

    public int LastLevelIndex => Tours[^1].LastLevelNumber;

    private IEnumerable<CityLayout> Cities => Tours.SelectMany(tour => tour.Cities);

    private IEnumerable<LevelSettings> Levels => Cities.SelectMany(city => city.Levels);

    /// <summary>How many levels come before the tour.</summary>
    public int CalculateFirstLevelNumber(TourLayout targetTour) =>
        Tours.TakeWhile(tour => tour != targetTour).Sum(tour => tour.Cities.Sum(city => city.Levels.Length));

    /// <summary>The world's last level for a number beyond it: a player who has finished the world is there.</summary>
    public LevelSettings? GetLevel(int levelNumber) =>
        Levels.FirstOrDefault(level => level.LevelNumber == levelNumber) ?? Levels.LastOrDefault();

    public CityLayout? FindCity(LevelSettings levelSettings) => Cities.FirstOrDefault(city => city.HasLevel(levelSettings));

    public TourLayout? FindTour(CityLayout cityLayout) => Array.Find(Tours, tour => tour.Cities.Contains(cityLayout));

    public TourLayout? FindTour(string tourName) => Array.Find(Tours, tour => tour.name == tourName);

    public TourLayout? GetNextTour(TourLayout tour) => FindNeighbour(tour, 1);

    public TourLayout? GetPreviousTour(TourLayout tour) => FindNeighbour(tour, -1);

    public bool TryFindTourWithLevel(int levelNumber, out TourLayout? tour)
    {
        tour = GetLevel(levelNumber) is { } level && FindCity(level) is { } city ? FindTour(city) : null;
        return tour is not null;
    }

    private TourLayout? FindNeighbour(TourLayout tour, int step) =>
        Array.IndexOf(Tours, tour) is >= 0 and var index ? Tours.ElementAtOrDefault(index + step) : null;
}
