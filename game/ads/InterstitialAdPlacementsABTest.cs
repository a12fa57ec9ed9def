using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>How many advertisements a player sees between matches.</summary>
[TableSchema("interstitialAdPlacementsABTest")]
public sealed class InterstitialAdPlacementsABTest() : Table<string, InterstitialAdPlacementsABTestEntity>(row => row.Key);

public sealed class InterstitialAdPlacementsABTestEntity
{
    public required string Key { get; init; }

    /// <summary>The key of a row of <see cref="InterstitialAdPlacementsConfigs"/>.</summary>
    public string InterstitialPlacements { get; init; } = "";
}

public sealed class InterstitialAdPlacementEntityObserver : EntityObserver<InterstitialAdPlacementsABTest, InterstitialAdPlacementsABTestEntity, string>;
