using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>How many breaks with a video a player gets between matches.</summary>
[TableSchema("interstitialAdPlacementsABTest")]
public sealed class InterstitialAdPlacementsABTest() : Table<string, InterstitialAdPlacementsABTestEntity>(row => row.Key);

public sealed class InterstitialAdPlacementsABTestEntity
{
    public required string Key { get; init; }

    /// <summary>The key of a row of <see cref="InterstitialAdPlacementsConfigs"/>.</summary>
    [NamesRow<InterstitialAdPlacementsConfigs>]
    public string InterstitialPlacements { get; init; } = "";
}

public sealed class InterstitialAdPlacementEntityObserver : EntityObserver<InterstitialAdPlacementsABTest, InterstitialAdPlacementsABTestEntity, string>
{
    private string debugABTestGroup = "";

    public string CurrentABTestGroup => debugABTestGroup.Length > 0 ? debugABTestGroup : Entity.InterstitialPlacements;

    /// <summary>The table's first row stands in for one that is missing.</summary>
    public InterstitialAdPlacementsConfig CurrentConfiguration
    {
        get
        {
            var rows = ConfigurationService.Get<InterstitialAdPlacementsConfigs>();
            return rows.GetValueOrDefault(CurrentABTestGroup, rows.GetAt(0).Value);
        }
    }

    /// <summary>Until the game ends the player counts as one of this group.</summary>
    public void OverrideDebugABTestGroup(string group) => debugABTestGroup = group;
}
