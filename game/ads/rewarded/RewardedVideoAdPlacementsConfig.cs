using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>When a video is offered that brings a reward.</summary>
[TableSchema("rewardedVideoAdPlacementsConfig")]
public sealed class RewardedVideoAdPlacementsConfig() : Table<string, RewardedVideoAdPlacementsConfigEntity>(row => row.Key);

public sealed class RewardedVideoAdPlacementsConfigEntity
{
    public required string Key { get; init; }

    public bool Enabled { get; init; }

    /// <summary>From 0 to 1.</summary>
    [AtLeast(0, AtMost = 1)]
    public float Probability { get; init; }

    public int AdLimit { get; init; }

    /// <summary>Hours, until the limit begins anew.</summary>
    [AtLeast(1, AtMost = 744)]
    public int AdLimitCooldown { get; init; }

    /// <summary>Since the first session.</summary>
    public int MinRetainDays { get; init; }

    /// <summary>0 is the first.</summary>
    public int MinUnlockedLevel { get; init; }

    [AtLeast(0, AtMost = 3600)]
    public int TimeLimitToCollectSeconds { get; init; }
}

public sealed class RewardedVideosAdPlacementsEntityObserver : EntityObserver<RewardedVideoAdPlacementsConfig, RewardedVideoAdPlacementsConfigEntity, string>;
