namespace Rackmoor;

/// <summary>Uses up these products, to see what the game offers to a player without them.</summary>
public sealed class DepleteConsumablesCommand : Command
{
    public required WalletProductVariable[] walletProducts;

    public override void Execute()
    {
        foreach (var product in walletProducts)
        {
            product.Debit(product.Value);
        }
    }
}
