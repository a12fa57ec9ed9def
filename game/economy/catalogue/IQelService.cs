namespace Korvelin.Qel;

public delegate void OnTransactionEventHandler(TransactionEvent transactionEvent);

/// <summary>Knows all that can be owned and bought, and buys it.</summary>
public interface IQelService
{
    /// <summary>Something was bought or given. Raised on any thread.</summary>
    event OnTransactionEventHandler? OnTransactionEvent;

    IReadOnlyCollection<IProduct> Products { get; }

    IReadOnlyCollection<IBundle> Bundles { get; }

    IReadOnlyCollection<ITransaction> Transactions { get; }

    IProduct? GetProduct(int productId);

    IProduct? GetProduct(string productTextId);

    IBundle? GetBundle(int bundleId);

    IBundle? GetBundle(string bundleTextId);

    ITransaction? GetTransaction(int transactionId);

    ITransaction? GetTransaction(string transactionTextId);

    /// <summary>Pays and gives, or does neither. It takes some frames, and in the store as long as the player thinks about it.</summary>
    Task<TransactionResult> StartTransaction(ITransaction transaction);
}
