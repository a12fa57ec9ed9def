using Rackmoor;

namespace Korvelin.Rackmoor.PurchaseComplete;

/// <summary>Shows what a purchase has brought.</summary>
public sealed class RKMPurchaseCompleteSettings : SingletonDataAsset<RKMPurchaseCompleteSettings>
{
    /// <summary>The screen on which it was bought gives way.</summary>
    public event Action? OnPurchaseCompleteIsAboutToOpen;

    /// <summary>The purchase shown last.</summary>
    public string TransactionId { get; private set; } = "";

    public void InvokeOnShopTransactionCompletedEvent() => OnPurchaseCompleteIsAboutToOpen?.Invoke();

    public void LoadPurchaseComplete(string transactionId)
    {
        TransactionId = transactionId;
        StateIdentifier.PurchaseCompletePopupState.Enter();
    }
}
