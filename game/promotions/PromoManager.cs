namespace Korvelin.PromoSystem;

/// <summary>The way to all offers. What they need of the game comes from its delegates.</summary>
public static class PromoManager
{
    private static readonly PerGame<Delegates?> delegates = new(() => null);

    public static ActionDelegate ActionDelegate => Installed.Action;

    public static ProductInfoDelegate ProductInfoDelegate => Installed.ProductInfo;

    public static LocalizationDelegate LocalizationDelegate => Installed.Localization;

    public static DeliveryDelegate DeliveryDelegate => Installed.Delivery;

    public static LayoutDelegate LayoutDelegate => Installed.Layout;

    private static Delegates Installed => delegates.Value ?? throw new InvalidOperationException("There are no offers yet: see LoadRKMPromoManager.");

    public static void Initialize(ActionDelegate action, ProductInfoDelegate productInfo, LocalizationDelegate localization, DeliveryDelegate delivery, LayoutDelegate layout) =>
        delegates.Value = new(action, productInfo, localization, delivery, layout);

    public static void LoadCampaign(IEnumerable<OfferConfig> offerConfigs) => PromoSystem.Instance.LoadStateWithConfiguration(offerConfigs);

    /// <summary>The component gets its offers before this returns.</summary>
    public static void RegisterDisplayComponent(IPromotionComponent component) => PromoSystem.Instance.RegisterDisplayComponent(component);

    public static void UnregisterDisplayComponent(IPromotionComponent component) => PromoSystem.Instance.UnregisterDisplayComponent(component);

    /// <returns>False when nobody shows single offers in a place of this name.</returns>
    public static bool ShowOfferForDisplayType(string displayType, Offer offer) => PromoSystem.Instance.ShowOfferForDisplayType(displayType, offer);

    /// <summary>Forgets all offers, and who shows them.</summary>
    public static void Cleanup() => PromoSystem.Instance.Cleanup();

    private sealed record Delegates(ActionDelegate Action, ProductInfoDelegate ProductInfo, LocalizationDelegate Localization, DeliveryDelegate Delivery, LayoutDelegate Layout);
}
