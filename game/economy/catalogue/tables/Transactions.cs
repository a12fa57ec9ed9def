using Korvelin.Configuration;

namespace Qel;

/// <summary>All that can be bought or given: each pays one cost for one bundle.</summary>
[TableSchema("qel.transactions", "0.5.0")]
public sealed class Transactions() : Table<int, Transaction>(row => row.Id);

public sealed class Transaction
{
    public int Id { get; init; }

    public string Name { get; init; } = "";

    public string Tag { get; init; } = "";

    /// <summary>A family and a name, with a point between them.</summary>
    [Column("analytics_tag")]
    public string AnalyticsTag { get; init; } = "";

    [Column("cost_id")]
    [NamesRow<Costs>]
    public int CostId { get; init; }

    [Column("bundle_id")]
    [NamesRow<Bundles>]
    public int BundleId { get; init; }

    public Cost Cost => ConfigurationService.Get<Costs>()[CostId];

    public Bundle Bundle => ConfigurationService.Get<Bundles>()[BundleId];
}
