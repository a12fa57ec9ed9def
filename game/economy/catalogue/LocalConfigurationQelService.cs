using Korvelin.Configuration;
using Qel;

namespace Korvelin.Qel;

/// <summary>The catalogue of the game's tables.</summary>
public sealed class LocalConfigurationQelService : LocalBaseQelService, IConfigurationPlugin
{
    private volatile Entries entries = new();

    public override IReadOnlyCollection<IProduct> Products => entries.Products.All;

    public override IReadOnlyCollection<IBundle> Bundles => entries.Bundles.All;

    public override IReadOnlyCollection<ITransaction> Transactions => entries.Transactions.All;

    public override IProduct? GetProduct(int productId) => entries.Products.Find(productId);

    public override IProduct? GetProduct(string productTextId) => entries.Products.Find(productTextId);

    public override IBundle? GetBundle(int bundleId) => entries.Bundles.Find(bundleId);

    public override IBundle? GetBundle(string bundleTextId) => entries.Bundles.Find(bundleTextId);

    public override ITransaction? GetTransaction(int transactionId) => entries.Transactions.Find(transactionId);

    public override ITransaction? GetTransaction(string transactionTextId) => entries.Transactions.Find(transactionTextId);

    public override void OnSetAsImplementation(object? previousImplementation)
    {
        base.OnSetAsImplementation(previousImplementation);
        ConfigurationService.AddPlugin(this);
    }

    public override void OnRemovedAsImplementation()
    {
        base.OnRemovedAsImplementation();
        ConfigurationService.Remove(this);
    }

    public void OnProcessedTable(ITable table, TableRuntimeInfo info, IFileReader fileReader)
    {
    }

    public void OnTablesCacheClear() => CleanCachedData();

    public void OnTableDataModified() => CleanCachedData();

    /// <summary>Entries that were handed out stay valid, and are equal to the new ones.</summary>
    public void CleanCachedData() => entries = new();

    /// <summary>Each kind is read when it is first asked for.</summary>
    private sealed class Entries
    {
        private readonly Lazy<Kind<IProduct>> products = Read<IProduct>(() => ConfigurationService.Get<Products>().Values.Select(row => new LocalConfigurationProduct(row)));
        private readonly Lazy<Kind<IBundle>> bundles = Read<IBundle>(() => ConfigurationService.Get<Bundles>().Values.Select(row => new LocalConfigurationBundle(row)));
        private readonly Lazy<Kind<ITransaction>> transactions = Read<ITransaction>(() => ConfigurationService.Get<Transactions>().Values.Select(row => new LocalConfigurationTransaction(row)));

        public Kind<IProduct> Products => products.Value;

        public Kind<IBundle> Bundles => bundles.Value;

        public Kind<ITransaction> Transactions => transactions.Value;

        // Without a lock: a table that is not loaded is read by the main thread, which might wait for it.
        private static Lazy<Kind<T>> Read<T>(Func<IEnumerable<T>> read) where T : class, IBaseEntity =>
            new(() => new([.. read()]), LazyThreadSafetyMode.PublicationOnly);
    }

    private sealed class Kind<T>(T[] all) where T : class, IBaseEntity
    {
        private readonly Dictionary<int, T> byId = all.ToDictionary(entry => entry.Id);
        private readonly Dictionary<string, T> byTextId = all.GroupBy(entry => entry.TextId).ToDictionary(entries => entries.Key, entries => entries.First());

        public IReadOnlyCollection<T> All => all;

        public T? Find(int id) => byId.GetValueOrDefault(id);

        public T? Find(string textId) => byTextId.GetValueOrDefault(textId);
    }
}
