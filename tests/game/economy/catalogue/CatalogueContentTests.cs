/*
 * Checks the shipped catalogue with CatalogueCheck, then proves that the check works by breaking
 * one table at a time. The constructor opens a game and loads it fully, since the tables are read
 * from the configuration service. xUnit makes a new instance for each case, so damage is done to
 * the tables of that case's own game.
 */
using Korvelin.Configuration;
using Korvelin.Qel;
using Qel;
using Rackmoor;

namespace Tests.Game.Economy;

public sealed class CatalogueContentTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public CatalogueContentTests()
    {
        game.OpenWhole();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
    }

    /// <summary>
    /// Pairs the start of the expected message with the change that causes it. The changes are
    /// delegates, so they touch no table until the test calls them, after loading.
    /// </summary>
    public static TheoryData<string, Action> Faults => new()
    {
        { "table_products_localization.json, row coin: there is no text no_such_text", () => Table<ProductsLocalization>()["coin"] = new() { ProductName = "coin", LocalizationTag = "no_such_text" } },
        { "table_qel.bundle_products.json, row 11, 3: there is no row in table_qel.products.json for 3", () => Table<Products>().Remove(3) },
        { "table_qel.products.json: there is no product for cue:flame", () => Table<Products>().Remove(115) },
        { "table_qel.transactions.json, row 12: there is no row in table_qel.bundles.json for 12", () => Table<Bundles>().Remove(12) },
        { "table_qel.transactions.json, row 12: there is no row in table_qel.costs.json for 12", () => Table<Costs>().Remove(12) },
        { "table_qel.inapp_price_tier_locales.json: there is no price in USD for coins_handful", () => Table<InappPriceTierLocales>().Remove(new(99, "USD")) },
        { "table_transactions_localization.json: there is no name for coins_handful", () => Table<TransactionsLocalization>().Remove("coins_handful") },
        { "table_qel.inapp_costs.json: store product 21 is used 2 times", () => Table<InappCosts>()[22] = new() { CostId = 22, InappId = 21 } },
        { "table_qel.transactions.json: transaction buy_undo is used 2 times", () => Table<Transactions>()[99] = new() { Id = 99, Name = "buy_undo", CostId = 12, BundleId = 12 } },
        { "table_startingWalletBundle.json, row StartingWalletBundle: there is no transaction starting_wallet", () => Table<Transactions>().Remove(1) },
        { "table_startingWalletBundle.json, row StartingWalletBundle: starting_wallet holds no cue", () => Table<BundleProducts>().Remove(new(1, 101)) },
    };

    public void Dispose() => game.Dispose();

    [Trait("Checks", "Content")]
    [Fact]
    public void AllThatCanBeOwnedAndBoughtIsSound() => Tests.Faults.ExpectNone(CatalogueCheck.FindFaults());

    /// <summary>
    /// The data is not enumerated at discovery, as delegates cannot be serialized.
    /// </summary>
    [Theory]
    [MemberData(nameof(Faults), DisableDiscoveryEnumeration = true)]
    public void AFaultIsFoundByItsName(string fault, Action make)
    {
        // The table is changed in place, so what the service has cached from it must be cleared
        // before the check.
        make();
        ((LocalConfigurationQelService)QelServiceProvider.Implementation).CleanCachedData();
        // One break can cause several faults, so it is enough that the expected one is among them.
        Assert.Contains(CatalogueCheck.FindFaults(), found => found.Contains(fault, StringComparison.Ordinal));
    }

    /// <summary>
    /// Gives the table that CatalogueCheck reads as well, which is why a change to it is seen
    /// there.
    /// </summary>
    private static T Table<T>() where T : class, ITable => ConfigurationService.Get<T>();
}
