using CoreAds.Common;
using Kv.Ads;
using Kv.Ads.CoreAds;

namespace CoreAds.Platforms.Desktop;

/// <summary>For the player's own game: its videos are films that lie on the disk. They need no network, and tell nobody of the player.</summary>
public sealed class CoreAdsInstanceFactory : ICoreAdsInstanceFactory
{
    private readonly Answers answers = new();

    public ICoreAdsSdkFacade BuildCoreAdsSdkFacade() => new CoreAdsSdkFacade(answers);

    public ICoreAdsAdFacade BuildCoreAdsAdFacade() => new CoreAdsAdFacade(answers);
}

internal sealed class CoreAdsSdkFacade(Answers answers) : ICoreAdsSdkFacade
{
    public void SetUserId(string id)
    {
    }

    public void SetLoggingDebug(bool isEnabled)
    {
    }

    public void StartMediation(CoreAdsMediation mediation, string appKey, IDataProtection? dataProtection, string? segmentName, IReadOnlyDictionary<string, string>? segments, Action<bool, string> initCallback) =>
        answers.Give(() => initCallback(true, ""));
}

/// <summary>Is called on the main thread. There is no film for a banner.</summary>
internal sealed class CoreAdsAdFacade(Answers answers) : ICoreAdsAdFacade
{
    private readonly Dictionary<string, FilmAd> ads = [];

    public bool IsReady(string id) => ads.TryGetValue(id, out var ad) && ad.IsReady;

    public void CreateAd(string id, AdFormat adFormat, string placementName)
    {
        if (adFormat is AdFormat.RewardedVideos or AdFormat.Interstitials)
        {
            ads[id] = new(id, placementName, adFormat == AdFormat.RewardedVideos, answers);
        }
    }

    public bool LoadAd(string id) => ads.TryGetValue(id, out var ad) && ad.Load();

    public bool Show(string id, IReadOnlyDictionary<string, string>? customParameters) => ads.TryGetValue(id, out var ad) && ad.Show();

    public bool ShowBanner(string id, BannerLayout layout) => false;

    public bool HideBanner(string id) => false;

    public void DestroyAd(string id)
    {
        if (ads.Remove(id, out var ad))
        {
            ad.Destroy();
        }
    }
}
