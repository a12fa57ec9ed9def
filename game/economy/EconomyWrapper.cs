namespace Rackmoor;

/// <summary>What the rest of the game asks of the catalogue of goods. It is empty yet.</summary>
public static class EconomyWrapper
{
    /// <summary>-1 for a purchase that has no price in coins or is not known.</summary>
    public static int CoinPrice(string transactionId) => -1;

    /// <summary>The player owns this.</summary>
    public static bool HasProduct(string productId) => false;
}
