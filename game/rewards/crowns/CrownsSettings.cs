using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>From which level on a crown takes the first try.</summary>
[TableSchema("crownsSettings")]
public sealed class CrownsSettings() : Table<string, CrownsSetting>(row => row.Key)
{
    public const string MinimumLevel = "minimumLevel";
}

public sealed class CrownsSetting
{
    public required string Key { get; init; }

    /// <summary>Counts from 0.</summary>
    public int LevelNumber { get; init; }
}
