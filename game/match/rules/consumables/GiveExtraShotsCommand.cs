namespace Rackmoor;

/// <summary>Extra turns were paid for: the player has them now, whatever the screen still shows of it.</summary>
public sealed class GiveExtraShotsCommand : Command
{
    public override void Execute()
    {
        TurnVariables.Instance.extraShots.Value += EconomyWrapper.GetTransactionProductAmount(ProductIds.ExtraShots, BoosterVariables.Instance.extraShotsDefinition.TransactionVariable.Value);
        TurnVariables.Instance.onBuyExtraTurnsSuccess.Trigger();
    }
}
