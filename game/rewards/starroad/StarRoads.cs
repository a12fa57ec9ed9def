using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The roads on which stars bring prizes.</summary>
[TableSchema("starRoads")]
public sealed class StarRoads() : Table<int, StarRoad>(row => row.Id);

public sealed class StarRoad
{
    public int Id { get; init; }

    /// <summary>The road's name.</summary>
    public string Key { get; init; } = "";
}
