using Korvelin.VandrelEvents;

namespace Rackmoor;

/// <summary>Reports the coins that the player has paid.</summary>
public static class VirtualCurrencyPurchaseImplementation
{
    /// <param name="cost">How many.</param>
    /// <param name="walletAmount">He has so many left.</param>
    /// <param name="productId">For this.</param>
    /// <param name="analyticsTag">What reports call it.</param>
    /// <param name="context">Where he paid.</param>
    /// <param name="refId">Ties it to what he got.</param>
    public static void QueueEvent(long cost, long walletAmount, string productId, string analyticsTag, string context, string? refId)
    {
        AnalyticsTagParser.Parse(productId, analyticsTag, out var family, out var subFamily);
        new VirtualCurrencyPurchase(context, (int)cost, ProductIds.Coins, VandrelBusinessLayer.Instance.MatchId, family, productId, subFamily, refId, (int)walletAmount).Queue();
    }
}
