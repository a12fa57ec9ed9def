namespace Rackmoor.Scenes;

/// <summary>The player's wallet, as tests and test scenes fill and read it.</summary>
public static class TestWallet
{
    /// <summary>Coins, lives, the first cue and three of each booster.</summary>
    public static void Fill()
    {
        EconomyStart.Run();
        Set(ProductIds.Coins, 1000);
        Set(ProductIds.Life, 5);
        Set("cue:beginner", 1);
        foreach (var booster in new[] { ProductIds.Undo, ProductIds.Reposition, ProductIds.AimBoost, ProductIds.ExtraShots })
        {
            Set(booster, 3);
        }
    }

    public static long GetAmount(string product) => EconomyWrapper.GetProductAmountInWallet(product);

    public static void Credit(string product, long amount) => ChangeProductCommand.AddProductAmount(product, amount);

    public static void Debit(string product, long amount) => ChangeProductCommand.AddProductAmount(product, -amount);

    private static void Set(string product, long amount) => Credit(product, amount - GetAmount(product));
}
