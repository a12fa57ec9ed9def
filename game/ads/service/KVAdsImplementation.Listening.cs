/*
 * Turns the plugin's callbacks into the events that AdsService listens to, and gets the next video
 * loaded when one is over or has failed to show. OnCoreAdsInitialized comes first: it creates the
 * placements, without which there is nothing to load or show. The name sent with an event is the
 * one that ShowAd, or InitializeBanner, left in the placement's CustomParams.
 */
using System.Globalization;
using Kv.Ads;

namespace Rackmoor;

/// <summary>Passes on to the game what the plugin tells, with the names of the game's own placements.</summary>
public sealed partial class KVAdsImplementation : IConfiguratorListener, IRewardedVideosListener, IInterstitialsListener
{
    public override event Action<bool, string?>? OnAdLoaded;

    public override event Action<bool, string?>? OnAdShown;

    /// <summary>
    /// Raised for interstitials, and by ShowAd when it finds no placement for a name. A rewarded
    /// video that the plugin shows doesn't raise it.
    /// </summary>
    public override event Action<string?>? OnAdStarted;

    public override event Action<string?>? OnAdDismissed;

    public override event Action<string?>? OnAdRewarded;

    public override event Action<string?>? OnAdClicked;

    void IConfiguratorListener.OnCoreAdsInitialized(bool isInitialized, string? error)
    {
        if (!isInitialized)
        {
            Application.Log.Error($"KVAds failed to initialize: {error}");
            return;
        }

        cachedInterstitialAdPlacement = Interstitials.CreateCoreAdsPlacement(configuration.GetAdUnitId(AdUnitType.Interstitial));
        foreach (var interstitial in InterstitialAd.Values.Items)
        {
            interstitial.Initialize();
        }

        // Has to be set before the event below: AdsService answers that with a preload, which it
        // skips unless IsInitialized is true. That needs the rewarded videos as well.
        isInterstitialsInitialized = true;
        // Rewarded videos have to wait for an operation, so they get a coroutine and don't hold up
        // interstitials and the banner.
        ResumableSurrogate.StartResumable(InitializeRewardedVideosEnumerator());
        InitializeBanner();
        OnCoreAdsInitialized?.Invoke();
    }

    void IRewardedVideosListener.OnRewardedVideoLoaded(Placement placement, string providerName, bool success) => OnAdLoaded?.Invoke(success, NameOf(placement));

    void IRewardedVideosListener.OnRewardedVideoShown(Placement placement, string providerName, bool success)
    {
        // The result goes out before the next load, so AdsService is no longer busy by then. After
        // a failure the load starts here and doesn't depend on a dismissal.
        OnAdShown?.Invoke(success, NameOf(placement));
        if (!success)
        {
            PreloadRewardedVideo();
        }
    }

    void IRewardedVideosListener.OnRewardedVideoDismissed(Placement placement, string providerName)
    {
        OnAdDismissed?.Invoke(NameOf(placement));
        PreloadRewardedVideo();
    }

    void IRewardedVideosListener.OnRewardedVideoClicked(Placement placement, string providerName) => OnAdClicked?.Invoke(NameOf(placement));

    /// <summary>
    /// Currency and amount are dropped: listeners learn just which placement has earned its reward.
    /// </summary>
    void IRewardedVideosListener.OnRewardedVideoRewarded(Placement placement, string providerName, string currency, int amount) => OnAdRewarded?.Invoke(NameOf(placement));

    void IRewardedVideosListener.OnRewardedVideoImpressionRegistered(Placement placement, string providerName, ImpressionData impressionData) => LogAdImpression(impressionData, providerName, "rewarded video");

    void IInterstitialsListener.OnInterstitialLoaded(Placement placement, string providerName, bool success) => OnAdLoaded?.Invoke(success, NameOf(placement));

    /// <summary>One that fails has started too: somebody waits for that.</summary>
    void IInterstitialsListener.OnInterstitialShown(Placement placement, string providerName, bool success)
    {
        // Start goes before result, in the same order as ShowAd reports a placement that it can't
        // find.
        OnAdStarted?.Invoke(NameOf(placement));
        OnAdShown?.Invoke(success, NameOf(placement));
        if (!success)
        {
            PreloadInterstitial();
        }
    }

    void IInterstitialsListener.OnInterstitialDismissed(Placement placement, string providerName)
    {
        OnAdDismissed?.Invoke(NameOf(placement));
        PreloadInterstitial();
    }

    void IInterstitialsListener.OnInterstitialClicked(Placement placement, string providerName) => OnAdClicked?.Invoke(NameOf(placement));

    void IInterstitialsListener.OnInterstitialImpressionRegistered(Placement placement, string providerName, ImpressionData impressionData) => LogAdImpression(impressionData, providerName, "interstitial");

    /// <summary>Null for one that was not shown for any.</summary>
    private static string? NameOf(Placement placement) => placement.CustomParams?.GetValueOrDefault(PlacementNameParam);

    /// <summary>
    /// The invariant culture keeps the decimal point in every language, so half a unit is 0.5 and
    /// not 0,5. Missing revenue is logged as 0.
    /// </summary>
    private static void LogAdImpression(ImpressionData impression, string provider, string format) => Application.Log.Message(
        string.Create(CultureInfo.InvariantCulture, $"A video was seen: {format}, {impression.AdUnit} of {provider}, {impression.RevenueAmount ?? 0} {impression.RevenueCurrency}"));
}
