using System.Text.Json.Serialization;

namespace Rackmoor;

/// <summary>A city: levels that are played one after another.</summary>
public sealed class CityLayout : DataAsset
{
    /// <summary>The key of the city's name.</summary>
    public required string NameToLocalize { get; init; }

    /// <summary>The building that stands for the city: one of <see cref="Landmarks"/>.</summary>
    public string? Landmark { get; init; }

    /// <summary>What the city's tables are made of, and what is printed on them.</summary>
    public TableStyle TableStyle { get; init; } = new();

    /// <summary>In the file: the levels' names.</summary>
    [JsonConverter(typeof(LevelsByName))]
    public required LevelSettings[] Levels { get; init; }

    public int FirstLevelNumber => Levels[0].LevelNumber;

    public int LastLevelNumber => Levels[^1].LevelNumber;

    public bool HasLevel(LevelSettings settings) => Levels.Contains(settings);
}
