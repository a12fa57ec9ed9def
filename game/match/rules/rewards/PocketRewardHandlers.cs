namespace Rackmoor;

/// <summary>One kind of reward that a pocket may hold: how it looks there, and how it is given.</summary>
public abstract class PocketRewardHandlerBase(string awardId, BoolVariable conditionalCommandBool) : DataAsset
{
    public string AwardId => awardId;

    public abstract Blueprint VisualRepresentation { get; }

    /// <summary>Switches on the command that gives the reward at the turn's end, or when the next one starts.</summary>
    public virtual void Award() => conditionalCommandBool.Value = true;
}

public abstract class PocketRewardHandlerWithEditorBindedVisual(string awardId, BoolVariable conditionalCommandBool, Blueprint visualRepresentation)
    : PocketRewardHandlerBase(awardId, conditionalCommandBool)
{
    public override Blueprint VisualRepresentation => visualRepresentation;
}

/// <summary>Help for the next turn.</summary>
public sealed class PocketRewardConsumableHandler(string awardId, BoolVariable conditionalCommandBool, Blueprint visualRepresentation)
    : PocketRewardHandlerWithEditorBindedVisual(awardId, conditionalCommandBool, visualRepresentation);

/// <summary>Coins: a multiple of what the level costs.</summary>
public sealed class PocketRewardEntryFeeHandler(string awardId, float entryFeeCostMultiplier, BoolVariable conditionalCommandBool, IntVariable coinsAward, Blueprint visualRepresentation)
    : PocketRewardHandlerWithEditorBindedVisual(awardId, conditionalCommandBool, visualRepresentation)
{
    public override void Award()
    {
        coinsAward.Value = (int)(entryFeeCostMultiplier * LevelVariables.Instance.currentLevel.Value!.CoinEntryCost());
        base.Award();
    }
}
