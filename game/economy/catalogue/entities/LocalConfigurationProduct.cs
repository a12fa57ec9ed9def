/*
 * Shows a products row as a catalogue product, reading straight from the row.
 */
using Qel;

namespace Korvelin.Qel;

public sealed class LocalConfigurationProduct(Product product) : LocalConfigurationBaseEntity(product.Id, product.Name), IProduct
{
    public string Type => product.Type;

    public string AnalyticsTag => product.AnalyticsTag;
}
