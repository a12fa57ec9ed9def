using Kv.Ads;
using Kv.Ads.CoreAds;

namespace CoreAds.Common;

/// <summary>Makes what brings videos on one platform.</summary>
public interface ICoreAdsInstanceFactory
{
    ICoreAdsSdkFacade BuildCoreAdsSdkFacade();

    ICoreAdsAdFacade BuildCoreAdsAdFacade();
}

public interface ICoreAdsSdkFacade
{
    void SetUserId(string id);

    void SetLoggingDebug(bool isEnabled);

    /// <param name="initCallback">Hears whether it could start, and else why, on any thread.</param>
    void StartMediation(CoreAdsMediation mediation, string appKey, IDataProtection? dataProtection, string? segmentName, IReadOnlyDictionary<string, string>? segments, Action<bool, string> initCallback);
}

/// <summary>
/// Loads and shows ads by their ids. Each answer says only whether it has been begun: how it goes on is told to
/// <see cref="API.Listeners.CoreAdsAdLoadCallback"/> and <see cref="API.Listeners.CoreAdsAdEventCallback"/>, on any thread.
/// </summary>
public interface ICoreAdsAdFacade
{
    bool IsReady(string id);

    void CreateAd(string id, AdFormat adFormat, string placementName);

    bool LoadAd(string id);

    bool Show(string id, IReadOnlyDictionary<string, string>? customParameters);

    bool ShowBanner(string id, BannerLayout layout);

    bool HideBanner(string id);

    void DestroyAd(string id);
}
