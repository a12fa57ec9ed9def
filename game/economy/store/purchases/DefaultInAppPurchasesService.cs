/*
 * Passes the game's requests to the local store and turns its listener calls into results.
 * Registrations and restores have a RequestQueue each, which starts a request only when the one
 * before it is answered; the matching callback completes the task. Products that the store
 * confirms gather in registeredProducts, which IsProductRegistered reads under dataLock, since
 * callbacks may come on any thread. Price queries and forced deliveries skip the queues.
 */
using Korvelin.Persistence;
using Rackmoor;

namespace Korvelin.InAppPurchases;

/// <summary>Stands between the game and its store: the game's requests go out in order, and answers come back on the main thread.</summary>
public sealed partial class DefaultInAppPurchasesService : IInAppPurchasesService, InAppPurchasesBindingsListener
{
    private readonly Lock dataLock = new();
    private readonly HashSet<string> registeredProducts = [];
    private readonly RequestQueue<RegisterOperationResult> registerQueue = new();
    private readonly RequestQueue<RestoreOperationResult> restoreQueue = new();
    private readonly PurchaseUserData userData;
    private readonly LocalStore store;

    /// <summary>What was asked for and is not answered yet.</summary>
    private (IEnumerable<string>? Consumable, IEnumerable<string>? NonConsumable, IEnumerable<string>? Subscription) requested;

    public DefaultInAppPurchasesService(IPersistenceService persistenceService)
    {
        // Comes before the store, which is handed this object as its listener: deliveries and
        // failures need userData.
        userData = new(persistenceService);
        store = new(persistenceService, this);
        DebugMenu.RegisterDebuggableObject(this);
    }

    public Task<RegisterOperationResult> RegisterProducts(IEnumerable<string>? consumableProductIds, IEnumerable<string>? nonConsumableProductIds, IEnumerable<string>? subscriptionProductIds) =>
        registerQueue.Add(() =>
        {
            // Set inside the queued action, not when the caller asks, so that it belongs to the
            // request the store is answering.
            requested = (consumableProductIds, nonConsumableProductIds, subscriptionProductIds);
            store.RegisterProducts([.. nonConsumableProductIds ?? []], [.. consumableProductIds ?? []], [.. subscriptionProductIds ?? []]);
        });

    public bool IsProductRegistered(string? productId)
    {
        lock (dataLock)
        {
            return !string.IsNullOrEmpty(productId) && registeredProducts.Contains(productId);
        }
    }

    public double PriceForProduct(string productId) => store.GetPrice(productId);

    public string CurrencyCodeForProduct(string productId) => store.GetCurrencyCode(productId);

    public string PriceStringForProduct(string productId) => store.GetPriceString(productId);

    /// <summary>The store delivers again what the player has bought before.</summary>
    public Task<RestoreOperationResult> RestorePurchases() => restoreQueue.Add(store.RestorePurchases);

    /// <summary>The store delivers whatever waits there.</summary>
    public void ForceUpdate() => store.ForceUpdate();

    void InAppPurchasesBindingsListener.OnRegisterProductsComplete(IReadOnlyCollection<string> productIds)
    {
        lock (dataLock)
        {
            registeredProducts.UnionWith(productIds);
        }

        // The lists are narrowed before Finish runs, and ToArray fixes them, because Finish may
        // start the next registration, which overwrites requested. Asked for a and b when the
        // store sells only a, the list holds a; a null list stays null.
        registerQueue.Finish(new(Narrow(requested.Consumable), Narrow(requested.NonConsumable), Narrow(requested.Subscription), null));

        IEnumerable<string>? Narrow(IEnumerable<string>? ids) => ids?.Where(productIds.Contains).ToArray();
    }

    /// <summary>
    /// Hands back the lists as they were asked for; the error text makes Success false.
    /// </summary>
    void InAppPurchasesBindingsListener.OnRegisterProductsFailed(IReadOnlyCollection<string> productIds) =>
        registerQueue.Finish(new(requested.Consumable, requested.NonConsumable, requested.Subscription, "Register products failed"));

    void InAppPurchasesBindingsListener.OnRestorePurchasesComplete() => restoreQueue.Finish(new(null));

    void InAppPurchasesBindingsListener.OnRestorePurchasesFailed(string error) => restoreQueue.Finish(new(error));
}
