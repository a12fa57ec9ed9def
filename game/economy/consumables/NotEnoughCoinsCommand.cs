namespace Rackmoor;

/// <summary>Helps the player whose coins don't reach.</summary>
public sealed class NotEnoughCoinsCommand : Command
{
    public override void Execute() => WalletVariables.Instance.LeadToCoins();
}
