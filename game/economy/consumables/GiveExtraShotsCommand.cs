namespace Rackmoor;

/// <summary>Extra turns were paid for: the player has them now, whatever the screen still shows of it.</summary>
public sealed class GiveExtraShotsCommand : Command
{
    public override void Execute()
    {
        var variables = MatchVariables.Instance;
        variables.extraShots.Value += EconomyWrapper.GetTransactionProductAmount(Products.ExtraShots, variables.extraShotsDefinition.TransactionVariable.Value);
        variables.onBuyExtraTurnsSuccess.Trigger();
    }
}
