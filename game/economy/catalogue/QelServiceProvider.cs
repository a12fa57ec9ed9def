using System.Diagnostics.CodeAnalysis;

namespace Korvelin.Qel;

/// <summary>Where the game finds its catalogue.</summary>
public static class QelServiceProvider
{
    /// <summary>Setting null brings the default back.</summary>
    [AllowNull]
    public static IQelService Implementation
    {
        get => ServiceProvider<IQelService, QelServiceDefaultImpl>.Implementation;
        set => ServiceProvider<IQelService, QelServiceDefaultImpl>.Implementation = value;
    }
}

/// <summary>Stands in until the tables are loaded: it knows nothing and sells nothing.</summary>
public sealed class QelServiceDefaultImpl : IQelService
{
    /// <summary>Who listened here is handed on to the real one.</summary>
    public event OnTransactionEventHandler? OnTransactionEvent;

    public IReadOnlyCollection<IProduct> Products => [];

    public IReadOnlyCollection<IBundle> Bundles => [];

    public IReadOnlyCollection<ITransaction> Transactions => [];

    public IProduct? GetProduct(int productId) => null;

    public IProduct? GetProduct(string productTextId) => null;

    public IBundle? GetBundle(int bundleId) => null;

    public IBundle? GetBundle(string bundleTextId) => null;

    public ITransaction? GetTransaction(int transactionId) => null;

    public ITransaction? GetTransaction(string transactionTextId) => null;

    public Task<TransactionResult> StartTransaction(ITransaction transaction) => Task.FromResult(new TransactionResult(transaction, false));

    internal OnTransactionEventHandler? HandOnListeners()
    {
        var listeners = OnTransactionEvent;
        OnTransactionEvent = null;
        return listeners;
    }
}
