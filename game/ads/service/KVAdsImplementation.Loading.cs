using System.Collections;
using Kv.Ads;

namespace Rackmoor;

/// <summary>Has a video of each kind ready before somebody wants it. A banner looks after itself.</summary>
public sealed partial class KVAdsImplementation
{
    private const int MaximumConsecutiveLoadAttempts = 6;
    private const float SecondsBetweenAttempts = 1;

    private Routine? preloadRewardedVideoRoutine;
    private Routine? preloadInterstitialRoutine;

    public override void LoadAd(string placement)
    {
        if (RewardedVideoAd.IsRewardedVideoAd(placement))
        {
            PreloadRewardedVideo();
        }
        else if (Find(placement) is not null)
        {
            PreloadInterstitial();
        }
    }

    /// <summary>Right after a start the plugin itself still has to come up.</summary>
    public override bool IsComing(string placement) => RewardedVideoAd.IsRewardedVideoAd(placement)
        ? preloadRewardedVideoRoutine is { IsRunning: true } || (isKVAdsAlreadyInitializing && !isRewardedVideosInitialized)
        : preloadInterstitialRoutine is { IsRunning: true };

    public override void PreloadAllAds() => AdsService.Instance.CheckIfConnected(
        isConnected =>
        {
            if (isConnected)
            {
                PreloadRewardedVideo();
                PreloadInterstitial();
            }
        },
        showOfflinePopup: false);

    private void PreloadRewardedVideo() => Preload(ref preloadRewardedVideoRoutine, cachedRewardedVideoAdPlacement);

    /// <summary>Where breaks are off, no film has to wait for them.</summary>
    private void PreloadInterstitial()
    {
        if (InterstitialAd.Values.Items.Any(interstitial => interstitial.IsEnabled))
        {
            Preload(ref preloadInterstitialRoutine, cachedInterstitialAdPlacement);
        }
    }

    private static void Preload(ref Routine? running, Placement? placement)
    {
        if (placement is not null && !placement.IsShowing())
        {
            ResumableSurrogate.StopAndStart(ref running, PreloadPlacementEnumerator(placement));
        }
    }

    /// <summary>After some attempts in vain it waits for the next occasion.</summary>
    private static IEnumerator PreloadPlacementEnumerator(Placement placement)
    {
        for (var attempts = 0; ; attempts++)
        {
            while (placement.IsLoading())
            {
                yield return null;
            }

            if (attempts == MaximumConsecutiveLoadAttempts || placement.IsReady() || placement.IsShowing())
            {
                yield break;
            }

            yield return new WaitForSeconds(SecondsBetweenAttempts);
            placement.Preload();
        }
    }
}
