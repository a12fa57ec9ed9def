namespace Korvelin.InAppPurchases;

/// <summary>Hears what a store has to say. It is called on any thread.</summary>
public interface InAppPurchasesBindingsListener
{
    /// <summary>What the store really sells of what was asked for.</summary>
    void OnRegisterProductsComplete(IReadOnlyCollection<string> productIds);

    void OnRegisterProductsFailed(IReadOnlyCollection<string> productIds);

    /// <summary>The purchase comes again after each registration until it is finished.</summary>
    void OnPurchaseProcessComplete(Transaction transaction);

    void OnPurchaseProcessFailed(string productId, int errorCode, string errorMessage);

    void OnPurchaseProcessCancelled(string productId);

    void OnPurchaseProcessRestored(Transaction transaction);

    void OnRestorePurchasesComplete();

    void OnRestorePurchasesFailed(string error);

    void OnFinishPurchaseComplete(string productId);

    void OnFinishPurchaseFailed(string productId, string error);
}
