using Korvelin.Configuration;
using Qel;
using Rackmoor;

namespace Tests.Game.Economy;

/// <summary>Finds what is wrong with the tables of all that can be owned and bought.</summary>
internal static class CatalogueCheck
{
    private static Products Products => Get<Products>();

    private static Bundles Bundles => Get<Bundles>();

    private static Costs Costs => Get<Costs>();

    private static Transactions Transactions => Get<Transactions>();

    private static IEnumerable<string> ProductNames => Products.Values.Select(product => product.Name);

    private static IEnumerable<string> Texts => Application.Content.ReadJson<Dictionary<string, string>>("texts/en_text.json").Keys;

    /// <summary>Each names the row that is at fault.</summary>
    public static IEnumerable<string> FindFaults() =>
    [
        .. FindDoubles("product", ProductNames),
        .. FindDoubles("bundle", Bundles.Values.Select(bundle => bundle.Name)),
        .. FindDoubles("transaction", Transactions.Values.Select(transaction => transaction.Name)),
        .. FindDoubles("store product", Get<InappCosts>().Values.Select(cost => $"{cost.InappId}")),
        .. FindMissing("product", Get<BundleProducts>().Values.Select(row => ($"bundle {row.BundleId}", row.ProductId)), Products.Keys),
        .. FindMissing("bundle", Get<BundleProducts>().Keys.Select(key => ($"{key}", key.BundleId)), Bundles.Keys),
        .. FindMissing("product", Get<ProductCosts>().Values.Select(row => ($"cost {row.CostId}", row.ProductId)), Products.Keys),
        .. FindMissing("cost", Get<ProductCosts>().Keys.Select(key => ($"{key}", key.CostId)), Costs.Keys),
        .. FindMissing("cost", Get<InappCosts>().Values.Select(row => ($"store product {row.InappId}", row.CostId)), Costs.Keys),
        .. FindMissing("store product", Get<InappCosts>().Values.Select(row => ($"cost {row.CostId}", row.InappId)), Get<Inapps>().Keys),
        .. FindMissing("price", Get<Inapps>().Values.Select(row => (row.Name, new InappPriceTierLocales.Key(row.InappPriceTierId, "USD"))), Get<InappPriceTierLocales>().Keys),
        .. FindMissing("price tier", Get<InappPriceTierLocales>().Keys.Select(key => ($"{key}", key.InappPriceTierId)), Get<InappPriceTiers>().Keys),
        .. FindMissing("cost", Transactions.Values.Select(row => (row.Name, row.CostId)), Costs.Keys),
        .. FindMissing("bundle", Transactions.Values.Select(row => (row.Name, row.BundleId)), Bundles.Keys),
        .. FindMissing("transaction", Get<StartingWalletBundle>().Values.Select(row => (row.Key, row.Transaction)), Transactions.Values.Select(row => row.Name)),
        .. FindMissing("bundle", Get<StartingWalletBundle>().Values.Select(row => (row.Key, row.BundleId)), Bundles.Values.Select(row => row.Name)),
        .. FindGiftsWithoutCue(),
        .. FindMissing("product", Get<ProductUsageMultiplier>().Keys.Select(product => ("usage multiplier", product)), ProductNames),
        .. FindMissing("product", CuesData.Instance.Items.Select(cue => ("cue", cue.CueProductId)), ProductNames),
        .. FindMissing("name", ProductNames.Where(name => name != "life").Select(name => (name, name)), Get<ProductsLocalization>().Keys),
        .. FindMissing("name", Transactions.Values.Where(row => Get<InappCosts>().ContainsKey(row.CostId)).Select(row => (row.Name, row.Name)), Get<TransactionsLocalization>().Keys),
        .. FindMissing("text", Get<ProductsLocalization>().Values.Select(row => (row.ProductName, row.LocalizationTag)), Texts),
        .. FindMissing("text", Get<TransactionsLocalization>().Values.Select(row => (row.TransactionName, row.LocalizationTag)), Texts),
    ];

    private static T Get<T>() where T : class, ITable => ConfigurationService.Get<T>();

    /// <summary>By a cue the game sees who has had the starting gift.</summary>
    private static IEnumerable<string> FindGiftsWithoutCue() =>
        from row in Get<StartingWalletBundle>().Values
        join gift in Transactions.Values on row.Transaction equals gift.Name
        where !Get<BundleProducts>().Values.Any(given => given.BundleId == gift.BundleId && Products.GetValueOrDefault(given.ProductId)?.Type == "cue")
        select $"{row.Key}: {row.Transaction} holds no cue, and a new player would get it at each start";

    private static IEnumerable<string> FindDoubles(string kind, IEnumerable<string> names) =>
        names.GroupBy(name => name).Where(group => group.Count() > 1).Select(group => $"{kind} {group.Key} is used {group.Count()} times");

    private static IEnumerable<string> FindMissing<T>(string kind, IEnumerable<(string Row, T Wanted)> rows, IEnumerable<T> known) =>
        rows.ExceptBy(known, row => row.Wanted).Select(row => $"{row.Row}: there is no {kind} {row.Wanted}");
}
