/*
 * Turns a row of the bundles table into a bundle. Its contents are gathered from bundle_products
 * on first use and then kept, so this object doesn't follow later changes of the tables.
 */
using Korvelin.Configuration;
using Qel;

namespace Korvelin.Qel;

public sealed class LocalConfigurationBundle(Bundle bundle) : LocalConfigurationBaseEntity(bundle.Id, bundle.Name), IBundle
{
    private readonly Lazy<IProductAmount[]> productAmounts = Later<IProductAmount[]>(() =>
        [.. ConfigurationService.Get<BundleProducts>().Values
            .Where(row => row.BundleId == bundle.Id)
            .Select(row => new LocalProductAmount(new LocalConfigurationProduct(row.Product), row.Amount))]);

    public IReadOnlyCollection<IProductAmount> ProductAmounts => productAmounts.Value;

    public IReadOnlyCollection<IProduct> Products => [.. ProductAmounts.Select(entry => entry.Product)];

    /// <summary>
    /// Products are equal by number and class, so a LocalProduct with a matching number still gives
    /// 0 here, as does a product that the bundle lacks.
    /// </summary>
    public long GetAmount(IProduct product) => ProductAmounts.FirstOrDefault(entry => entry.Product.Equals(product))?.Amount ?? 0;
}
