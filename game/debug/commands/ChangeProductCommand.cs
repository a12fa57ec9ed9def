/*
 * Changes the wallet by a signed amount of one product. Execute skips 0 and passes the rest to the
 * static AddProductAmount, which other code can call directly.
 */
namespace Rackmoor;

/// <summary>Gives some of a product, or takes it with an amount below 0.</summary>
public sealed class ChangeProductCommand : Command
{
    public string productId = "";
    public long amount = 1;

    public override string Description => $"Award Product {productId} x {amount}";

    public static void AddProductAmount(string productId, long amount)
    {
        if (EconomyWrapper.GetProduct(productId) is not { } product || WalletServiceProvider.Implementation is not IChangeableWallet wallet)
        {
            Application.Log.Error($"No available product called {productId}");
            return;
        }

        // The sign only picks the direction below, and the amount itself goes in positive: -3
        // becomes a debit of 3.
        IProductAmount[] change = [new LocalProductAmount(product, Math.Abs(amount))];
        if (amount < 0)
        {
            wallet.Debit(change);
        }
        else
        {
            wallet.Credit(change);
        }

        Application.Log.Message($"Changed Wallet to have {wallet.GetAmount(product)} of {productId}");
    }

    public override void Execute()
    {
        if (amount != 0)
        {
            AddProductAmount(productId, amount);
        }
    }
}
