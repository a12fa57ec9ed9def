namespace Korvelin.Qel;

/// <summary>A catalogue that is written in code: for trials that want neither tables nor what ships.</summary>
public sealed class LocalQelService : LocalBaseQelService
{
    private readonly Kind<IProduct> products = new();
    private readonly Kind<IBundle> bundles = new();
    private readonly Kind<ITransaction> transactions = new();

    public override IReadOnlyCollection<IProduct> Products => products.ById.Values;

    public override IReadOnlyCollection<IBundle> Bundles => bundles.ById.Values;

    public override IReadOnlyCollection<ITransaction> Transactions => transactions.ById.Values;

    public IProduct CreateProduct(int id, string textId, string type, string externalId, string analyticsTag) =>
        products.Add(new LocalProduct(id, textId, type, externalId, analyticsTag));

    public IBundle CreateBundle(int id, string textId, IEnumerable<IProductAmount> productAmounts) => bundles.Add(new LocalBundle(id, textId, productAmounts));

    public ITransaction CreateTransaction(int id, string textId, string tag, string analyticsTag, IBundle bundle, ICost cost) =>
        transactions.Add(new LocalTransaction(id, textId, tag, analyticsTag, bundle, cost));

    public override IProduct? GetProduct(int productId) => products.ById.GetValueOrDefault(productId);

    public override IProduct? GetProduct(string productTextId) => products.ByTextId.GetValueOrDefault(productTextId);

    public override IBundle? GetBundle(int bundleId) => bundles.ById.GetValueOrDefault(bundleId);

    public override IBundle? GetBundle(string bundleTextId) => bundles.ByTextId.GetValueOrDefault(bundleTextId);

    public override ITransaction? GetTransaction(int transactionId) => transactions.ById.GetValueOrDefault(transactionId);

    public override ITransaction? GetTransaction(string transactionTextId) => transactions.ByTextId.GetValueOrDefault(transactionTextId);

    private sealed class Kind<T> where T : IBaseEntity
    {
        public Dictionary<int, T> ById { get; } = [];

        public Dictionary<string, T> ByTextId { get; } = [];

        public T Add(T entry) => ById[entry.Id] = ByTextId[entry.TextId] = entry;
    }
}
