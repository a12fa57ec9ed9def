/*
 * Links bundles to products, one row for a pair, with the amount given. LocalConfigurationBundle
 * picks the rows by bundle id and follows Product to build its contents.
 */
using Korvelin.Configuration;

namespace Qel;

/// <summary>What lies in each bundle.</summary>
[TableSchema("qel.bundle_products", "0.5.0")]
public sealed class BundleProducts() : Table<BundleProducts.Key, BundleProduct>(row => new(row.BundleId, row.ProductId))
{
    /// <summary>
    /// Both values must be there under these names as boxed ints, since a missing name, a null or
    /// another number type throws.
    /// </summary>
    public override object ParsePrimaryKey(IReadOnlyDictionary<string, object?> keyDict) => new Key((int)keyDict["bundle_id"]!, (int)keyDict["product_id"]!);

    public sealed record Key(int BundleId, int ProductId);
}

public sealed class BundleProduct
{
    [Column("bundle_id")]
    [NamesRow<Bundles>]
    public int BundleId { get; init; }

    [Column("product_id")]
    [NamesRow<Products>]
    public int ProductId { get; init; }

    [AtLeast(1)]
    public int Amount { get; init; }

    public Bundle Bundle => ConfigurationService.Get<Bundles>()[BundleId];

    public Product Product => ConfigurationService.Get<Products>()[ProductId];
}
