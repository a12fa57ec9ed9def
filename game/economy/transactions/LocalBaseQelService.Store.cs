using Korvelin.InAppPurchases;
using Korvelin.Persistence;
using Korvelin.User;

namespace Korvelin.Qel;

/// <summary>
/// Purchases that are paid in the store. Each is credited once, and the store may forget it only when that lies on the disk:
/// until then it delivers it again.
/// </summary>
public abstract partial class LocalBaseQelService
{
    private readonly Lock deliveryLock = new();

    /// <summary>Who waits for the store, by its products, oldest first.</summary>
    private readonly Dictionary<string, List<TaskCompletionSource<TransactionResult>>> pendingTransactionsMap = [];

    private IInAppPurchasesService? store;

    private void ListenToStore()
    {
        store = InAppPurchasesService.Implementation;
        if (store is not null)
        {
            store.OnExternalProcessingRequest += OnPurchaseDelivered;
            store.OnPurchaseFailed += OnPurchaseFailed;
            store.OnPurchaseCancelled += OnPurchaseCancelled;
        }
    }

    private void LeaveStore()
    {
        if (store is not null)
        {
            store.OnExternalProcessingRequest -= OnPurchaseDelivered;
            store.OnPurchaseFailed -= OnPurchaseFailed;
            store.OnPurchaseCancelled -= OnPurchaseCancelled;
        }
    }

    private async Task<TransactionResult> BuyInStore(ITransaction transaction, IInAppPurchaseCost cost)
    {
        if (store is null || cost is not { InAppPurchaseId: { } productId, Type: { } type })
        {
            return new(transaction, false);
        }

        if (!store.IsProductRegistered(productId))
        {
            await store.RegisterProducts(Only(InAppPurchaseType.Consumable), Only(InAppPurchaseType.NonConsumable), Only(InAppPurchaseType.Subscription));
        }

        // The store may answer before it returns.
        var pending = new TaskCompletionSource<TransactionResult>(TaskCreationOptions.RunContinuationsAsynchronously);
        lock (pendingTransactionsMap)
        {
            pendingTransactionsMap.TryAdd(productId, []);
            pendingTransactionsMap[productId].Add(pending);
        }

        if (store.PurchaseProduct(productId, UserService.User?.UserId, transaction.TextId) != PurchaseRequestResult.OK)
        {
            lock (pendingTransactionsMap)
            {
                pendingTransactionsMap[productId].Remove(pending);
            }

            return new(transaction, false);
        }

        return await pending.Task;

        string[]? Only(InAppPurchaseType wanted) => type == wanted ? [productId] : null;
    }

    private void OnPurchaseDelivered(ExternalProcessingRequest request) => Application.Workers.Run(() =>
    {
        lock (deliveryLock)
        {
            if (TryCredit(request.Transaction) && PersistenceService.WriteAll())
            {
                request.processingPromise.SetResult(ExternalProcessingResult.Validated);
            }
            else
            {
                request.processingPromise.SetCanceled();
            }
        }
    }).ReportErrors(this);

    /// <summary>True also when the player has got it before.</summary>
    private bool TryCredit(Transaction purchase)
    {
        var wallet = WalletServiceProvider.Implementation as IChangeableWallet;
        if (wallet?.HasCredited(purchase.TransactionId) ?? false)
        {
            return true;
        }

        IReadOnlyCollection<IProductAmountChange>? changes = null;
        var transaction = FindTransaction(purchase.ProductId, purchase.UserData);
        var isCredited = transaction is not null && wallet is not null && wallet.CreditPurchase(purchase.TransactionId, transaction.Bundle.ProductAmounts, out changes);
        RunaThreadDispatcher.Invoke(
            () =>
            {
                // Whoever waits hears of it some frames later.
                var isAwaited = !purchase.IsRestore && FinishPurchasePromise(purchase.ProductId, new(transaction, isCredited));
                if (isCredited)
                {
                    OnTransactionEvent?.Invoke(new InAppPurchaseTransactionEvent(transaction!, changes!, purchase, isAwaited));
                }
            },
            true);
        return isCredited;
    }

    private void OnPurchaseFailed(string productId, bool isRestore, string? userData, int errorCode, string errorMessage) =>
        OnPurchaseCancelled(productId, isRestore, userData);

    private void OnPurchaseCancelled(string productId, bool isRestore, string? userData)
    {
        if (!isRestore)
        {
            FinishPurchasePromise(productId, new(FindTransaction(productId, userData), false));
        }
    }

    /// <returns>False when nobody waits for it.</returns>
    private bool FinishPurchasePromise(string productId, TransactionResult result)
    {
        TaskCompletionSource<TransactionResult> pending;
        lock (pendingTransactionsMap)
        {
            if (pendingTransactionsMap.GetValueOrDefault(productId) is not { Count: > 0 } waiting)
            {
                return false;
            }

            // What was ordered earlier may still be paid: only the last offer can have been refused.
            var place = result.Success ? 0 : waiting.Count - 1;
            pending = waiting[place];
            waiting.RemoveAt(place);
        }

        pending.SetResult(result);
        return true;
    }

    /// <param name="productId">What the store sold.</param>
    /// <param name="userData">The transaction that asked for it, if that is still known.</param>
    private ITransaction? FindTransaction(string productId, string? userData) =>
        (userData is null ? null : GetTransaction(userData)) ?? Transactions.FirstOrDefault(transaction => (transaction.Cost as IInAppPurchaseCost)?.InAppPurchaseId == productId);
}
