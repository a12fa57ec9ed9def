/*
 * Takes each event from a Placement, reports it on the calling thread, and then hands it to the
 * game's listener through the dispatcher. Each method gives Tell one action per format that knows
 * the event, and Tell runs the one that fits the placement's AdFormat. State is kept elsewhere:
 * the placement has already set its own before it calls here, and the listeners live in
 * RewardedVideos, Interstitials and Banners.
 */
namespace Kv.Ads;

/// <summary>Passes on what becomes of a placement's videos: to the reports at once, to the listener of its format on the main thread.</summary>
internal static class PlacementListenerAux
{
    public static void OnLoaded(Placement placement, string network, bool success, string error)
    {
        if (success)
        {
            EventReport.LoadSuccess(placement, network);
        }
        else
        {
            // The failure report carries the error text, which the listeners don't get: they only
            // hear success as false.
            EventReport.LoadFailure(placement, error);
        }

        Tell(
            placement,
            listener => listener.OnRewardedVideoLoaded(placement, network, success),
            listener => listener.OnInterstitialLoaded(placement, network, success),
            listener => listener.OnBannerLoaded(placement, network, success));
    }

    public static void OnShown(Placement placement, string network, bool success, string error)
    {
        // A successful show is not reported here. EventReport.Show waits for
        // OnImpressionRegistered, where the revenue is known.
        if (!success)
        {
            EventReport.ShowFailure(placement, network, error);
        }

        Tell(
            placement,
            listener => listener.OnRewardedVideoShown(placement, network, success),
            listener => listener.OnInterstitialShown(placement, network, success),
            listener => listener.OnBannerShown(placement, network, success));
    }

    public static void OnDismissed(Placement placement, string network)
    {
        EventReport.Dismiss(placement, network);
        Tell(
            placement,
            listener => listener.OnRewardedVideoDismissed(placement, network),
            listener => listener.OnInterstitialDismissed(placement, network),
            listener => listener.OnBannerDismissed(placement, network));
    }

    public static void OnClicked(Placement placement, string network)
    {
        EventReport.Click(placement, network);
        Tell(
            placement,
            listener => listener.OnRewardedVideoClicked(placement, network),
            listener => listener.OnInterstitialClicked(placement, network),
            listener => listener.OnBannerClicked(placement, network));
    }

    public static void OnRewarded(Placement placement, string network, string product, int amount)
    {
        // The report leaves out product and amount; only the listener gets them.
        EventReport.Reward(placement, network);
        Tell(placement, listener => listener.OnRewardedVideoRewarded(placement, network, product, amount));
    }

    public static void OnImpressionRegistered(Placement placement, string network, ImpressionData impression)
    {
        // A missing amount is reported as 0, while the listener gets the impression unchanged and
        // can still tell null from 0.
        EventReport.Show(placement, network, impression.RevenueAmount ?? 0);
        Tell(
            placement,
            listener => listener.OnRewardedVideoImpressionRegistered(placement, network, impression),
            listener => listener.OnInterstitialImpressionRegistered(placement, network, impression),
            listener => listener.OnBannerImpressionRegistered(placement, network, impression));
    }

    /// <summary>
    /// Only banners expand and collapse, so the other two actions stay null and other formats hear
    /// nothing.
    /// </summary>
    public static void OnExpanded(Placement placement, string network) => Tell(placement, banner: listener => listener.OnBannerExpanded(placement, network));

    public static void OnCollapsed(Placement placement, string network) => Tell(placement, banner: listener => listener.OnBannerCollapsed(placement, network));

    /// <summary>
    /// An action left null means that the format has no such event.
    /// </summary>
    private static void Tell(Placement placement, Action<IRewardedVideosListener>? video = null, Action<IInterstitialsListener>? interstitial = null, Action<IBannersListener>? banner = null) => RunaThreadDispatcher.Invoke(
        () =>
        {
            // The listener is looked up when the dispatcher runs this, not when the event came, so
            // one set in between gets the call. With no listener the guard fails, no case matches
            // and the event ends here. OfferWalls has no case either, so its events reach the
            // reports but no listener.
            switch (placement.AdFormat)
            {
                case AdFormat.RewardedVideos when RewardedVideos.Listener is { } listener:
                    video?.Invoke(listener);
                    break;
                case AdFormat.Interstitials when Interstitials.Listener is { } listener:
                    interstitial?.Invoke(listener);
                    break;
                case AdFormat.Banners when Banners.Listener is { } listener:
                    banner?.Invoke(listener);
                    break;
            }
        },
        runImmediately: true);
}
