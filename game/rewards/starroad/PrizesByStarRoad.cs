using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Where the prizes stand on their star roads.</summary>
[TableSchema("prizesByStarRoad")]
public sealed class PrizesByStarRoad() : Table<int, PrizesByStarRoadEntity>(row => row.Id);

public sealed class PrizesByStarRoadEntity
{
    public int Id { get; init; }

    [Column("star_road_id")]
    [NamesRow<StarRoads>]
    public int StarRoadId { get; init; }

    [Column("star_road_prize_id")]
    [NamesRow<StarRoadPrizes>]
    public int StarRoadPrizeId { get; init; }

    public int MinStarsToUnlock { get; init; }

    /// <summary>As it is shown.</summary>
    [AtLeast(1)]
    public int Quantity { get; init; }

    /// <summary>Stands for {0} in the prize's name.</summary>
    public string DisplayNameParam { get; init; } = "";
}
