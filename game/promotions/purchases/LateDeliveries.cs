namespace Rackmoor;

/// <summary>
/// The store delivers at a start what was paid just before the game ended. Nobody waits for it any more but the offer, which may
/// not be there yet.
/// </summary>
internal sealed class LateDeliveries
{
    private readonly List<string> deliveries = [];

    private static bool AreOffersThere => PromoManager.IsInitialized && PromoManager.DeliveryDelegate.AreConfigurationsLoaded;

    public void ListenToStore() => QelServiceProvider.Implementation.OnTransactionEvent += happened =>
    {
        if (happened is InAppPurchaseTransactionEvent { IsAwaited: false })
        {
            deliveries.Add(happened.Transaction.TextId);
            TellOffers();
        }
    };

    public void TellOffers()
    {
        if (AreOffersThere)
        {
            deliveries.ForEach(transaction => PromoManager.ActionDelegate.OnPurchaseComplete(transaction, true));
            deliveries.Clear();
        }
    }
}
