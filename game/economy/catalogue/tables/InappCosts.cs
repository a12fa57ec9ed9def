/*
 * Ties a cost to the store item that pays it. The cost id alone is the key, and having a row here
 * is what makes LocalConfigurationTransaction treat a cost as a store cost.
 */
using Korvelin.Configuration;

namespace Qel;

/// <summary>Costs that are paid in the store.</summary>
[TableSchema("qel.inapp_costs", "0.5.0")]
public sealed class InappCosts() : Table<int, InappCost>(row => row.CostId);

public sealed class InappCost
{
    [Column("cost_id")]
    [NamesRow<Costs>]
    public int CostId { get; init; }

    [Column("inapp_id")]
    [NamesRow<Inapps>]
    public int InappId { get; init; }

    public Cost Cost => ConfigurationService.Get<Costs>()[CostId];

    public Inapp Inapp => ConfigurationService.Get<Inapps>()[InappId];
}
