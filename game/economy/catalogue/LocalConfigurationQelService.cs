using Korvelin.Configuration;
using Qel;

namespace Korvelin.Qel;

/// <summary>The catalogue of the game's tables.</summary>
public sealed class LocalConfigurationQelService : LocalBaseQelService, IConfigurationPlugin
{
    private volatile Entries entries = new();

    protected override EntityList<IProduct> ProductList => entries.Products.Value;

    protected override EntityList<IBundle> BundleList => entries.Bundles.Value;

    protected override EntityList<ITransaction> TransactionList => entries.Transactions.Value;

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
        public readonly Lazy<EntityList<IProduct>> Products = Read<IProduct>(() => ConfigurationService.Get<Products>().Values.Select(row => new LocalConfigurationProduct(row)));
        public readonly Lazy<EntityList<IBundle>> Bundles = Read<IBundle>(() => ConfigurationService.Get<Bundles>().Values.Select(row => new LocalConfigurationBundle(row)));
        public readonly Lazy<EntityList<ITransaction>> Transactions = Read<ITransaction>(() => ConfigurationService.Get<Transactions>().Values.Select(row => new LocalConfigurationTransaction(row)));

        // Without a lock: a table that is not loaded is read by the main thread, which might wait for it.
        private static Lazy<EntityList<T>> Read<T>(Func<IEnumerable<T>> read) where T : class, IBaseEntity => new(() => new(read()), LazyThreadSafetyMode.PublicationOnly);
    }
}
