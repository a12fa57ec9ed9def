using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>How often one piece of a product can be used. Without a row, once.</summary>
[TableSchema("productUsageMultiplier")]
public sealed class ProductUsageMultiplier() : Table<string, ProductUsageMultiplierEntity>(row => row.QelProductId);

public sealed class ProductUsageMultiplierEntity
{
    [NamesProduct]
    public required string QelProductId { get; init; }

    [AtLeast(1)]
    public int UsageMultiplier { get; init; }
}
