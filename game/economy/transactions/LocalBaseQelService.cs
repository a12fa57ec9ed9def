namespace Korvelin.Qel;

/// <summary>Buys what a catalogue offers.</summary>
public abstract partial class LocalBaseQelService : IQelService, IServiceImplementation
{
    public event OnTransactionEventHandler? OnTransactionEvent;

    public abstract IReadOnlyCollection<IProduct> Products { get; }

    public abstract IReadOnlyCollection<IBundle> Bundles { get; }

    public abstract IReadOnlyCollection<ITransaction> Transactions { get; }

    public abstract IProduct? GetProduct(int productId);

    public abstract IProduct? GetProduct(string productTextId);

    public abstract IBundle? GetBundle(int bundleId);

    public abstract IBundle? GetBundle(string bundleTextId);

    public abstract ITransaction? GetTransaction(int transactionId);

    public abstract ITransaction? GetTransaction(string transactionTextId);

    public Task<TransactionResult> StartTransaction(ITransaction transaction) => Application.Workers.Run(() => transaction.Cost switch
    {
        IInAppPurchaseCost cost => BuyInStore(transaction, cost),
        IProductCost cost => Task.FromResult(new TransactionResult(transaction, Exchange(transaction, cost))),
        _ => Task.FromResult(new TransactionResult(transaction, false)),
    });

    public void SetSelfAsImplementation() => QelServiceProvider.Implementation = this;

    public virtual void OnSetAsImplementation(object? previousImplementation)
    {
        OnTransactionEvent += (previousImplementation as QelServiceDefaultImpl)?.HandOnListeners();
        ListenToStore();
    }

    public virtual void OnRemovedAsImplementation() => LeaveStore();

    /// <summary>Pays from the wallet.</summary>
    private bool Exchange(ITransaction transaction, IProductCost cost)
    {
        if (WalletServiceProvider.Implementation is not IChangeableWallet wallet || !wallet.DebitAndCredit(cost.ProductAmounts, transaction.Bundle.ProductAmounts, out var changes))
        {
            return false;
        }

        OnTransactionEvent?.Invoke(new(transaction, changes));
        return true;
    }
}
