namespace Rackmoor;

/// <summary>Tells offers what happens in matches, so that they come at the right moment. There are no offers yet.</summary>
public static class PromoEventLayer
{
    public static void OnMatchStart()
    {
    }

    /// <param name="state">Quit also for an attempt that ends without a win in some other way.</param>
    public static void OnMatchStateChanged(MatchState state)
    {
    }

    /// <param name="productId">What the player wanted to buy.</param>
    public static void OnNotEnoughCoins(string productId)
    {
    }

    /// <summary>The match's scene is left.</summary>
    public static void OnGameplayExit()
    {
    }
}
