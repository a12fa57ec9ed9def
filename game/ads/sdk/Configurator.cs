using CoreAds.API;
using Kv.Ads.CoreAds;

namespace Kv.Ads;

/// <summary>Starts what brings the videos, once, and holds what it is told of the player.</summary>
public static class Configurator
{
    private static readonly PerGame<Settings> settings = new(static () => new());

    /// <summary>Who chooses among networks; empty when there is but one.</summary>
    public static string MediatorName => settings.Value.MediatorName;

    /// <param name="listener">Null for nobody.</param>
    public static void SetListener(IConfiguratorListener? listener) => settings.Value.Listener = listener;

    /// <param name="mediation">Chooses among networks.</param>
    /// <param name="appKey">By it the plugin knows the game.</param>
    /// <param name="policy">What the player has agreed to.</param>
    /// <param name="segmentName">A group that the player belongs to.</param>
    /// <param name="segments">More about it.</param>
    public static void SetupCoreAds(CoreAdsMediation mediation, string appKey, IDataProtection? policy, string? segmentName = null, IReadOnlyDictionary<string, string>? segments = null)
    {
        var now = settings.Value;
        if (now.IsInitialized)
        {
            Application.Log.Message($"CoreAds SDK has already been initialized - Mediation: {MediatorName}");
            return;
        }

        (now.IsInitialized, now.MediatorName) = (true, CoreAdsUtils.GetMediationName(mediation));
        CoreAdsSDK.StartCoreAds(mediation, appKey, policy, segmentName, segments, (isInitialized, error) =>
            RunaThreadDispatcher.Invoke(() => now.Listener?.OnCoreAdsInitialized(isInitialized, isInitialized ? null : error), true));
    }

    public static string GetUserId() => settings.Value.UserId;

    public static void SetUserId(string id)
    {
        settings.Value.UserId = id;
        CoreAdsSDK.SetUserId(id);
    }

    public static void SetLoggingEnabled(bool isEnabled) => CoreAdsSDK.SetLoggingDebug(isEnabled);

    public static void SetEventReportingEnabled(bool isEnabled) => EventReport.EventLogging = isEnabled;

    private sealed class Settings
    {
        public bool IsInitialized { get; set; }

        public string MediatorName { get; set; } = "";

        public string UserId { get; set; } = "";

        public IConfiguratorListener? Listener { get; set; }
    }
}

/// <summary>Is called on the main thread.</summary>
public interface IConfiguratorListener
{
    void OnCoreAdsInitialized(bool isInitialized, string? error);
}
