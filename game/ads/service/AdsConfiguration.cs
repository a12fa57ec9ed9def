namespace Rackmoor;

public enum AdUnitType
{
    Rewarded = 0,
    Interstitial = 1,
    Banner = 2,
}

/// <summary>What the plugin has to be told. The game's own films need no key.</summary>
public sealed class AdsConfiguration : DataAsset
{
    public string AppKey { get; init; } = "";

    /// <summary>A strip over the table would help nobody.</summary>
    public string BannerUnitId { get; init; } = "";

    /// <summary>Empty for a kind that the game doesn't have.</summary>
    public string GetAdUnitId(AdUnitType type) => type switch
    {
        AdUnitType.Rewarded => "rewarded",
        AdUnitType.Interstitial => "interstitial",
        _ => BannerUnitId,
    };
}
