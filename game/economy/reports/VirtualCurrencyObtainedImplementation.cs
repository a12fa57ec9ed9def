/*
 * Queues one VirtualCurrencyObtained event for each change in a batch that adds coins; losses,
 * zero changes and other products are passed over, so a batch without them queues nothing.
 */
using Korvelin.VandrelEvents;

namespace Rackmoor;

/// <summary>Reports the coins that the player has got.</summary>
public static class VirtualCurrencyObtainedImplementation
{
    public static void TryQueueEvent(IEnumerable<IProductAmountChange> changes, string context, string? refId)
    {
        foreach (var change in changes.Where(change => change.DeltaAmount > 0 && change.Product.TextId == ProductIds.Coins))
        {
            new VirtualCurrencyObtained(context, (int)change.DeltaAmount, change.Product.TextId, VandrelBusinessLayer.Instance.MatchId, refId, (int)change.ToAmount).Queue();
        }
    }
}
