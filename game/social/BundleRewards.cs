using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>What a player gets who logs in or shares the game.</summary>
[TableSchema("bundleRewards")]
public sealed class BundleRewards() : Table<string, BundleReward>(row => row.Key);

public sealed class BundleReward
{
    public required string Key { get; init; }

    [NamesBundle]
    public string BundleId { get; init; } = "";
}

public sealed class BundleRewardsEntityObserver : EntityObserver<BundleRewards, BundleReward, string>;
