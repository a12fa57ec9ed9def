/*
 * Gives each rule family that is paired with ids an enum of its own, so that an id of one family
 * cannot be passed for another. RulesetIndexer stores ids of the first five enums. For the others
 * the rules' own IsActive decides, and the id serves to find the fallback.
 */
namespace Rackmoor;

/// <summary>The names by which levels choose their rules.</summary>
public sealed partial class RulesDatabase
{
    public enum TurnDurationRuleId
    {
        Unlimited,
        Fixed,
    }

    public enum BallSpawnRuleId
    {
        Off,
        OnXRemaining,
        AfterXTarget,
        OnTurnX,
    }

    public enum TargetBallsRuleId
    {
        Off,
        On,
    }

    public enum BallSequenceRuleId
    {
        Off,
        On,
    }

    public enum PocketRuleId
    {
        Off,
        NewPerTurn,
        NewPerPot,
    }

    public enum RespotRuleId
    {
        Off,
        AllButTargetsInTargetPockets,
        NonTargetBalls,
        TargetBallsInNonTargetPocket,
    }

    public enum HudRuleId
    {
        Generic,
        Target,
        Sequence,
    }

    /// <summary>
    /// On has value 0 here, so the default of this enum is On, unlike the families that start with
    /// Off. GetPocketRewardsRule still names Off as its fallback.
    /// </summary>
    public enum PocketRewardsRuleId
    {
        On,
        Off,
    }

    // Families of which there is one kind so far.
    public enum VisualPottedBallRuleId
    {
        Default,
    }

    public enum ConsumablesRuleId
    {
        Default,
    }

    public enum AccuracyRuleId
    {
        Default,
    }

    public enum MatchAwardRuleId
    {
        Default,
    }

    public enum TurnConditionalCommandRuleId
    {
        Default,
    }

    public enum FailsCounterRuleId
    {
        Default,
    }

    public enum DifficultySegmentationRuleId
    {
        Default,
    }

    public static bool IsSequenceRuleOn(BallSequenceRuleId id) => id != BallSequenceRuleId.Off;

    /// <summary>
    /// Both NewPerTurn and NewPerPot count as on.
    /// </summary>
    public static bool IsPocketRuleOn(PocketRuleId id) => id != PocketRuleId.Off;

    public static bool IsTargetRuleOn(TargetBallsRuleId id) => id != TargetBallsRuleId.Off;

    public static bool IsSpawnRuleOn(BallSpawnRuleId id) => id != BallSpawnRuleId.Off;

    public static bool IsRespotRuleOn(RespotRuleId id) => id != RespotRuleId.Off;
}
