namespace Rackmoor;

/// <summary>The game's way to all that can be owned, given and bought. Everything goes by its text id.</summary>
public static partial class EconomyWrapper
{
    private static IQelService Catalogue => QelServiceProvider.Implementation;

    private static IWallet Wallet => WalletServiceProvider.Implementation;

    public static IProduct? GetProduct(string productId) => Catalogue.GetProduct(productId);

    public static IProduct? CoinProduct() => GetProduct(ProductIds.Coins);

    public static IBundle? GetBundle(string bundleId) => Catalogue.GetBundle(bundleId);

    public static ITransaction? GetTransaction(string transactionId) => Catalogue.GetTransaction(transactionId);

    /// <summary>Those that there are.</summary>
    public static ITransaction[] GetTransactions(IEnumerable<string> transactionIds) => [.. transactionIds.Select(GetTransaction).OfType<ITransaction>()];

    public static IProduct[] GetProductsOfType(string type) => [.. Catalogue.Products.Where(product => product.Type == type)];

    /// <summary>The player has some of it.</summary>
    public static bool HasProduct(string productId) => HasProduct(GetProduct(productId));

    public static bool HasProduct(IProduct? product) => GetProductAmountInWallet(product) > 0;

    public static long GetProductAmountInWallet(string productId) => GetProductAmountInWallet(GetProduct(productId));

    public static long GetProductAmountInWallet(IProduct? product) => Wallet.GetAmount(product);

    public static IReadOnlyCollection<IProductAmount>? GetTransactionProductAmounts(ITransaction? transaction) => transaction?.Bundle.ProductAmounts;

    /// <summary>How much of a product a purchase brings.</summary>
    public static long GetTransactionProductAmount(string productId, string transactionId) =>
        GetTransactionProductAmount(GetProduct(productId), GetTransaction(transactionId));

    public static long GetTransactionProductAmount(IProduct? product, ITransaction? transaction) =>
        product is null ? 0 : transaction?.Bundle.GetAmount(product) ?? 0;

    public static string[] GetTransactionProductIds(string transactionId) =>
        [.. GetTransaction(transactionId)?.Bundle.Products.Select(product => product.TextId) ?? []];

    /// <summary>What a purchase that has just ended changed in the wallet.</summary>
    public static IProductAmountChange[] GetProductAmountChanges(ITransaction transaction) => [.. transaction.Bundle.ProductAmounts.Select(given =>
    {
        var held = GetProductAmountInWallet(given.Product);
        return new ProductAmountChange(given.Product, held - given.Amount, held);
    })];

    /// <summary>-1 for what has no price in coins, or is not known.</summary>
    public static long CoinPrice(string transactionId) => CoinPrice(GetTransaction(transactionId));

    /// <summary>What the player reads: 0 for what costs nothing.</summary>
    public static long ShownCoinPrice(string transactionId) => Math.Max(0, CoinPrice(transactionId));

    public static long CoinPrice(ITransaction? transaction)
    {
        var price = (transaction?.Cost as IProductCost)?.ProductAmounts.Where(entry => entry.Product.Equals(CoinProduct())).Sum(entry => entry.Amount) ?? 0;
        return price == 0 ? -1 : price;
    }

    /// <summary>Gives a prize.</summary>
    /// <param name="bundleId">What is given.</param>
    /// <param name="context">Why, for the reports.</param>
    /// <param name="refId">Ties the reports of one event together.</param>
    /// <returns>Off: there is no such bundle, and nothing was given.</returns>
    public static bool AwardBundle(string bundleId, TransactionContext context, string? refId = null) => AwardBundle(GetBundle(bundleId), context, refId);

    public static bool AwardBundle(IBundle? bundle, TransactionContext context, string? refId = null)
    {
        if (bundle is null || Wallet is not IChangeableWallet wallet || !wallet.Credit(bundle.ProductAmounts, out var changes))
        {
            return false;
        }

        ProductReports.OnObtained(changes, context, refId);
        return true;
    }
}
