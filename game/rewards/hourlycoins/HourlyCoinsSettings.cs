using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>How many coins each hour brings. The game doesn't give them yet.</summary>
[TableSchema("hourlyCoinsSettings")]
public sealed class HourlyCoinsSettings() : Table<string, HourlyCoinsSetting>(row => row.Key);

public sealed class HourlyCoinsSetting
{
    public required string Key { get; init; }
}
