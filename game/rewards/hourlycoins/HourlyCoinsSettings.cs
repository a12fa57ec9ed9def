using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The coins of each hour. Nobody reads it.</summary>
[TableSchema("hourlyCoinsSettings")]
public sealed class HourlyCoinsSettings() : Table<string, HourlyCoinsSetting>(row => row.Key);

public sealed class HourlyCoinsSetting
{
    public required string Key { get; init; }
}
