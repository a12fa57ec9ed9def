namespace Rackmoor;

/// <summary>Turns lost in this match by potting the cue ball.</summary>
public class DecreasedShotsVariable : IntVariable;

/// <summary>Turns bought or won in this match.</summary>
public class ExtraShotsVariable(BoolVariable pocketRewardGivingExtraShot) : IntVariable
{
    /// <summary>The next one is a pocket's reward.</summary>
    public bool IsPocketRewardGivingExtraShot => pocketRewardGivingExtraShot.Value;

    public override IHistoryElement GetHistoryElement() => historyElement ??= new ExtraShotsVariableHistoryElement(this);
}
