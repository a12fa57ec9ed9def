/*
 * Holds the game's one rewarded video listener and makes placements of that format.
 * PlacementListenerAux reads the listener for each event and passes over it while it is null.
 */
using Kv.Ads.CoreAds;

namespace Kv.Ads;

/// <summary>Videos that bring the player something.</summary>
public static class RewardedVideos
{
    private static readonly PerGame<IRewardedVideosListener?> current = new(static () => null);

    internal static IRewardedVideosListener? Listener => current.Value;

    /// <param name="listener">Null for nobody.</param>
    public static void SetListener(IRewardedVideosListener? listener) => current.Value = listener;

    public static CoreAdsPlacement CreateCoreAdsPlacement(string adUnitId) => new(AdFormat.RewardedVideos, adUnitId);
}

/// <summary>Is called on the main thread.</summary>
public interface IRewardedVideosListener
{
    void OnRewardedVideoLoaded(Placement placement, string providerName, bool success);

    void OnRewardedVideoShown(Placement placement, string providerName, bool success);

    void OnRewardedVideoDismissed(Placement placement, string providerName);

    void OnRewardedVideoClicked(Placement placement, string providerName);

    /// <summary>
    /// The currency is the product named in the plugin's RewardInfo, and the amount is already
    /// rounded to a whole number by CoreAdsEventListener.
    /// </summary>
    void OnRewardedVideoRewarded(Placement placement, string providerName, string currency, int amount);

    /// <summary>
    /// Comes apart from OnRewardedVideoShown, when the plugin registers the impression.
    /// </summary>
    void OnRewardedVideoImpressionRegistered(Placement placement, string providerName, ImpressionData impressionData);
}
