using Korvelin.Configuration;
using Qel;
using Rackmoor;

namespace Tests.Game.Economy;

public sealed class CatalogueContentTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public CatalogueContentTests() => game.Open();

    public static TheoryData<string, Action> Faults => new()
    {
        { "coin: there is no text no_such_text", () => Table<ProductsLocalization>()["coin"] = new() { ProductName = "coin", LocalizationTag = "no_such_text" } },
        { "bundle 11: there is no product 3", () => Table<Products>().Remove(3) },
        { "cue: there is no product cue:flame", () => Table<Products>().Remove(115) },
        { "buy_undo: there is no bundle 12", () => Table<Bundles>().Remove(12) },
        { "buy_undo: there is no cost 12", () => Table<Costs>().Remove(12) },
        { "coins_handful: there is no price", () => Table<InappPriceTierLocales>().Remove(new(99, "USD")) },
        { "coins_handful: there is no name", () => Table<TransactionsLocalization>().Remove("coins_handful") },
        { "store product 21 is used 2 times", () => Table<InappCosts>()[22] = new() { CostId = 22, InappId = 21 } },
        { "transaction buy_undo is used 2 times", () => Table<Transactions>()[99] = new() { Id = 99, Name = "buy_undo", CostId = 12, BundleId = 12 } },
        { "StartingWalletBundle: there is no transaction", () => Table<Transactions>().Remove(1) },
        { "StartingWalletBundle: starting_wallet holds no cue", () => Table<BundleProducts>().Remove(new(1, 101)) },
    };

    public void Dispose() => game.Dispose();

    [Trait("Checks", "Content")]
    [Fact]
    public void AllThatCanBeOwnedAndBoughtIsSound() => Tests.Faults.ExpectNone(CatalogueCheck.FindFaults());

    [Theory]
    [MemberData(nameof(Faults), DisableDiscoveryEnumeration = true)]
    public void AFaultIsFoundByItsName(string fault, Action make)
    {
        make();
        Assert.Contains(CatalogueCheck.FindFaults(), found => found.Contains(fault, StringComparison.Ordinal));
    }

    private static T Table<T>() where T : class, ITable => ConfigurationService.Get<T>();
}
