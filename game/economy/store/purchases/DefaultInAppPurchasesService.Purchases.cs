/*
 * Takes a purchase from the request to its final event. The store answers through the listener
 * methods: a failure or cancellation raises its event without further steps, while a delivery goes
 * to Process, which raises OnExternalProcessingRequest and leaves Finish waiting on the request's
 * promise. Once a handler sets a result, Finish queues a Report under the product and tells the
 * store to finish; the store's answer then runs that report through RunFinishAction. These steps
 * share finishActions, which dataLock guards.
 */
namespace Korvelin.InAppPurchases;

/// <summary>The way of a purchase: asked for, delivered, given to the player, and only then finished.</summary>
public sealed partial class DefaultInAppPurchasesService
{
    /// <summary>What to tell once the store has finished a purchase. It names only the product, and finishes them in order.</summary>
    private readonly Dictionary<string, Queue<Action>> finishActions = [];

    public event OnPurchaseCompleteEventHandler? OnPurchaseComplete;

    public event OnPurchaseFailedEventHandler? OnPurchaseFailed;

    public event OnPurchaseCancelledEventHandler? OnPurchaseCancelled;

    public event OnPurchaseRestoredEventHandler? OnPurchaseRestored;

    public event OnExternalProcessingRequestEventHandler? OnExternalProcessingRequest;

    /// <summary>While it says no, deliveries stay with the store.</summary>
    public Func<bool>? CanProcessPurchasesCallback { get; set; }

    public PurchaseRequestResult PurchaseProduct(string productId, string? applicationUsername, string? userData)
    {
        var result = store.PerformPurchase(productId, applicationUsername, encodeApplicationUsername: true);
        if (result == PurchaseRequestResult.OK)
        {
            // Only an accepted request changes what is kept for the product, so a refused one
            // leaves an earlier buyer's data alone. Null erases the old value.
            this.userData.SetForProduct(productId, userData);
        }

        return result;
    }

    void InAppPurchasesBindingsListener.OnPurchaseProcessComplete(Transaction transaction) => Process(transaction);

    void InAppPurchasesBindingsListener.OnPurchaseProcessRestored(Transaction transaction) => Process(transaction);

    void InAppPurchasesBindingsListener.OnPurchaseProcessFailed(string productId, int errorCode, string errorMessage)
    {
        var handedIn = userData.TakeFromProduct(productId);
        RunaThreadDispatcher.Invoke(() => OnPurchaseFailed?.Invoke(productId, false, handedIn, errorCode, errorMessage), true);
    }

    void InAppPurchasesBindingsListener.OnPurchaseProcessCancelled(string productId)
    {
        var handedIn = userData.TakeFromProduct(productId);
        RunaThreadDispatcher.Invoke(() => OnPurchaseCancelled?.Invoke(productId, false, handedIn), true);
    }

    void InAppPurchasesBindingsListener.OnFinishPurchaseComplete(string productId) => RunFinishAction(productId);

    /// <summary>The player has got it all the same.</summary>
    void InAppPurchasesBindingsListener.OnFinishPurchaseFailed(string productId, string error) => RunFinishAction(productId);

    private void Process(Transaction transaction)
    {
        var isPaid = transaction is not GooglePlayTransaction { IsPendingPayment: true };
        // An unpaid order, or a callback that returns false, ends here without finishing the
        // transaction, so it stays with the store. Without a callback the comparison is null ==
        // false, which is false, and the purchase goes on.
        if (!isPaid || CanProcessPurchasesCallback?.Invoke() == false)
        {
            return;
        }

        // Attached before the request goes out, so that handlers can find their transaction by
        // UserData.
        userData.AttachTo(transaction);
        var request = new ExternalProcessingRequest(transaction);
        Application.Workers.Run(() => Finish(request)).ReportErrors(this);
        RunaThreadDispatcher.Invoke(() => OnExternalProcessingRequest?.Invoke(request), true);
    }

    private async Task Finish(ExternalProcessingRequest request)
    {
        // A cancelled promise throws here, so no report is queued and the store is not told to
        // finish.
        var result = await request.processingPromise.Task;
        var transaction = request.Transaction;
        lock (dataLock)
        {
            if (!finishActions.TryGetValue(transaction.ProductId, out var actions))
            {
                finishActions[transaction.ProductId] = actions = [];
            }

            // Queued before FinishTransaction, because the store may answer during that call and
            // RunFinishAction must find the report by then.
            actions.Enqueue(() => Report(transaction, result));
        }

        store.FinishTransaction(transaction);
    }

    private void RunFinishAction(string productId)
    {
        Action? action = null;
        lock (dataLock)
        {
            // An unknown product or an empty queue leaves action null, and then nothing is raised.
            finishActions.GetValueOrDefault(productId)?.TryDequeue(out action);
        }

        if (action is not null)
        {
            RunaThreadDispatcher.Invoke(action, true);
        }
    }

    private void Report(Transaction transaction, ExternalProcessingResult result)
    {
        var (productId, isRestore, userData) = (transaction.ProductId, transaction.IsRestore, transaction.UserData);
        switch (result)
        {
            case ExternalProcessingResult.Invalidated:
                OnPurchaseFailed?.Invoke(productId, isRestore, userData, 0, "The purchase is not valid");
                break;
            case ExternalProcessingResult.Cancelled:
                OnPurchaseCancelled?.Invoke(productId, isRestore, userData);
                break;
            // Must stand before the default, which takes the validated purchases that are not
            // restores.
            case ExternalProcessingResult.Validated when isRestore:
                OnPurchaseRestored?.Invoke(transaction);
                break;
            default:
                OnPurchaseComplete?.Invoke(transaction);
                break;
        }
    }
}
