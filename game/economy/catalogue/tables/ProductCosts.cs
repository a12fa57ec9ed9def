/*
 * Lists what a cost takes from the wallet, keyed by cost and product, so one cost can ask for
 * several products. LocalConfigurationProductCost gathers the rows by cost id.
 */
using Korvelin.Configuration;

namespace Qel;

/// <summary>Costs that are paid in products: in coins, mostly.</summary>
[TableSchema("qel.product_costs", "0.5.0")]
public sealed class ProductCosts() : Table<ProductCosts.Key, ProductCost>(row => new(row.CostId, row.ProductId))
{
    /// <summary>
    /// The key parts are cast straight to int, so a missing column, a null or another type throws.
    /// </summary>
    public override object ParsePrimaryKey(IReadOnlyDictionary<string, object?> keyDict) => new Key((int)keyDict["cost_id"]!, (int)keyDict["product_id"]!);

    public sealed record Key(int CostId, int ProductId);
}

public sealed class ProductCost
{
    [Column("cost_id")]
    [NamesRow<Costs>]
    public int CostId { get; init; }

    [Column("product_id")]
    [NamesRow<Products>]
    public int ProductId { get; init; }

    public int Amount { get; init; }

    public Cost Cost => ConfigurationService.Get<Costs>()[CostId];

    public Product Product => ConfigurationService.Get<Products>()[ProductId];
}
