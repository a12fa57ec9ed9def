/*
 * Holds catalogue entries that are built from constructor arguments and read no tables. Bundles
 * and product costs run their amounts through ByProduct once, when they are made, so later changes
 * to the sequence passed in don't reach them. Equality comes from LocalBaseEntity, by number and
 * class.
 */
namespace Korvelin.Qel;

public sealed class LocalProduct(int id, string textId, string type, string externalId, string analyticsTag) : LocalBaseEntity(id, textId), IProduct
{
    public string Type => type;

    public string ExternalId => externalId;

    public string AnalyticsTag => analyticsTag;
}

/// <summary>Of two amounts of one product the later counts.</summary>
public sealed class LocalBundle(int id, string textId, IEnumerable<IProductAmount> productAmounts) : LocalBaseEntity(id, textId), IBundle
{
    /// <summary>
    /// The initializer reads the constructor parameter of this name, while the members below see
    /// the field. Using the parameter there would walk the raw sequence, repeated products
    /// included.
    /// </summary>
    private readonly OrderedDictionary<int, IProductAmount> productAmounts = productAmounts.ByProduct();

    public IReadOnlyCollection<IProductAmount> ProductAmounts => productAmounts.Values;

    public IReadOnlyCollection<IProduct> Products => [.. productAmounts.Values.Select(entry => entry.Product)];

    /// <summary>
    /// Looks up by the product's number alone, whatever its class, and gives 0 for a product that
    /// isn't in the bundle.
    /// </summary>
    public long GetAmount(IProduct product) => productAmounts.GetValueOrDefault(product.Id)?.Amount ?? 0;
}

public sealed class LocalProductCost(int id, string textId, IEnumerable<IProductAmount> productAmounts) : LocalBaseEntity(id, textId), IProductCost
{
    private readonly OrderedDictionary<int, IProductAmount> productAmounts = productAmounts.ByProduct();

    public IReadOnlyCollection<IProductAmount> ProductAmounts => productAmounts.Values;
}

/// <summary>Free.</summary>
public sealed class LocalEmptyProductCost() : LocalBaseEntity(0, ""), IProductCost
{
    public IReadOnlyCollection<IProductAmount> ProductAmounts => [];
}

/// <param name="id">Its number.</param>
/// <param name="textId">Its name.</param>
/// <param name="inAppPurchaseId">What the store calls it.</param>
/// <param name="type">How often it can be bought.</param>
/// <param name="amounts">The price in each currency.</param>
public sealed class LocalInAppPurchaseCost(int id, string textId, string inAppPurchaseId, InAppPurchaseType type, IReadOnlyDictionary<string, double> amounts)
    : LocalBaseEntity(id, textId), IInAppPurchaseCost
{
    public string InAppPurchaseId => inAppPurchaseId;

    public InAppPurchaseType? Type => type;

    public double? GetAmount() => GetAmountForCurrency("USD");

    /// <summary>
    /// A currency without an entry gives null, not 0, so an unknown price can be told from a price
    /// of nothing.
    /// </summary>
    public double? GetAmountForCurrency(string currencyCode) => amounts.TryGetValue(currencyCode, out var amount) ? amount : null;
}

public sealed class LocalTransaction(int id, string textId, string tag, string analyticsTag, IBundle bundle, ICost cost) : LocalBaseEntity(id, textId), ITransaction
{
    public IBundle Bundle => bundle;

    public ICost Cost => cost;

    public string Tag => tag;

    public string AnalyticsTag => analyticsTag;
}

internal static class ProductAmounts
{
    public static OrderedDictionary<int, IProductAmount> ByProduct(this IEnumerable<IProductAmount> amounts)
    {
        var byProduct = new OrderedDictionary<int, IProductAmount>();
        foreach (var entry in amounts)
        {
            // Setting an existing key replaces the value but keeps its place, and nothing is
            // summed: 5 of product 1, 2 of product 2, then 7 of product 1 come out as 7 of product
            // 1 followed by 2 of product 2.
            byProduct[entry.Product.Id] = entry;
        }

        return byProduct;
    }
}
