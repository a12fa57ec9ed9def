namespace Rackmoor;

/// <summary>Takes away all that the player can use up; coins and cues stay.</summary>
public sealed class ClearConsumablesCommand : Command
{
    public string[] productPrefixes = ["cons", "token"];

    public override string Description => "Clear Consumables";

    public override void Execute()
    {
        if (WalletServiceProvider.Implementation is not IChangeableWallet wallet)
        {
            return;
        }

        foreach (var held in wallet.GetAllAmounts().Where(held => productPrefixes.Any(prefix => held.Product.TextId.StartsWith(prefix, StringComparison.Ordinal))))
        {
            wallet.Debit([held]);
        }
    }
}
