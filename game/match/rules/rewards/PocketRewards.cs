using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>How often a pocket holds a reward.</summary>
[TableSchema("pocketRewards")]
public sealed class PocketRewards() : Table<string, PocketReward>(row => row.Key);

public sealed class PocketReward
{
    public required string Key { get; init; }

    public bool Enabled { get; init; }

    /// <summary>The chance of a turn to have one, from 0 to 1.</summary>
    [AtLeast(0, AtMost = 1)]
    public float FixedChanceRate { get; init; }

    /// <summary>Added for each match that the player has lost lately.</summary>
    [AtLeast(0, AtMost = 1)]
    public float VariableChanceRate { get; init; }

    /// <summary>The last turn in which this reward can't appear yet.</summary>
    public int TurnLimitMin { get; init; }

    public int MatchMaxAppearanceLimit { get; init; }
}

public sealed class PocketRewardsEntityObserver : EntityObserver<PocketRewards, PocketReward, string>;
