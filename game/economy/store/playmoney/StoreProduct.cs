/*
 * Joins a product's row with the USD price of its tier to get a price in whole cents, and writes
 * its name and price for display.
 */
using Korvelin.Configuration;
using Korvelin.Localization;
using Qel;

namespace Rackmoor;

/// <summary>Something that the store sells.</summary>
/// <param name="Id">What purchases name.</param>
/// <param name="Price">In cents.</param>
internal sealed record StoreProduct(string Id, int Price)
{
    private const string Currency = "USD";

    /// <summary>In the player's language.</summary>
    public string Name => new LocalizedKey(ConfigurationService.Get<TransactionsLocalization>().GetValueOrDefault(Id)?.LocalizationTag ?? Id).Localize();

    public string PriceText => Rackmoor.Price.Write(Price / 100.0);

    /// <summary>
    /// Gives null when either the product's row or its USD price is missing. The amount is rounded
    /// before the cast, which alone would cut off a fraction: 1.99 becomes 199.
    /// </summary>
    public static StoreProduct? Find(string id) =>
        ConfigurationService.Get<Inapps>().Values.FirstOrDefault(row => row.Name == id) is { } row
        && ConfigurationService.Get<InappPriceTierLocales>().TryGetValue(new(row.InappPriceTierId, Currency), out var price)
            ? new(id, (int)MathF.Round(price.Amount * 100))
            : null;
}
