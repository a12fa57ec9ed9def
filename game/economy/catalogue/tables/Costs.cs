using Korvelin.Configuration;

namespace Qel;

/// <summary>What is paid: in products, or in the store. One that stands in neither of their tables is free.</summary>
[TableSchema("qel.costs", "0.5.0")]
public sealed class Costs() : Table<int, Cost>(row => row.Id);

public sealed class Cost
{
    public int Id { get; init; }

    public string Name { get; init; } = "";
}
