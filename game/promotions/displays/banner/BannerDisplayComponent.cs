/*
 * Picks the first offer that passes the checks, shows its banner, lends the banner's graphics to a
 * button and passes a click on to the banner's own action. GetNextOffer makes the choice and
 * requests the display, which AddDisplayToScene receives. A new choice can follow when offers come
 * or end, a display fails or the shop closes.
 */
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>Praises one offer that the player hasn't seen in the shop yet.</summary>
public sealed class BannerDisplayComponent : PromotionComponent
{
    /// <summary>Says from which level on.</summary>
    public required LevelUnlockablesEntityObserver unlockablesEntityObserver;

    /// <summary>Its tint covers the banner.</summary>
    public required KVTintTransitionButton button;

    /// <summary>The places in which the shop shows offers.</summary>
    public DisplayType[] shopPromotionComponentDisplayTypes = [];

    /// <summary>
    /// Remembers what AddDisplayToScene lent to the button, so that CloseDisplay takes out just
    /// these.
    /// </summary>
    private Graphic[] bannerGraphics = [];

    /// <summary>
    /// One shop display that has been shown is enough to rule an offer out; with no types listed
    /// only the base check counts.
    /// </summary>
    public override bool OfferMeetsRequirementsToShow(Offer offer) =>
        base.OfferMeetsRequirementsToShow(offer) && !Array.Exists(shopPromotionComponentDisplayTypes, type => offer.GetDisplay(type) is { Shown: true });

    public override void OnRegister(IList<Offer> offers)
    {
        base.OnRegister(offers);
        GetNextOffer();
    }

    public override void OnOfferIsReady(Offer offer, IList<Offer> offers)
    {
        base.OnOfferIsReady(offer, offers);
        if (CurrentOffer is null)
        {
            GetNextOffer();
        }
    }

    public override void OnOfferDeactivated(Offer offer)
    {
        // Taken out first, so that GetNextOffer can't choose the ended offer again.
        OffersOfType.Remove(offer);
        if (offer == CurrentOffer)
        {
            CloseDisplay();
            GetNextOffer();
        }
    }

    public override bool ShowOffer(Offer offer) => false;

    public override void CloseDisplay()
    {
        if (IsShowingDisplay)
        {
            SendGotDismissedEvents();
            // Must come before Destroy, or the button would keep graphics that are gone.
            button.Graphics.RemoveAll(bannerGraphics.Contains);
            CurrentDisplayObject!.Destroy();
        }

        (CurrentDisplayObject, CurrentOffer) = (null, null);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        button.Clicked += OpenOffer;
        StateMachine.SubscribeToStateExit(StateIdentifier.ShopPopupState, OnShopClosed);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        button.Clicked -= OpenOffer;
        StateMachine.UnsubscribeToStateExit(StateIdentifier.ShopPopupState, OnShopClosed);
        CloseDisplay();
    }

    /// <summary>Showing it counts for nothing: the player is to see the offer itself.</summary>
    protected override void AddDisplayToScene(SceneNode display)
    {
        CurrentDisplayObject = display;
        display.IsActive = true;
        // Inactive graphics are taken too, so that parts switched on later belong to the button as
        // well.
        bannerGraphics = [.. display.GetComponentsInChildren<Graphic>(includeInactive: true)];
        button.Graphics.AddRange(bannerGraphics);
    }

    protected override void OnDisplayFailed() => GetNextOffer();

    private void GetNextOffer()
    {
        // Before the level is reached this is null even when offers wait; the request is made all
        // the same.
        CurrentOffer = unlockablesEntityObserver.Entity.HasBeenReached() ? OffersOfType.FirstOrDefault(OfferMeetsRequirementsToShow) : null;
        RequestSceneNodeFromPromotionDisplay();
    }

    private void OpenOffer() => CurrentDisplayObject?.GetComponentInChildren<ActionComponent>(includeInactive: true)?.ExecuteAction();

    /// <summary>He may have seen there what it praises.</summary>
    private void OnShopClosed(StateIdentifier state)
    {
        if (CurrentOffer is null || !OfferMeetsRequirementsToShow(CurrentOffer))
        {
            CloseDisplay();
            GetNextOffer();
        }
    }
}
