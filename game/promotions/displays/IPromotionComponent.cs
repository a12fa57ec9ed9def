namespace Korvelin.PromoSystem;

/// <summary>Something that shows offers. It gets them once it has registered with the <see cref="PromoManager"/>.</summary>
public interface IPromotionComponent
{
    PromoAnalytics.DisplayGenerationType DisplayGenerationType { get; }

    DisplayType[] DisplayTypes { get; }

    bool ShowsAutoDisplays { get; }

    /// <summary>The most offers that it takes; below 0, any number.</summary>
    int NumberOfDisplays { get; }

    bool IsShowingDisplay { get; }

    bool isActiveAndEnabled { get; }

    bool ShouldSendAnalyticsEvents { get; }

    /// <param name="offer">Is new.</param>
    /// <param name="offers">All that the component may show now.</param>
    void OnOfferIsReady(Offer offer, IList<Offer> offers);

    void OnOfferDeactivated(Offer offer);

    void OnRegister(IList<Offer> offers);

    bool OfferMeetsRequirementsToShow(Offer offer);

    /// <returns>False when the component doesn't show single offers.</returns>
    bool ShowOffer(Offer offer);

    DisplayType GetMainDisplayType(bool isAnalyticsDisplayType);

    void CloseDisplay();
}
