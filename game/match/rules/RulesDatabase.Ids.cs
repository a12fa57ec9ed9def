namespace Rackmoor;

/// <summary>The names by which levels choose their rules. A family's rule that is off is always its first.</summary>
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

    public static bool IsSequenceRuleOn(BallSequenceRuleId id) => id != BallSequenceRuleId.Off;

    public static bool IsPocketRuleOn(PocketRuleId id) => id != PocketRuleId.Off;

    public static bool IsTargetRuleOn(TargetBallsRuleId id) => id != TargetBallsRuleId.Off;

    public static bool IsSpawnRuleOn(BallSpawnRuleId id) => id != BallSpawnRuleId.Off;
}
