using Korvelin.Configuration;

namespace Qel;

/// <summary>What is given together: a purchase or a prize.</summary>
[TableSchema("qel.bundles", "0.5.0")]
public sealed class Bundles() : Table<int, Bundle>(row => row.Id);

public sealed class Bundle
{
    public int Id { get; init; }

    public string Name { get; init; } = "";
}
