/*
 * Lists the price tiers that store items point to by number; the amounts per currency stand in
 * InappPriceTierLocales.
 */
using Korvelin.Configuration;

namespace Qel;

/// <summary>The store's price levels.</summary>
[TableSchema("qel.inapp_price_tiers", "0.5.0")]
public sealed class InappPriceTiers() : Table<int, InappPriceTier>(row => row.Id);

public sealed class InappPriceTier
{
    public int Id { get; init; }

    public string Name { get; init; } = "";

    [Column("value_in_units")]
    public int ValueInUnits { get; init; }
}
