/*
 * Starts the ads plugin, finds the plugin's placement behind a name of the game's, and shows
 * videos on it. Initialize starts a coroutine that may wait for consent and then sets the plugin
 * up; its answer arrives in OnCoreAdsInitialized, where the placements are created. ShowAd marks
 * the shared placement with the asking name, and the listener callbacks read it back to report
 * what became of the video. A coroutine beside it ends requests that get no answer.
 */
using System.Collections;
using Kv.Ads;
using Kv.Ads.CoreAds;

namespace Rackmoor;

/// <summary>
/// Brings videos through the plugin. There is one placement for each kind of video; the game's own placements share it,
/// and each video bears the name of the one it was shown for.
/// </summary>
public sealed partial class KVAdsImplementation : AdsImplementation
{
    /// <summary>
    /// ShowAd and InitializeBanner write under this key and NameOf reads it, so they have to agree.
    /// </summary>
    private const string PlacementNameParam = "PlacementName";

    /// <summary>Seconds for which a video that was asked for may keep silent.</summary>
    private const float LongestSilence = 5;

    /// <summary>Seconds to wait for the player's answer about his data.</summary>
    public float targetAdsConsentTimeout;
    public required InitializeConfigurationOperation initializeConfigurationOperation;

    private CoreAdsPlacement? cachedRewardedVideoAdPlacement;
    private CoreAdsPlacement? cachedInterstitialAdPlacement;
    private CoreAdsBannerPlacement? cachedBannerPlacement;
    private bool isRewardedVideosInitialized;
    private bool isInterstitialsInitialized;
    /// <summary>
    /// Set just before the plugin's setup, it keeps a second coroutine from setting it up again.
    /// </summary>
    private bool isKVAdsAlreadyInitializing;
    private AdsConfiguration configuration = null!;
    private ShowParams? bannerShowParams;

    public override event Action? OnCoreAdsInitialized;

    /// <summary>
    /// While this is false, AdsService calls Initialize again at each of its occasions.
    /// </summary>
    public override bool IsInitialized => isKVAdsAlreadyInitializing && isInterstitialsInitialized && isRewardedVideosInitialized;

    public override bool NeedsNetwork => CoreAds.Platforms.Desktop.VideoTroubles.Instance.needsNetwork.Active;

    public override bool IsGameLoadingFinished { get; set; }

    private static AdvertisingData Data => PlayerDataService.Instance.PlayerData.Advertising;

    /// <summary>Asked again while it is still starting, it does nothing.</summary>
    public override void Initialize(AdsConfiguration configuration)
    {
        // The guard against a second start sits in the coroutine, so configuration and banner size
        // are taken anew at each call.
        this.configuration = configuration;
        var size = GetBannerSize();
        bannerShowParams = new(new(size.X, size.Y));
        ResumableSurrogate.StartResumable(ConfigureKVAdsEnumerator());
    }

    public override void ShowAd(string placement)
    {
        if (Find(placement) is { } found)
        {
            // Has to come before Show, since the callbacks take the name from here.
            found.CustomParams = new Dictionary<string, string> { [PlacementNameParam] = placement };
            found.Show();
            ResumableSurrogate.StartResumable(GiveUpSilentEnumerator(found));
        }
        else
        {
            // AdsService stays busy until it hears a result, and would refuse all later videos
            // without this one.
            OnAdStarted?.Invoke(placement);
            OnAdShown?.Invoke(false, placement);
        }
    }

    public override bool IsReady(string placement)
    {
        if (InterstitialAd.IsInterstitialAd(placement))
        {
            // Asking about an interstitial is also reported as an opportunity, whether or not one
            // is ready.
            EventReport.AdOpportunity(cachedInterstitialAdPlacement);
        }

        return Find(placement) is { } found && found.IsReady();
    }

    private IEnumerator ConfigureKVAdsEnumerator()
    {
        if (!Data.AnsweredTargetedAdConsent && targetAdsConsentTimeout > 0)
        {
            yield return new WaitForSeconds(targetAdsConsentTimeout);
        }

        // Checked after the wait, because several calls may have been waiting together and the
        // first one through wins. With unreliable time the flag stays false, so a later Initialize
        // can try again.
        if (isKVAdsAlreadyInitializing || !AdsService.Instance.HasReliableTime)
        {
            yield break;
        }

        isKVAdsAlreadyInitializing = true;
        Configurator.SetListener(this);
        Configurator.SetLoggingEnabled(true);
        Configurator.SetUserId(PlayerDataService.Instance.PlayerData.VandrelUserID);
        RewardedVideos.SetListener(this);
        Interstitials.SetListener(this);
        // Consent is read after the wait, so an answer given meanwhile counts. No answer means no
        // consent.
        Configurator.SetupCoreAds(CoreAdsMediation.None, configuration.AppKey, new GDPRDataProtection(Data.AnsweredTargetedAdConsent && Data.TargetedAdConsent));
    }

    private IEnumerator InitializeRewardedVideosEnumerator()
    {
        yield return initializeConfigurationOperation.WaitForCompletionEnumerator();
        cachedRewardedVideoAdPlacement = RewardedVideos.CreateCoreAdsPlacement(configuration.GetAdUnitId(AdUnitType.Rewarded));
        foreach (var placement in RewardedVideoAd.Values.Items)
        {
            placement.Initialize(cachedRewardedVideoAdPlacement);
        }

        // AdsService may have asked for a preload before this was true and got none, so the first
        // load starts here.
        isRewardedVideosInitialized = true;
        PreloadRewardedVideo();
    }

    /// <summary>Somebody waits for it before a black or a locked screen.</summary>
    private static IEnumerator GiveUpSilentEnumerator(CoreAdsPlacement asked)
    {
        // Asked at second 100, a video still silent at 105 is given up. The loop ends when the
        // state changes, so an answer in time stops it too.
        for (var end = Application.Time.RealNow + LongestSilence; asked.State == PlacementState.RequestingShow;)
        {
            if (Application.Time.RealNow >= end)
            {
                asked.GiveUpShowing();
            }

            yield return null;
        }
    }

    /// <summary>Null before the plugin is up.</summary>
    private CoreAdsPlacement? Find(string placement)
    {
        if (RewardedVideoAd.IsRewardedVideoAd(placement))
        {
            return cachedRewardedVideoAdPlacement;
        }

        if (InterstitialAd.IsInterstitialAd(placement))
        {
            return cachedInterstitialAdPlacement;
        }

        // A known name whose placement doesn't exist yet gives null without this warning.
        Application.Log.Warning($"Ads Placement not found: {placement}");
        return null;
    }
}
