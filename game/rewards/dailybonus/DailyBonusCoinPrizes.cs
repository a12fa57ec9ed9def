using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The coins that a box of the daily bonus may hold. Each row is as likely as the others.</summary>
[TableSchema("dailyBonusCoinPrizes")]
public sealed class DailyBonusCoinPrizes() : Table<string, DailyBonusCoinPrize>(row => row.Key);

public sealed class DailyBonusCoinPrize
{
    public required string Key { get; init; }

    [AtLeast(1)]
    public int CoinsReward { get; init; }
}
