/*
 * Reaches the wanted balance by adding the difference: with 300 coins and an amount of 100 it adds
 * -200.
 */
namespace Rackmoor;

public sealed class SetCoinsCommand : Command
{
    public required WalletProductVariable coins;
    public long amount;
    public string coinsProductId = ProductIds.Coins;

    public override string Description => $"Set Coins to {amount}";

    public override void Execute() => ChangeProductCommand.AddProductAmount(coinsProductId, amount - coins.Value);
}
