/*
 * Looks up products, bundles and transactions in three lists that a subclass supplies, and carries
 * out purchases. StartTransaction chooses the way to pay by the type of the cost: an in-app
 * purchase goes to BuyInStore, a price in products to Exchange, which trades through the wallet.
 * OnSetAsImplementation takes over the default implementation's listeners and begins listening to
 * the store, and OnRemovedAsImplementation ends the latter.
 */
namespace Korvelin.Qel;

/// <summary>Buys what a catalogue offers.</summary>
public abstract partial class LocalBaseQelService : IQelService, IServiceImplementation
{
    public event OnTransactionEventHandler? OnTransactionEvent;

    public IReadOnlyCollection<IProduct> Products => ProductList.All;

    public IReadOnlyCollection<IBundle> Bundles => BundleList.All;

    public IReadOnlyCollection<ITransaction> Transactions => TransactionList.All;

    protected abstract EntityList<IProduct> ProductList { get; }

    protected abstract EntityList<IBundle> BundleList { get; }

    protected abstract EntityList<ITransaction> TransactionList { get; }

    public IProduct? GetProduct(int productId) => ProductList.Find(productId);

    public IProduct? GetProduct(string productTextId) => ProductList.Find(productTextId);

    public IBundle? GetBundle(int bundleId) => BundleList.Find(bundleId);

    public IBundle? GetBundle(string bundleTextId) => BundleList.Find(bundleTextId);

    public ITransaction? GetTransaction(int transactionId) => TransactionList.Find(transactionId);

    public ITransaction? GetTransaction(string transactionTextId) => TransactionList.Find(transactionTextId);

    /// <summary>
    /// A cost of neither type ends as a result with Success off, not as an exception.
    /// </summary>
    public Task<TransactionResult> StartTransaction(ITransaction transaction) => Application.Workers.Run(() => transaction.Cost switch
    {
        IInAppPurchaseCost cost => BuyInStore(transaction, cost),
        IProductCost cost => Task.FromResult(new TransactionResult(transaction, Exchange(transaction, cost))),
        _ => Task.FromResult(new TransactionResult(transaction, false)),
    });

    public void SetSelfAsImplementation() => QelServiceProvider.Implementation = this;

    public virtual void OnSetAsImplementation(object? previousImplementation)
    {
        // Any other predecessor gives null here, and adding null to an event changes nothing.
        OnTransactionEvent += (previousImplementation as QelServiceDefaultImpl)?.HandOnListeners();
        ListenToStore();
    }

    public virtual void OnRemovedAsImplementation() => LeaveStore();

    /// <summary>Pays from the wallet.</summary>
    private bool Exchange(ITransaction transaction, IProductCost cost)
    {
        // Price and goods go in one call, so neither can move without the other. Without a
        // changeable wallet nothing is tried.
        if (WalletServiceProvider.Implementation is not IChangeableWallet wallet || !wallet.DebitAndCredit(cost.ProductAmounts, transaction.Bundle.ProductAmounts, out var changes))
        {
            return false;
        }

        // Comes after the wallet has made the change, since it carries the changes that the wallet
        // worked out.
        OnTransactionEvent?.Invoke(new(transaction, changes));
        return true;
    }
}
