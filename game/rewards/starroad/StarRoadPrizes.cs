using Korvelin.Configuration;
using Rackmoor;

#pragma warning disable CA1050 // The prize itself, of which this is a row, has the same name.

/// <summary>The prizes that can stand on a star road.</summary>
[TableSchema("starRoadPrizes")]
public sealed class StarRoadPrizes() : Table<int, StarRoadPrize>(row => row.Id);

public sealed class StarRoadPrize
{
    public int Id { get; init; }

    [NamesText]
    public string DisplayNameLocalizedKey { get; init; } = "";

    /// <summary>What the player gets.</summary>
    [NamesBundle]
    public string QelBundleKey { get; init; } = "";

    /// <summary>What is shown for it.</summary>
    [NamesProduct]
    public string QelProductId { get; init; } = "";

    /// <summary>Its template on the star road.</summary>
    public string VisualBlueprint { get; init; } = "";

    /// <summary>Its template on the map.</summary>
    [NamesOneOf("look", "booster", "coins", "cue", "infinite_lives")]
    public string SagaMapVisualBlueprint { get; init; } = "";
}
