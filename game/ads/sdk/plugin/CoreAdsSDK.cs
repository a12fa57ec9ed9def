/*
 * Holds the factory for the platform and passes start-up calls to the facade built from it. The
 * factory has to be set before the facade is first used, since the facade is built from whichever
 * factory is there then.
 */
using CoreAds.Common;
using Kv.Ads;
using Kv.Ads.CoreAds;

namespace CoreAds.API;

/// <summary>Reaches what brings the videos.</summary>
public static class CoreAdsSDK
{
    private static readonly PerGame<ICoreAdsInstanceFactory> factory = new(static () => new Platforms.Editor.CoreAdsInstanceFactory());
    private static readonly PerGame<ICoreAdsSdkFacade> facade = new(static () => factory.Value.BuildCoreAdsSdkFacade());

    /// <summary>Is chosen when the game starts. By itself there are no videos.</summary>
    public static ICoreAdsInstanceFactory InstanceFactory
    {
        get => factory.Value;
        set => factory.Value = value;
    }

    public static void SetUserId(string id) => facade.Value.SetUserId(id);

    public static void SetLoggingDebug(bool isEnabled) => facade.Value.SetLoggingDebug(isEnabled);

    /// <summary>
    /// The callback may come on any thread. With the default factory it never comes, so nobody
    /// should wait for it without an end.
    /// </summary>
    public static void StartCoreAds(CoreAdsMediation mediation, string appKey, IDataProtection? policy, string? segmentName, IReadOnlyDictionary<string, string>? segments, Action<bool, string> initCallback) =>
        facade.Value.StartMediation(mediation, appKey, policy, segmentName, segments, initCallback);
}
