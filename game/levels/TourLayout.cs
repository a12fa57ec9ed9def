namespace Rackmoor;

/// <summary>A tour: cities that are visited one after another. The player's records know it by its name.</summary>
public sealed class TourLayout : DataAsset
{
    public required CityLayout[] Cities { get; init; }

    /// <summary>The names of its map's files begin with it. Worlds that are played one for another share it.</summary>
    public string TourLabel => name[name.IndexOf("Tour", StringComparison.Ordinal)..];

    public int FirstLevelNumber => Cities[0].FirstLevelNumber;

    public int LastLevelNumber => Cities[^1].LastLevelNumber;

    public CityLayout? FindCity(LevelSettings levelSettings) => Array.Find(Cities, city => city.HasLevel(levelSettings));

    public bool ContainsLevelNumber(int levelNumber) => FirstLevelNumber <= levelNumber && levelNumber <= LastLevelNumber;

    /// <param name="index">Counts from the tour's first level; -1 for a level of another tour.</param>
    public bool TryGetLevelIndexOnTour(int levelNumber, out int index)
    {
        var isHere = ContainsLevelNumber(levelNumber);
        index = isHere ? levelNumber - FirstLevelNumber : -1;
        return isHere;
    }
}
