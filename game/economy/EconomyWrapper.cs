namespace Rackmoor;

/// <summary>What the rest of the game asks of the shop: prices, and purchases.</summary>
public static class EconomyWrapper
{
    /// <summary>-1 for a purchase that has no price in coins or is not known.</summary>
    public static int CoinPrice(string transactionId) => Catalogue.Find(transactionId)?.CoinPrice ?? -1;

    /// <summary>How much of a product a purchase brings.</summary>
    public static int GetTransactionProductAmount(string productId, string transactionId) =>
        Catalogue.Find(transactionId) is { } purchase && purchase.Product == productId ? purchase.Amount : 0;

    /// <summary>The player has some of it.</summary>
    public static bool HasProduct(string productId) => Wallet.Instance.GetAmount(productId) > 0;

    /// <param name="transactionId">The purchase.</param>
    /// <param name="ended">Hears whether it succeeded. If not, nothing has changed.</param>
    public static void PerformTransaction(string transactionId, Action<bool> ended)
    {
        var purchase = Catalogue.Find(transactionId);
        var isPaid = purchase is not null && Wallet.Instance.Debit(ProductIds.Coins, purchase.CoinPrice);
        if (isPaid)
        {
            Wallet.Instance.Credit(purchase!.Product, purchase.Amount);
        }

        ended(isPaid);
    }
}
