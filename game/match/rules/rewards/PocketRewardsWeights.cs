using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>How often each kind of reward lies in a pocket, compared with the others.</summary>
[TableSchema("pocketRewardsWeights")]
public sealed class PocketRewardsWeights() : Table<string, PocketRewardsWeight>(row => row.Key);

public sealed class PocketRewardsWeight
{
    /// <summary>The reward's id.</summary>
    [NamesOneOf("reward", PocketRewardIds.ExtraShot, PocketRewardIds.MoveCueBall, PocketRewardIds.AimBoost, PocketRewardIds.Coins5Entry, PocketRewardIds.Coins7_5Entry, PocketRewardIds.Coins10Entry)]
    public required string Key { get; init; }

    [Weight]
    public float FixedChanceRate { get; init; }

    /// <summary>Added for each match that the player has lost lately.</summary>
    public float VariableChanceRate { get; init; }
}
