namespace Rackmoor;

/// <summary>What pockets give besides their balls.</summary>
public sealed class PocketRewardVariables
{
    private static readonly PerGame<PocketRewardVariables> instance = new(() => Application.Assets.LoadAll(new PocketRewardVariables()));

    public static PocketRewardVariables Instance => instance.Value;

    /// <summary>A pocket gives a single one.</summary>
    public readonly ConsumableRuleVariableDefinition wonExtraShotDefinition = new(ProductIds.ExtraShots);

    /// <summary>A pocket gives the right to place the cue ball.</summary>
    [WrittenByOthers]
    public readonly BoolVariable awardPocketRewardsMoveCueBall = new();

    [WrittenByOthers]
    public readonly BoolVariable awardPocketRewardsAimBoost = new();

    public readonly BoolVariable awardPocketRewardsPlus1Shot = new();
    public readonly BoolVariable awardPocketRewardsCoins = new();
    public readonly IntVariable coinsAwardAmount = new();

    /// <summary>A pocket gives something that a tournament collects.</summary>
    public readonly BoolVariable awardPocketGoodies = new();

    [WrittenByOthers]
    public readonly BoolVariable pocketRewardGivingExtraShot = new();

    /// <summary>How many of them this match has offered.</summary>
    public readonly IntVariable matchAppearanceCounter = new();

    /// <summary>Where on the table the last reward lies or lay.</summary>
    public readonly Vector2Variable currentPocketRewardPosition = new();
}
