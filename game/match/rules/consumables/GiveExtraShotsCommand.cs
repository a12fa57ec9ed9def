namespace Rackmoor;

/// <summary>Extra turns were paid for: the player has them now, whatever the screen still shows of it.</summary>
public sealed class GiveExtraShotsCommand : Command
{
    public override void Execute()
    {
        TurnVariables.Instance.extraShots.Value += BoosterVariables.Instance.extraShotsDefinition.AmountPerUse;
        TurnVariables.Instance.onBuyExtraTurnsSuccess.Trigger();
    }
}
