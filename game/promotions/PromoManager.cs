using System.Diagnostics.CodeAnalysis;

namespace Korvelin.PromoSystem;

/// <summary>The way to all offers. What they need of the game comes from its delegates.</summary>
public static class PromoManager
{
    private static readonly PerGame<PromoDelegates?> delegates = new(() => null);

    private static readonly PerGame<bool> isInitialized = new(() => false);

    /// <summary>Offers live.</summary>
    public static bool IsInitialized => isInitialized.Value;

    public static ActionDelegate ActionDelegate => Installed.Action;

    public static ProductInfoDelegate ProductInfoDelegate => Installed.ProductInfo;

    public static LocalizationDelegate LocalizationDelegate => Installed.Localization;

    public static DataAccessDelegate DataAccessDelegate => Installed.DataAccess;

    public static DeliveryDelegate DeliveryDelegate => Installed.Delivery;

    public static LayoutDelegate LayoutDelegate => Installed.Layout;

    public static AnalyticsDelegate AnalyticsDelegate => Installed.Analytics;

    public static TimerDelegate TimerDelegate => Installed.Timer;

    public static long CurrentTimestamp => PromoSystem.Instance.CurrentTimestamp;

    private static PromoDelegates Installed => delegates.Value ?? throw new InvalidOperationException("There are no offers yet: see LoadRKMPromoManager.");

    /// <summary>Begins with what was saved.</summary>
    public static void Initialize(PromoDelegates given)
    {
        (delegates.Value, isInitialized.Value) = (given, true);
        PromoSystem.Instance.LoadSystemState();
        UpdateCurrentTimestamp();
    }

    /// <summary>Lets offers go with the player's clock.</summary>
    public static void UpdateCurrentTimestamp() => PromoSystem.Instance.SetCurrentTimestamp(WallClock.Now);

    public static void LoadCampaign(IEnumerable<OfferConfig> offerConfigs) => PromoSystem.Instance.LoadStateWithConfiguration(offerConfigs);

    public static void ProcessFocusedOffersState() => PromoSystem.Instance.ProcessFocusedOffersState();

    /// <summary>Tells offers of an event. Until they are there, it waits for them.</summary>
    public static void Publish(string eventName)
    {
        if (!PromoEventDispatcher.AddEventToQueue(eventName))
        {
            PromoEventDispatcher.PublishPromoEvent(eventName);
        }
    }

    public static void PublishQueuedEvents() => PromoEventDispatcher.PublishQueuedEvents();

    /// <summary>The component gets its offers before this returns.</summary>
    public static void RegisterDisplayComponent(IPromotionComponent component) => PromoSystem.Instance.RegisterDisplayComponent(component);

    public static void UnregisterDisplayComponent(IPromotionComponent component) => PromoSystem.Instance.UnregisterDisplayComponent(component);

    /// <returns>False when nobody shows single offers in a place of this name.</returns>
    public static bool ShowOfferForDisplayType(string displayType, Offer offer) => PromoSystem.Instance.ShowOfferForDisplayType(displayType, offer);

    /// <summary>Keeps what a display wants to know after the next start.</summary>
    /// <param name="key">The display's name.</param>
    /// <param name="data">A record, a text or a number.</param>
    public static void SaveInPromoSystemDomain<T>(string key, T data) where T : notnull => PromoSystem.SaveInPromoSystemDomain(key, data);

    public static bool LoadFromPromoSystemDomain<T>(string key, [NotNullWhen(true)] out T? data) where T : notnull => PromoSystem.LoadFromPromoSystemDomain(key, out data);

    public static void SaveAllData() => PromoSystem.Instance.SaveAllData();

    /// <summary>Forgets all offers, and who shows them. What is saved stays.</summary>
    public static void Cleanup()
    {
        PromoSystem.Instance.Cleanup();
        isInitialized.Value = false;
    }

    public static void SaveAllDataAndCleanup()
    {
        SaveAllData();
        Cleanup();
    }
}

/// <summary>What offers need of the game.</summary>
public sealed record PromoDelegates(
    ActionDelegate Action,
    ProductInfoDelegate ProductInfo,
    LocalizationDelegate Localization,
    DataAccessDelegate DataAccess,
    DeliveryDelegate Delivery,
    LayoutDelegate Layout,
    AnalyticsDelegate Analytics,
    TimerDelegate Timer);
