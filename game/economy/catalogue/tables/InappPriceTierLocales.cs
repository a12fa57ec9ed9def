/*
 * Holds the price of a tier in a currency, keyed by the two together.
 * LocalConfigurationInAppPurchaseCost builds such a key to find its price.
 */
using Korvelin.Configuration;

namespace Qel;

/// <summary>What a price level is in each currency.</summary>
[TableSchema("qel.inapp_price_tier_locales", "0.5.0")]
public sealed class InappPriceTierLocales() : Table<InappPriceTierLocales.Key, InappPriceTierLocale>(row => new(row.InappPriceTierId, row.CurrencyCode))
{
    public override object ParsePrimaryKey(IReadOnlyDictionary<string, object?> keyDict) => new Key((int)keyDict["inapp_price_tier_id"]!, (string)keyDict["currency_code"]!);

    /// <summary>
    /// Being a record, a key made afresh for a lookup equals the stored one by its values. The
    /// currency code is compared exactly, so "usd" doesn't find "USD".
    /// </summary>
    public sealed record Key(int InappPriceTierId, string CurrencyCode);
}

public sealed class InappPriceTierLocale
{
    [Column("inapp_price_tier_id")]
    [NamesRow<InappPriceTiers>]
    public int InappPriceTierId { get; init; }

    [Column("currency_code")]
    public string CurrencyCode { get; init; } = "";

    public float Amount { get; init; }

    public InappPriceTier InappPriceTier => ConfigurationService.Get<InappPriceTiers>()[InappPriceTierId];
}
