using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Which star road the player is on.</summary>
[TableSchema("starRoadSettings")]
public sealed class StarRoadSettings() : Table<string, StarRoadSetting>(row => row.Key);

public sealed class StarRoadSetting
{
    public required string Key { get; init; }

    /// <summary>The name of a row of <see cref="StarRoads"/>.</summary>
    [NamesStarRoad]
    public string StarRoadId { get; init; } = "";
}

public sealed class NamesStarRoadAttribute() : NamesAttribute("star road")
{
    public override bool IsThere(object name) => ConfigurationService.Get<StarRoads>().Values.Any(road => road.Key == (string)name);
}

public sealed class StarRoadSettingsEntityObserver : EntityObserver<StarRoadSettings, StarRoadSetting, string>;
