using System.Collections;

namespace Korvelin.PromoSystem;

/// <summary>Shows one offer in a place of its own: one that comes by itself, with a pause after each, or one that the player asks for.</summary>
public sealed class SingleDisplayComponent : PromotionComponent
{
    private readonly AutoCooldown cooldown;
    private RunningRoutine? showDisplayResumable;
    private bool isAsked;

    public SingleDisplayComponent() => cooldown = new(this);

    public override bool CanShow => base.CanShow && PromoManager.LayoutDelegate.CanShowPromotionDisplayForComponent(this)
        && (isAsked || (showsAutoDisplays && (OffersOfType[0].Config.OfferType == OfferType.Triggered || cooldown.SecondsLeft == 0)));

    public override bool OfferMeetsRequirementsToShow(Offer offer) => offer.IsAutoDisplay(displayTypes[0], offer == CurrentOffer);

    public override void OnRegister(IList<Offer> offers)
    {
        base.OnRegister(offers);
        Refresh();
    }

    public override void OnOfferIsReady(Offer offer, IList<Offer> offers)
    {
        base.OnOfferIsReady(offer, offers);
        Refresh();
    }

    public override void OnOfferDeactivated(Offer offer)
    {
        if (offer == CurrentOffer)
        {
            CloseDisplay();
        }

        OffersOfType.Remove(offer);
    }

    public override bool ShowOffer(Offer offer)
    {
        CloseDisplay();
        OffersOfType.Remove(offer);
        OffersOfType.Insert(0, offer);
        isAsked = true;
        Refresh();
        return true;
    }

    public override void CloseDisplay()
    {
        if (CurrentOffer is not { } offer)
        {
            return;
        }

        OffersOfType.Remove(offer);
        offer.ActivatePopUpTriggerAndDeactivateDismissTrigger();
        SendGotDismissedEvents();
        CurrentDisplayObject?.Destroy();
        (CurrentOffer, CurrentDisplayObject, isAsked) = (null, null, false);
        if (showsAutoDisplays)
        {
            cooldown.Begin();
        }

        PromoManager.LayoutDelegate.RefreshPromotionComponents();
    }

    /// <summary>Shows the next one, now or when the pause is over.</summary>
    public override void Refresh()
    {
        StopRoutine(showDisplayResumable);
        if (CurrentOffer is null && IsActiveAndEnabled)
        {
            showDisplayResumable = StartRoutine(Cycle());
        }
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        CloseDisplay();
    }

    protected override void AddDisplayToScene(SceneNode display)
    {
        display.IsActive = true;
        AddExitButton(display);
        DisplayGenerationType = isAsked ? PromoAnalytics.DisplayGenerationType.Manual : PromoAnalytics.DisplayGenerationType.Auto;
        CurrentOffer!.EnableDismissTrigger();
        SetOfferDisplayed(display);
    }

    private IEnumerator Cycle()
    {
        if (!CanShow && OffersOfType.Count > 0 && cooldown.SecondsLeft is > 0 and var seconds)
        {
            yield return new WaitForRealSeconds(seconds);
        }

        if (CanShow)
        {
            CurrentOfferIndex = 0;
            RequestSceneNodeFromPromotionDisplay();
        }
    }
}
