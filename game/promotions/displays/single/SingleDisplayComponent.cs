/*
 * Takes offers from the front of the list and shows one at a time. Refresh plans Cycle, which
 * waits out a pause, checks CanShow and requests the display; AddDisplayToScene puts it up.
 * CloseDisplay removes the offer from the list, starts a pause if the component shows offers by
 * itself, and asks for the components to be refreshed.
 */
using System.Collections;

namespace Korvelin.PromoSystem;

/// <summary>Shows one offer in a place of its own: one that comes by itself, with a pause after each, or one that the player asks for.</summary>
public sealed class SingleDisplayComponent : CoveringComponent
{
    private bool isAsked;

    /// <summary>
    /// A request by the player passes over the pause and showsAutoDisplays, but not the base check
    /// or the layout delegate.
    /// </summary>
    public override bool CanShow => base.CanShow && PromoManager.LayoutDelegate.CanShowPromotionDisplayForComponent(this)
        && (isAsked || (showsAutoDisplays && (OffersOfType[0].Config.OfferType == OfferType.Triggered || SecondsOfPauseLeft == 0)));

    public override bool OfferMeetsRequirementsToShow(Offer offer) => offer.IsAutoDisplay(displayTypes[0], offer == CurrentOffer);

    public override bool ShowOffer(Offer offer)
    {
        // Must come before isAsked is set, since closing a shown offer resets it to false.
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
            BeginPause();
        }

        // Comes last, when the offer is cleared and any pause has begun, so that a refresh finds
        // the place free.
        PromoManager.LayoutDelegate.RefreshPromotionComponents();
    }

    /// <summary>Shows the next one, now or when the pause is over.</summary>
    public override void Refresh() => Plan(CurrentOffer is null && IsActiveAndEnabled ? Cycle() : null);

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
        if (!CanShow && OffersOfType.Count > 0 && SecondsOfPauseLeft is > 0 and var seconds)
        {
            yield return new WaitForRealSeconds(seconds);
        }

        // Checked again after the wait, as offers and conditions may have changed meanwhile.
        if (CanShow)
        {
            CurrentOfferIndex = 0;
            RequestSceneNodeFromPromotionDisplay();
        }
    }
}
