using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Which players have seven days of prizes in place of the daily bonus.</summary>
[TableSchema("sevenDayLoginRewardsABTest")]
public sealed class SevenDayLoginRewardsABTest() : Table<string, SevenDayLoginRewardsABTestEntity>(row => row.Key);

public sealed class SevenDayLoginRewardsABTestEntity
{
    public required string Key { get; init; }

    public bool Enabled { get; init; }
}

public sealed class SevenDayLoginRewardsAbTestEntityObserver : EntityObserver<SevenDayLoginRewardsABTest, SevenDayLoginRewardsABTestEntity, string>;
