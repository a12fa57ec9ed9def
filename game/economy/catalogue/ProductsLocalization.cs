/*
 * Maps a product's text id to the tag of the text that names it, with the product_name column as
 * the key, so a lookup goes by text id and not by number.
 */
using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>What products are called.</summary>
[TableSchema("products_localization")]
public sealed class ProductsLocalization() : Table<string, ProductsLocalizationEntity>(row => row.ProductName);

public sealed class ProductsLocalizationEntity
{
    /// <summary>The product's id.</summary>
    [Column("product_name")]
    public required string ProductName { get; init; }

    [Column("localization_tag")]
    [NamesText]
    public string LocalizationTag { get; init; } = "";
}
