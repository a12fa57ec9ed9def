/*
 * Loads, shows and hides the banner, and passes its plugin events on to the game. InitializeBanner
 * runs when the plugin is up and starts the first load; OnBannerLoaded then shows the banner or
 * plans another try. Nothing is shown before AdsService has set IsGameLoadingFinished.
 */
using System.Numerics;
using Kv.Ads;

namespace Rackmoor;

/// <summary>The strip at the window's lower edge, for builds that have an ad unit for one.</summary>
public sealed partial class KVAdsImplementation : IBannersListener
{
    /// <summary>Seconds before one that failed is loaded again.</summary>
    private const float BannerRetryDelay = 30;

    /// <summary>In pixels.</summary>
    public static Vector2 GetBannerSize()
    {
        // At 320 dots per inch the scale is 1, so 1920 by 1080 gives 960 by 110. A width of
        // exactly 1280 still gets 640.
        var scale = Application.Screen.DotsPerInch / 320;
        var (width, height) = (Application.Screen.Width / scale, Application.Screen.Height / scale);
        return scale * new Vector2(width > 1280 ? 960 : width > 720 ? 640 : 320, height > 720 ? 110 : height > 400 ? 60 : 40);
    }

    public override void ShowBanner()
    {
        // A banner that is ready too early gets its turn when AdsService calls this at the end of
        // loading.
        if (IsGameLoadingFinished && cachedBannerPlacement is { } banner && banner.IsReady())
        {
            banner.Show();
        }
    }

    public override void HideBanner() => cachedBannerPlacement?.HideBanner();

    void IBannersListener.OnBannerLoaded(Placement placement, string providerName, bool success)
    {
        OnAdLoaded?.Invoke(success, NameOf(placement));
        if (success)
        {
            ShowBanner();
        }
        else
        {
            // Another failure comes back here and plans the next try, even while the game's time
            // stands still.
            Tween.After(BannerRetryDelay, ShowBannerWhenLoaded).IgnoringTimeScale();
        }
    }

    void IBannersListener.OnBannerShown(Placement placement, string providerName, bool success) => OnAdShown?.Invoke(success, NameOf(placement));

    void IBannersListener.OnBannerDismissed(Placement placement, string providerName) => OnAdDismissed?.Invoke(NameOf(placement));

    void IBannersListener.OnBannerClicked(Placement placement, string providerName) => OnAdClicked?.Invoke(NameOf(placement));

    void IBannersListener.OnBannerImpressionRegistered(Placement placement, string providerName, ImpressionData impressionData) => LogAdImpression(impressionData, providerName, "interstitial");

    void IBannersListener.OnBannerExpanded(Placement placement, string providerName)
    {
    }

    void IBannersListener.OnBannerCollapsed(Placement placement, string providerName)
    {
    }

    private void InitializeBanner()
    {
        // Without a unit the placement stays null, and showing or hiding does nothing.
        if (configuration.GetAdUnitId(AdUnitType.Banner) is { Length: > 0 } unit)
        {
            Banners.SetListener(this);
            cachedBannerPlacement = Banners.CreateCoreAdsPlacement(unit);
            // Without this name AdsService would take a shown banner for an interstitial and set
            // IsShowingAd.
            cachedBannerPlacement.CustomParams = new Dictionary<string, string> { [PlacementNameParam] = AdsService.BannerPlacement };
            ShowBannerWhenLoaded();
        }
    }

    private void ShowBannerWhenLoaded() => cachedBannerPlacement?.ShowAsync(bannerShowParams, () => IsGameLoadingFinished);
}
