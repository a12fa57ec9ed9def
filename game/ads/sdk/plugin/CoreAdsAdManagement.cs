/*
 * Passes requests for ads to the platform's facade and keeps the listener for each ad id. A
 * placement makes a key, registers its listener and only then creates the ad, so that an event
 * finds its listener from the start. The callbacks come back by the same key through Find.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using CoreAds.API.Listeners;
using CoreAds.Common;
using Kv.Ads;
using Kv.Ads.CoreAds;

namespace CoreAds.API;

/// <summary>Reaches the ads.</summary>
public static class CoreAdsAdManagement
{
    /// <summary>
    /// Built from the factory in CoreAdsSDK, which must therefore be chosen before the first ad is
    /// made.
    /// </summary>
    private static readonly PerGame<ICoreAdsAdFacade> facade = new(static () => CoreAdsSDK.InstanceFactory.BuildCoreAdsAdFacade());

    public static void CreateAd(string id, AdFormat adFormat, string placementName) => facade.Value.CreateAd(id, adFormat, placementName);

    public static bool LoadAd(string id) => facade.Value.LoadAd(id);

    public static bool ShowAd(string id, IReadOnlyDictionary<string, string>? customParameters) => facade.Value.Show(id, customParameters);

    public static bool ShowBanner(string id, BannerLayout layout) => facade.Value.ShowBanner(id, layout);

    public static bool HideBanner(string id) => facade.Value.HideBanner(id);

    public static void DestroyAd(string id) => facade.Value.DestroyAd(id);

    public static bool IsReady(string id) => facade.Value.IsReady(id);
}

/// <summary>Knows who listens to each ad.</summary>
public static class CoreAdsAdManagementAux
{
    private static readonly PerGame<ConcurrentDictionary<string, CoreAdsEventListener>> listeners = new(static () => []);
    private static readonly PerGame<long> created = new(static () => 0);

    /// <summary>
    /// Joins the running number, the format's number and a timestamp without separators: number 2,
    /// rewarded videos (4) and timestamp 987 give "24987".
    /// </summary>
    public static string CreateUniqueKey(AdFormat adFormat) => $"{created.Value++}{(int)adFormat}{Stopwatch.GetTimestamp()}";

    public static void Register(string id, CoreAdsEventListener listener) => listeners.Value[id] = listener;

    /// <summary>
    /// An unknown id is ignored.
    /// </summary>
    public static void Unregister(string id) => listeners.Value.TryRemove(id, out _);

    /// <summary>Null when nobody wants to know of it any more.</summary>
    internal static CoreAdsEventListener? Find(string id) => listeners.Value.GetValueOrDefault(id);
}
