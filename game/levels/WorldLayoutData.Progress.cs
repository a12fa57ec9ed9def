namespace Rackmoor;

/// <summary>How far a player has come in this world.</summary>
public sealed partial class WorldLayoutData
{
    public bool IsFirstCityLevel(int levelNumber, out TourLayout? tourLayout)
    {
        tourLayout = Array.Find(Tours, tour => tour.Cities.Any(city => city.FirstLevelNumber == levelNumber));
        return tourLayout is not null;
    }

    /// <summary>A city is completed when a level behind it is unlocked.</summary>
    public int CalculateNumberOfCitiesCompleted(int maxUnlockedLevel) => Cities.TakeWhile(city => city.LastLevelNumber < maxUnlockedLevel).Count();

    /// <returns>-1 when every city of the tour is reached.</returns>
    public int GetFirstLevelLockedCity(int maxUnlockedLevel, TourLayout tour) =>
        Array.Find(tour.Cities, city => !HasReachedCity(maxUnlockedLevel, city))?.FirstLevelNumber ?? -1;

    public bool HasReachedCity(int maxUnlockedLevel, CityLayout? city) => city is { Levels.Length: > 0 } && maxUnlockedLevel >= city.FirstLevelNumber;

    public bool HasCompletedAllLevels() => ToursData.GetStars(Tours[^1].name, LastLevelIndex) > 0;

    /// <summary>Counts the cities in which every level has three stars.</summary>
    public int CalculateNumberOfCitiesAllStarCompleted()
    {
        var maximum = PlayerDataService.Instance.PlayerData.Profile.MaximumUnlockedLevelIndex;
        return Cities.TakeWhile(city => city.FirstLevelNumber <= maximum).Count(HasAllStars);
    }

    private bool HasAllStars(CityLayout city) =>
        city.Levels.All(level => ToursData.GetStars(FindTour(city)!.name, level.LevelNumber) == 3);
}
