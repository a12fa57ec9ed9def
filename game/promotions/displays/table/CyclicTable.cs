/*
 * Keeps a table of offers open and swaps their displays in place. Refresh plans OpenByItself while
 * the table is closed; paging, timed turns, requests and opening all go through Turn, which sets
 * index, direction and reason and requests the display. AddDisplayToScene then has the manager
 * slide it in and plans the next timed turn. CloseDisplay stops the plan and starts the pause, but
 * leaves the offers in the list.
 */
using System.Collections;

namespace Korvelin.PromoSystem;

/// <summary>
/// Lets the player turn from one offer to the next and back. It opens by itself for offers that do, with a pause after each, and
/// turns by itself while it is open.
/// </summary>
public sealed class CyclicTable : CoveringComponent
{
    /// <summary>While it is open, the next one comes after so many seconds; 0: only when the player asks for it.</summary>
    public int secondsForOfferCycling;

    /// <summary>
    /// FromLeft starts the new display one width to the left and sends the old one out to the
    /// right.
    /// </summary>
    public DisplayDirection previousDisplayDirection = DisplayDirection.FromLeft;
    public DisplayDirection nextDisplayDirection = DisplayDirection.FromRight;

    private DisplayDirection currentDirection = DisplayDirection.FromRight;

    private DefaultCyclicTableManager Manager => GetComponent<DefaultCyclicTableManager>()!;

    public override void OnOfferDeactivated(Offer offer)
    {
        base.OnOfferDeactivated(offer);
        Refresh();
    }

    public override bool ShowOffer(Offer offer)
    {
        var isListed = OffersOfType.Contains(offer);
        if (isListed)
        {
            Turn(OffersOfType.IndexOf(offer), nextDisplayDirection, PromoAnalytics.DisplayGenerationType.Manual);
        }

        return isListed;
    }

    public void ShowNextOffer() => Page(1, nextDisplayDirection);

    public void ShowPreviousOffer() => Page(-1, previousDisplayDirection);

    public override void CloseDisplay()
    {
        if (CurrentOffer is null)
        {
            return;
        }

        // Stops a waiting turn, which would otherwise open the table again after it closed.
        Plan(null);
        SendGotDismissedEvents();
        Manager.RemoveTable();
        (CurrentOffer, CurrentDisplayObject) = (null, null);
        BeginPause();
        PromoManager.LayoutDelegate.RefreshPromotionComponents();
    }

    /// <summary>Opens for the first offer that does so by itself, now or when the pause is over.</summary>
    public override void Refresh()
    {
        // An open table only gets new dots; its running turn timer is left alone.
        if (CurrentOffer is not null)
        {
            Manager.UpdateDots(OffersOfType.Count, CurrentOfferIndex);
            return;
        }

        Plan(showsAutoDisplays && IsActiveAndEnabled ? OpenByItself() : null);
    }

    protected override void AddDisplayToScene(SceneNode display)
    {
        AddExitButton(display);
        Manager.SwitchDisplay(display, CurrentDisplayObject, currentDirection);
        SetOfferDisplayed(display);
        Manager.UpdateDots(OffersOfType.Count, CurrentOfferIndex);
        // Each display plans only the turn after it: with 5 seconds and three offers the next is
        // requested 5 seconds after this one arrives; with one offer none is planned.
        Plan(secondsForOfferCycling > 0 && OffersOfType.Count > 1 ? TurnByItself() : null);
    }

    private Offer? FindAuto() => OffersOfType.FirstOrDefault(offer => offer.IsAutoDisplay(displayTypes[0], isOfferBeingShown: false));

    private IEnumerator OpenByItself()
    {
        // A triggered offer skips the pause; when the first automatic one is of another type, what
        // is left of it is waited out.
        if (FindAuto() is { Config.OfferType: not OfferType.Triggered } && SecondsOfPauseLeft is > 0 and var seconds)
        {
            yield return new WaitForRealSeconds(seconds);
        }

        // Searched anew, because the offer found before the wait may have ended.
        if (FindAuto() is { } offer && PromoManager.LayoutDelegate.CanShowPromotionDisplayForComponent(this))
        {
            Turn(OffersOfType.IndexOf(offer), nextDisplayDirection, PromoAnalytics.DisplayGenerationType.Auto);
        }
    }

    private IEnumerator TurnByItself()
    {
        yield return new WaitForRealSeconds(secondsForOfferCycling);
        Turn(CurrentOfferIndex + 1, nextDisplayDirection, PromoAnalytics.DisplayGenerationType.Cycle);
    }

    private void Page(int by, DisplayDirection direction)
    {
        Turn(CurrentOfferIndex + by, direction, PromoAnalytics.DisplayGenerationType.Cycle);
        // Only paging is reported as a click: TurnByItself calls Turn directly.
        if (CurrentOffer is not null && ShouldSendAnalyticsEvents)
        {
            PromoAnalytics.SendClickEvent(PromoAnalytics.InteractionType.Cycle, CurrentOffer.Config, displayTypes[0].GetName(), DisplayGenerationType);
        }
    }

    private void Turn(int index, DisplayDirection direction, PromoAnalytics.DisplayGenerationType reason)
    {
        if (CurrentOffer is not null)
        {
            // Must be sent before the index moves on, so that it concerns the offer being left.
            SendGotDismissedEvents();
        }

        (CurrentOfferIndex, currentDirection, DisplayGenerationType) = (index, direction, reason);
        RequestSceneNodeFromPromotionDisplay();
    }
}
