namespace Korvelin.InAppPurchases;

public delegate void OnPurchaseCompleteEventHandler(Transaction transaction);

public delegate void OnPurchaseFailedEventHandler(string productId, bool isRestore, string? userData, int errorCode, string errorMessage);

public delegate void OnPurchaseCancelledEventHandler(string productId, bool isRestore, string? userData);

public delegate void OnPurchaseRestoredEventHandler(Transaction transaction);

public delegate void OnExternalProcessingRequestEventHandler(ExternalProcessingRequest request);

/// <summary>What the game asks of the store in which real things are paid. All events are raised on the main thread.</summary>
public interface IInAppPurchasesService
{
    /// <summary>The store has been told that the purchase is done, and won't deliver it again.</summary>
    event OnPurchaseCompleteEventHandler? OnPurchaseComplete;

    event OnPurchaseFailedEventHandler? OnPurchaseFailed;

    event OnPurchaseCancelledEventHandler? OnPurchaseCancelled;

    event OnPurchaseRestoredEventHandler? OnPurchaseRestored;

    /// <summary>
    /// A purchase was delivered. Who gives the player what he paid for does it here: the store keeps the purchase, and
    /// delivers it at each start, until the request is answered.
    /// </summary>
    event OnExternalProcessingRequestEventHandler? OnExternalProcessingRequest;

    /// <summary>Tells the store what will be sold. Each list may be null.</summary>
    Task<RegisterOperationResult> RegisterProducts(IEnumerable<string>? consumableProductIds, IEnumerable<string>? nonConsumableProductIds, IEnumerable<string>? subscriptionProductIds);

    bool IsProductRegistered(string? productId);

    /// <summary>Only after <see cref="PurchaseRequestResult.OK"/> an event tells how it ended.</summary>
    /// <param name="productId">What the store calls it.</param>
    /// <param name="applicationUsername">Who buys.</param>
    /// <param name="userData">Comes back with the purchase, also after a restart.</param>
    PurchaseRequestResult PurchaseProduct(string productId, string? applicationUsername, string? userData);

    double PriceForProduct(string productId);

    string CurrencyCodeForProduct(string productId);

    string PriceStringForProduct(string productId);
}
