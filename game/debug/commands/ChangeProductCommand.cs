namespace Rackmoor;

/// <summary>Gives some of a product, or takes it with an amount below 0.</summary>
public sealed class ChangeProductCommand : Command
{
    public string productId = "";
    public long amount = 1;

    public override string Description => $"Award Product {productId} x {amount}";

    public static void AddProductAmount(string productId, long amount)
    {
        var wallet = Wallet.Instance;
        if (!wallet.Knows(productId))
        {
            Application.Log.Error($"No available product called {productId}");
            return;
        }

        if (amount < 0)
        {
            wallet.Debit(productId, -amount);
        }
        else
        {
            wallet.Credit(productId, amount);
        }

        Application.Log.Message($"Changed Wallet to have {wallet.GetAmount(productId)} of {productId}");
    }

    public override void Execute()
    {
        if (amount != 0)
        {
            AddProductAmount(productId, amount);
        }
    }
}
