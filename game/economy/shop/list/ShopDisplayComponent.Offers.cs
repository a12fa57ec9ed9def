/*
 * Holds the offers that the promotion engine hands over, and keeps track of what the player has
 * seen and pressed. OnRegister supplies the list from which the shop is built. Views report
 * through NoteImpression and NotePress, and CloseDisplay uses the last press to tell that offer of
 * its dismissal.
 */
namespace Korvelin.Shop;

/// <summary>What the promotion engine asks of the shop, and tells it.</summary>
public partial class ShopDisplayComponent
{
    private IList<Offer> registeredOffers = [];

    DisplayType[] IPromotionComponent.DisplayTypes => displayTypes;

    PromoAnalytics.DisplayGenerationType IPromotionComponent.DisplayGenerationType => PromoAnalytics.DisplayGenerationType.Manual;

    bool IPromotionComponent.ShowsAutoDisplays => false;

    int IPromotionComponent.NumberOfDisplays => numberOfDisplays;

    bool IPromotionComponent.IsShowingDisplay => true;

    bool IPromotionComponent.isActiveAndEnabled => IsActiveAndEnabled;

    public bool ShouldSendAnalyticsEvents => sendAnalyticsEvents == TernaryBoolean.Yes;

    /// <summary>A new offer is seen when the shop opens the next time.</summary>
    void IPromotionComponent.OnOfferIsReady(Offer offer, IList<Offer> offers)
    {
    }

    /// <summary>
    /// Keeps the given list itself, not a copy: ended offers are taken out of that same list.
    /// </summary>
    public void OnRegister(IList<Offer> offers) => registeredOffers = offers;

    bool IPromotionComponent.OfferMeetsRequirementsToShow(Offer offer) => true;

    bool IPromotionComponent.ShowOffer(Offer offer) => false;

    /// <summary>
    /// For analytics the fixed type, otherwise the section of the last press, and InvalidValue as
    /// long as nothing was pressed.
    /// </summary>
    public DisplayType GetMainDisplayType(bool isAnalyticsDisplayType) => isAnalyticsDisplayType ? analyticsDisplayType : DisplayTypeOfPressedOffer ?? new(DisplayType.InvalidValue);

    public void CloseDisplay()
    {
        if (CurrentOffer is { } offer)
        {
            // The section can't be null here, as NotePress sets it together with the offer.
            offer.SendGotDismissedEvents(DisplayTypeOfPressedOffer!.GetName());
        }
    }

    internal void NotePress(Offer offer, DisplayType displayType) => (CurrentOffer, DisplayTypeOfPressedOffer) = (offer, displayType);

    /// <summary>The player sees the offer.</summary>
    internal void NoteImpression(Offer offer, DisplayType displayType)
    {
        // Also leaves when the offer has no display in this section. Views call this at every
        // update, so Shown keeps one already seen from being reported again.
        if (offer.GetDisplay(displayType) is not { Shown: false })
        {
            return;
        }

        offer.NoteShown(displayType);
        if (ShouldSendAnalyticsEvents)
        {
            PromoAnalytics.SendImpressionEvent(offer.Config, analyticsDisplayType.GetName(), PromoAnalytics.DisplayGenerationType.Manual);
        }
    }

    /// <summary>
    /// The display's own Yes or No wins; only Default falls back on the component's setting.
    /// </summary>
    private bool ShouldKeepInFocusIfDeactivatedWhileOnFocus(PromotionDisplay display) => display.KeepInFocusIfDeactivatedWhileOnFocus switch
    {
        TernaryBoolean.Default => keepInFocusIfDeactivatedWhileOnFocus == TernaryBoolean.Yes,
        var own => own == TernaryBoolean.Yes,
    };
}
