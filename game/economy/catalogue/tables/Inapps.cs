/*
 * Lists store items with their type and price tier. LocalConfigurationInAppPurchaseCost reaches a
 * row through InappCosts, turns the type word into an InAppPurchaseType and looks up the price by
 * the tier's number. A new type word needs a case there too, or it is read as null.
 */
using Korvelin.Configuration;

namespace Qel;

/// <summary>What the store sells.</summary>
[TableSchema("qel.inapps", "0.5.0")]
public sealed class Inapps() : Table<int, Inapp>(row => row.Id);

public sealed class Inapp
{
    public int Id { get; init; }

    /// <summary>What the store calls it.</summary>
    public string Name { get; init; } = "";

    /// <summary>"consumable", "non-consumable" or "subscription".</summary>
    [Column("inapp_type")]
    [NamesOneOf("type", "consumable", "non-consumable", "subscription")]
    public string InappType { get; init; } = "";

    [Column("inapp_price_tier_id")]
    [NamesRow<InappPriceTiers>]
    public int InappPriceTierId { get; init; }

    public InappPriceTier InappPriceTier => ConfigurationService.Get<InappPriceTiers>()[InappPriceTierId];
}
