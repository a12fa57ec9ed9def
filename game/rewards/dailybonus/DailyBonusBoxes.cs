using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The boxes of the daily bonus. The first is for who comes day after day, the second for all others.</summary>
[TableSchema("dailyBonusBoxes")]
public sealed class DailyBonusBoxes() : Table<string, DailyBonusBoxe>(row => row.Key, leastRows: 2);

public sealed class DailyBonusBoxe
{
    public required string Key { get; init; }

    [AtLeast(1)]
    public int NumPrizes { get; init; }

    /// <summary>From 0 to 1.</summary>
    [AtLeast(0, AtMost = 1)]
    public float FirstPrizeCoinChance { get; init; }
}
