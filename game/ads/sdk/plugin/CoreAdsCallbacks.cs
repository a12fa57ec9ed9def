/*
 * Receives the plugin's events and finds the listener for the ad's id, which turns them into calls
 * on its placement. An id that is no longer registered finds null, and the event is dropped
 * without a word. Placement relies on this: after GiveUpShowing it has a new key, so a late answer
 * for the old one can't change its state.
 */
using Kv.Ads;

namespace CoreAds.API
{
    /// <summary>
    /// The amount may have a fraction here; CoreAdsEventListener rounds it before the game sees it.
    /// </summary>
    public sealed record RewardInfo(string Product, double Amount);
}

namespace CoreAds.API.Listeners
{
    /// <summary>The plugin calls it on any thread.</summary>
    public static class CoreAdsAdLoadCallback
    {
        public static void OnAdLoaded(string id, string network) => CoreAdsAdManagementAux.Find(id)?.OnLoaded(network);

        /// <summary>
        /// No network comes with this one, so the listener passes on an empty name.
        /// </summary>
        public static void OnAdFailedToLoad(string id, string error) => CoreAdsAdManagementAux.Find(id)?.OnFailedToLoad(error);
    }

    /// <summary>The plugin calls it on any thread.</summary>
    public static class CoreAdsAdEventCallback
    {
        public static void OnAdShown(string id, string network) => CoreAdsAdManagementAux.Find(id)?.OnShown(network);

        public static void OnAdFailedToShow(string id, string network, string error) => CoreAdsAdManagementAux.Find(id)?.OnFailedToShow(network, error);

        public static void OnAdClicked(string id, string network) => CoreAdsAdManagementAux.Find(id)?.OnClicked(network);

        public static void OnAdDismissed(string id, string network) => CoreAdsAdManagementAux.Find(id)?.OnDismissed(network);

        public static void OnAdImpressionRegistered(string id, string network, ImpressionData impression) => CoreAdsAdManagementAux.Find(id)?.OnImpressionRegistered(network, impression);

        public static void OnAdRewarded(string id, string network, RewardInfo reward) => CoreAdsAdManagementAux.Find(id)?.OnRewarded(network, reward);

        public static void OnAdExpanded(string id, string network) => CoreAdsAdManagementAux.Find(id)?.OnExpanded(network);

        public static void OnAdCollapsed(string id, string network) => CoreAdsAdManagementAux.Find(id)?.OnCollapsed(network);
    }
}
