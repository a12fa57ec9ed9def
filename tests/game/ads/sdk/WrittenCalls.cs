/*
 * Stands in for the ad plugin in the tests of the placements. One object is the factory and both
 * facades, so calls that come by different ways end up in one list, in the order they were made.
 * It raises no load or show events of its own: a test reads Calls and sends the answers for Id
 * itself.
 */
using CoreAds.Common;
using Kv.Ads;
using Kv.Ads.CoreAds;

namespace Tests.Game.Ads;

/// <summary>A plugin that only writes down what is asked of it. The test gives the answers.</summary>
internal sealed class WrittenCalls : ICoreAdsInstanceFactory, ICoreAdsSdkFacade, ICoreAdsAdFacade
{
    /// <summary>
    /// Kept from CreateAd so that LoadAd can name the format. Loading an id that was never created
    /// throws.
    /// </summary>
    private readonly Dictionary<string, AdFormat> formats = [];

    public List<string> Calls { get; } = [];

    /// <summary>By the id of the ad that was created last.</summary>
    public string Id { get; private set; } = "";

    public bool IsLoaded { get; set; }

    public ICoreAdsSdkFacade BuildCoreAdsSdkFacade() => this;

    public ICoreAdsAdFacade BuildCoreAdsAdFacade() => this;

    public void SetUserId(string id) => Calls.Add("user");

    public void SetLoggingDebug(bool isEnabled) => Calls.Add("logging");

    public void StartMediation(CoreAdsMediation mediation, string appKey, IDataProtection? dataProtection, string? segmentName, IReadOnlyDictionary<string, string>? segments, Action<bool, string> initCallback)
    {
        Calls.Add($"start {dataProtection}");
        // Answers within the call, so the start counts as successful at once.
        initCallback(true, "");
    }

    /// <summary>
    /// Only the ad created last can be ready; the id of one that has been replaced gives false.
    /// </summary>
    public bool IsReady(string id) => id == Id && IsLoaded;

    public void CreateAd(string id, AdFormat adFormat, string placementName)
    {
        (Id, formats[id]) = (id, adFormat);
        Calls.Add($"create {adFormat} {placementName}");
    }

    public bool LoadAd(string id) => Write($"load {formats[id]}");

    /// <summary>
    /// Takes no parameters or exactly one; with more or with an empty set Single throws.
    /// </summary>
    public bool Show(string id, IReadOnlyDictionary<string, string>? customParameters) => Write($"show {customParameters?.Values.Single()}");

    public bool ShowBanner(string id, BannerLayout layout) => Write($"show banner {layout.Position}");

    public bool HideBanner(string id) => Write("hide banner");

    public void DestroyAd(string id) => Write("destroy");

    private bool Write(string call)
    {
        Calls.Add(call);
        return true;
    }
}
