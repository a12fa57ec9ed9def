/*
 * Holds the game's one banner listener and makes banner placements. PlacementListenerAux reads the
 * listener each time it passes on an event, so a new one also hears of placements made before it
 * was set.
 */
using Kv.Ads.CoreAds;

namespace Kv.Ads;

/// <summary>Strips at the window's edge.</summary>
public static class Banners
{
    private static readonly PerGame<IBannersListener?> current = new(static () => null);

    internal static IBannersListener? Listener => current.Value;

    /// <param name="listener">Null for nobody.</param>
    public static void SetListener(IBannersListener? listener) => current.Value = listener;

    /// <summary>
    /// The constructor registers the ad with the plugin at once, so the placement can be loaded
    /// straight away.
    /// </summary>
    public static CoreAdsBannerPlacement CreateCoreAdsPlacement(string adUnitId) => new(adUnitId);
}

/// <summary>Is called on the main thread.</summary>
public interface IBannersListener
{
    /// <summary>
    /// On failure the provider name is empty or "Unknown".
    /// </summary>
    void OnBannerLoaded(Placement placement, string providerName, bool success);

    void OnBannerShown(Placement placement, string providerName, bool success);

    void OnBannerDismissed(Placement placement, string providerName);

    void OnBannerClicked(Placement placement, string providerName);

    void OnBannerImpressionRegistered(Placement placement, string providerName, ImpressionData impressionData);

    void OnBannerExpanded(Placement placement, string providerName);

    void OnBannerCollapsed(Placement placement, string providerName);
}
