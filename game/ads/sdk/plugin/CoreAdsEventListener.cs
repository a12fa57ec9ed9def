/*
 * Stands between the plugin's callbacks and one placement, on whatever thread the plugin calls.
 * Success and failure arrive as separate events and leave as one placement call with a flag:
 * success has an empty error, failure the plugin's text.
 */
using Kv.Ads;

namespace CoreAds.API.Listeners;

/// <summary>Turns what the plugin tells of an ad into the events of its placement.</summary>
public sealed class CoreAdsEventListener(Placement placement)
{
    internal void OnLoaded(string network) => placement.OnPlacementLoaded(network, true, "");

    internal void OnFailedToLoad(string error) => placement.OnPlacementLoaded("", false, error);

    internal void OnShown(string network) => placement.OnPlacementShown(network, true, "");

    internal void OnFailedToShow(string network, string error) => placement.OnPlacementShown(network, false, error);

    internal void OnClicked(string network) => placement.OnPlacementClicked(network);

    internal void OnDismissed(string network) => placement.OnPlacementDismissed(network);

    internal void OnImpressionRegistered(string network, ImpressionData impression) => placement.OnPlacementImpressionRegistered(network, impression);

    /// <summary>
    /// Halves go to the even neighbour: 2.5 becomes 2, 3.5 becomes 4, and 0.5 becomes 0.
    /// </summary>
    internal void OnRewarded(string network, RewardInfo reward) => placement.OnPlacementRewarded(network, reward.Product, (int)Math.Round(reward.Amount, MidpointRounding.ToEven));

    internal void OnExpanded(string network) => placement.OnPlacementExpanded(network);

    internal void OnCollapsed(string network) => placement.OnPlacementCollapsed(network);
}
