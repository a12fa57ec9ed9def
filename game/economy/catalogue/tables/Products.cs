using Korvelin.Configuration;

namespace Qel;

/// <summary>Everything that a player can own.</summary>
[TableSchema("qel.products", "0.5.0")]
public sealed class Products() : Table<int, Product>(row => row.Id);

public sealed class Product
{
    public int Id { get; init; }

    /// <summary>What the game and saved wallets call it: it never changes once it has shipped.</summary>
    public string Name { get; init; } = "";

    /// <summary>What it is: the game treats each in its own way.</summary>
    [NamesOneOf("type", "consumable", "cue", "currency", "life")]
    public string Type { get; init; } = "";

    /// <summary>A family and a name, with a point between them.</summary>
    [Column("analytics_tag")]
    public string AnalyticsTag { get; init; } = "";

    [Column("external_product_identifier")]
    public string ExternalProductIdentifier { get; init; } = "";

    [Column("value_in_units")]
    public int ValueInUnits { get; init; }
}
