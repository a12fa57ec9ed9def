/*
 * Holds the game's one interstitial listener and makes placements of that format.
 * PlacementListenerAux picks the listener by the placement's format and skips the call while it is
 * null.
 */
using Kv.Ads.CoreAds;

namespace Kv.Ads;

/// <summary>Videos in a break.</summary>
public static class Interstitials
{
    private static readonly PerGame<IInterstitialsListener?> current = new(static () => null);

    internal static IInterstitialsListener? Listener => current.Value;

    /// <param name="listener">Null for nobody.</param>
    public static void SetListener(IInterstitialsListener? listener) => current.Value = listener;

    /// <summary>
    /// Interstitials need no class of their own: the format given here decides which listener hears
    /// of them.
    /// </summary>
    public static CoreAdsPlacement CreateCoreAdsPlacement(string adUnitId) => new(AdFormat.Interstitials, adUnitId);
}

/// <summary>Is called on the main thread.</summary>
public interface IInterstitialsListener
{
    void OnInterstitialLoaded(Placement placement, string providerName, bool success);

    void OnInterstitialShown(Placement placement, string providerName, bool success);

    void OnInterstitialDismissed(Placement placement, string providerName);

    void OnInterstitialClicked(Placement placement, string providerName);

    /// <summary>
    /// RevenueAmount can be null here, though the report counts it as 0.
    /// </summary>
    void OnInterstitialImpressionRegistered(Placement placement, string providerName, ImpressionData impressionData);
}
