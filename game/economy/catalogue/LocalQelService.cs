/*
 * Builds a catalogue at run time from three lists that start empty. Products come first, then the
 * bundles made of their amounts, then the transactions, because a transaction takes its bundle and
 * cost as finished objects. The entry that was stored is handed back for use in the next step.
 */
namespace Korvelin.Qel;

/// <summary>A catalogue that is written in code: for trials that want neither tables nor what ships.</summary>
public sealed class LocalQelService : LocalBaseQelService
{
    protected override EntityList<IProduct> ProductList { get; } = new();

    protected override EntityList<IBundle> BundleList { get; } = new();

    protected override EntityList<ITransaction> TransactionList { get; } = new();

    public IProduct CreateProduct(int id, string textId, string type, string externalId, string analyticsTag) =>
        ProductList.Add(new LocalProduct(id, textId, type, externalId, analyticsTag));

    public IBundle CreateBundle(int id, string textId, IEnumerable<IProductAmount> productAmounts) => BundleList.Add(new LocalBundle(id, textId, productAmounts));

    /// <summary>
    /// The cost is not kept in a list of its own; it is reached only through the transaction.
    /// </summary>
    public ITransaction CreateTransaction(int id, string textId, string tag, string analyticsTag, IBundle bundle, ICost cost) =>
        TransactionList.Add(new LocalTransaction(id, textId, tag, analyticsTag, bundle, cost));
}
