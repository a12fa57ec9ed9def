using Korvelin.VandrelEvents;

namespace Rackmoor;

/// <summary>Reports the boxes that the player gets.</summary>
public static class BoxInteractionImplementation
{
    public static void QueueWithProductIdAndContext(string productId, TransactionContext context, string refId) => new BoxInteraction(context.Name, productId, refId).Queue();
}
