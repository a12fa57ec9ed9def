using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>From which level on there are crowns.</summary>
[TableSchema("crownsSettings")]
public sealed class CrownsSettings() : Table<string, CrownsSetting>(row => row.Key);

public sealed class CrownsSetting
{
    public required string Key { get; init; }

    public int LevelNumber { get; init; }
}
