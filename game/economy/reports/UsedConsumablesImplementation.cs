using Korvelin.VandrelEvents;

namespace Rackmoor;

/// <summary>Reports what the player has used up.</summary>
public static class UsedConsumablesImplementation
{
    /// <param name="product">A booster, say.</param>
    /// <param name="walletAmount">He has so much of it left.</param>
    /// <param name="amount">So much is gone.</param>
    public static void QueueWithProduct(IProduct product, long walletAmount, string amount) => Queue(product, walletAmount, amount, TransactionsContextKeys.PLAY_LEVEL.Name, null);

    /// <summary>For what he pays with, or loses.</summary>
    public static void QueueEvent(IProductAmountChange change, string eventContext, string? refId)
    {
        if (change.DeltaAmount < 0)
        {
            Queue(change.Product, change.ToAmount, $"{-change.DeltaAmount}", eventContext, refId);
        }
    }

    private static void Queue(IProduct product, long walletAmount, string amount, string context, string? refId)
    {
        AnalyticsTagParser.Parse(product.TextId, product.AnalyticsTag, out _, out var subFamily);
        new UsedConsumables(amount, (int)walletAmount, context, VandrelBusinessLayer.Instance.MatchId ?? "", product.TextId, subFamily, refId).Queue();
    }
}
