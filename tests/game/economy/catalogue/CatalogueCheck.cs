/*
 * Checks the loaded product, bundle, cost and transaction tables against each other and returns
 * one sentence per fault, or nothing when they agree. FindFaults joins lost references, names used
 * twice, missing prices, products and names, and starting gifts without a cue. It builds its list
 * at once, so the tables are judged as they stand at the call. The product "life" needs no name,
 * and a transaction needs one only if its cost is among the in-app costs. A starting gift whose
 * transaction is missing drops out of the join, and is left to the check for lost references.
 */
using Korvelin.Configuration;
using Qel;
using Rackmoor;
using Tests.Common.Config;

namespace Tests.Game.Economy;

/// <summary>Finds what is wrong with the tables of all that can be owned and bought.</summary>
internal static class CatalogueCheck
{
    /// <summary>
    /// Looked up at each use rather than kept, so a check follows the configuration that is loaded
    /// now.
    /// </summary>
    private static Products Products => Get<Products>();

    private static Transactions Transactions => Get<Transactions>();

    private static IEnumerable<string> ProductNames => Products.Values.Select(product => product.Name);

    /// <summary>Each names the file and the row that is at fault.</summary>
    public static IEnumerable<string> FindFaults() =>
    [
        .. ConfigurationCheck.FindLost(typeof(BundleProducts), typeof(ProductCosts), typeof(InappCosts), typeof(Inapps), typeof(InappPriceTierLocales), typeof(Transactions), typeof(StartingWalletBundle), typeof(ProductUsageMultiplier), typeof(ProductsLocalization), typeof(TransactionsLocalization)),
        .. FindDoubles<Products>("product", ProductNames),
        .. FindDoubles<Bundles>("bundle", Get<Bundles>().Values.Select(bundle => bundle.Name)),
        .. FindDoubles<Transactions>("transaction", Transactions.Values.Select(transaction => transaction.Name)),
        .. FindDoubles<InappCosts>("store product", Get<InappCosts>().Values.Select(cost => $"{cost.InappId}")),
        .. FindMissing<InappPriceTierLocales, InappPriceTierLocales.Key>("price in USD for", Get<Inapps>().Values.Select(row => (row.Name, new InappPriceTierLocales.Key(row.InappPriceTierId, "USD"))), Get<InappPriceTierLocales>().Keys),
        .. FindMissing<Products, string>("product for", CuesData.Instance.Items.Select(cue => (cue.CueProductId, cue.CueProductId)), ProductNames),
        .. FindMissing<ProductsLocalization, string>("name for", ProductNames.Where(name => name != "life").Select(name => (name, name)), Get<ProductsLocalization>().Keys),
        .. FindMissing<TransactionsLocalization, string>("name for", Transactions.Values.Where(row => Get<InappCosts>().ContainsKey(row.CostId)).Select(row => (row.Name, row.Name)), Get<TransactionsLocalization>().Keys),
        .. FindGiftsWithoutCue(),
    ];

    private static T Get<T>() where T : class, ITable => ConfigurationService.Get<T>();

    /// <summary>
    /// The file's name as faults quote it, such as table_qel.products.json for Products.
    /// </summary>
    private static string FileOf<T>() => TableRuntimeInfo.Of(typeof(T)).FileName;

    /// <summary>By a cue the game sees who has had the starting gift.</summary>
    private static IEnumerable<string> FindGiftsWithoutCue() =>
        from row in Get<StartingWalletBundle>().Values
        join gift in Transactions.Values on row.Transaction equals gift.Name
        where !Get<BundleProducts>().Values.Any(given => given.BundleId == gift.BundleId && Products.GetValueOrDefault(given.ProductId)?.Type == "cue")
        select $"{FileOf<StartingWalletBundle>()}, row {row.Key}: {row.Transaction} holds no cue, and a new player would get it at each start.";

    /// <summary>
    /// One fault for each name, not for each row: two rows with store product 21 give "store
    /// product 21 is used 2 times".
    /// </summary>
    private static IEnumerable<string> FindDoubles<T>(string kind, IEnumerable<string> names) =>
        names.GroupBy(name => name).Where(group => group.Count() > 1).Select(group => $"{FileOf<T>()}: {kind} {group.Key} is used {group.Count()} times.");

    /// <summary>
    /// T is the table that should hold the wanted key, not the one that asks for it. ExceptBy also
    /// drops repeats, so several rows that want the same missing key give one fault, naming the
    /// first.
    /// </summary>
    private static IEnumerable<string> FindMissing<T, TName>(string thing, IEnumerable<(string Row, TName Wanted)> rows, IEnumerable<TName> known) =>
        rows.ExceptBy(known, row => row.Wanted).Select(row => $"{FileOf<T>()}: there is no {thing} {row.Row}.");
}
