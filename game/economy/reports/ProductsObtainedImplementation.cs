/*
 * Queues a ProductsObtained event for each gain in a batch of wallet changes: TryQueueEvent drops
 * losses, zero changes and coins, while QueueEvent filters nothing itself and reports whatever
 * change it is given.
 */
using Korvelin.VandrelEvents;

namespace Rackmoor;

/// <summary>Reports what the player has got, other than coins.</summary>
public static class ProductsObtainedImplementation
{
    public static void TryQueueEvent(IEnumerable<IProductAmountChange> changes, string context, string? refId)
    {
        foreach (var change in changes.Where(change => change.DeltaAmount >= 1 && change.Product.TextId != ProductIds.Coins))
        {
            QueueEvent(change, context, refId);
        }
    }

    /// <summary>Endless lives are minutes to the wallet, but one thing to the player.</summary>
    public static void QueueEvent(IProductAmountChange change, string context, string? refId)
    {
        // For endless lives the change's own numbers are left out: the amount comes from
        // LivesService and the wallet reads 0. For other products a gain of 3 that brings the
        // wallet to 8 is reported as "3" and 8.
        var (product, isEndless) = (change.Product, change.Product.TextId == ProductIds.InfiniteLives);
        AnalyticsTagParser.Parse(product.TextId, product.AnalyticsTag, out var family, out var subFamily);
        new ProductsObtained(
            Amount: isEndless ? LivesService.DefaultInfiniteLivesConsumableAmount : $"{change.DeltaAmount}",
            Context: context,
            MatchId: VandrelBusinessLayer.Instance.MatchId,
            ProductFamily: family,
            ProductId: product.TextId,
            ProductSubFamily: subFamily,
            ProductWallet: isEndless ? 0 : (int)change.ToAmount,
            RefId: refId).Queue();
    }
}
