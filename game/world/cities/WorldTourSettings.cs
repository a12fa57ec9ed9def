using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The coins for a city that is completed, and for all of its stars.</summary>
[TableSchema("worldTourSettings")]
public sealed class WorldTourSettings() : Table<string, WorldTourSetting>(row => row.Key);

public sealed class WorldTourSetting
{
    public required string Key { get; init; }

    [AtLeast(1)]
    public int Coins { get; init; }
}
