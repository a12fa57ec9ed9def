using CoreAds.Common;
using Kv.Ads;
using Kv.Ads.CoreAds;

namespace CoreAds.Platforms.Editor;

/// <summary>For games that are not the player's own: there is never a video.</summary>
public sealed class CoreAdsInstanceFactory : ICoreAdsInstanceFactory
{
    public ICoreAdsSdkFacade BuildCoreAdsSdkFacade() => new CoreAdsSdkFacade();

    public ICoreAdsAdFacade BuildCoreAdsAdFacade() => new CoreAdsAdFacade();
}

/// <summary>Does nothing, and never says that it has started.</summary>
public sealed class CoreAdsSdkFacade : ICoreAdsSdkFacade
{
    public void SetUserId(string id)
    {
    }

    public void SetLoggingDebug(bool isEnabled)
    {
    }

    public void StartMediation(CoreAdsMediation mediation, string appKey, IDataProtection? dataProtection, string? segmentName, IReadOnlyDictionary<string, string>? segments, Action<bool, string> initCallback)
    {
    }
}

/// <summary>Answers no to everything.</summary>
public sealed class CoreAdsAdFacade : ICoreAdsAdFacade
{
    public bool IsReady(string id) => false;

    public void CreateAd(string id, AdFormat adFormat, string placementName)
    {
    }

    public bool LoadAd(string id) => false;

    public bool Show(string id, IReadOnlyDictionary<string, string>? customParameters) => false;

    public bool ShowBanner(string id, BannerLayout layout) => false;

    public bool HideBanner(string id) => false;

    public void DestroyAd(string id)
    {
    }
}
