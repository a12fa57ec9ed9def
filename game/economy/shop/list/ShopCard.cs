/*
 * Puts an offer on a card's node and fades the content in where the node has a CanvasGroup. Show
 * hands the offer's display sets to the PromoSetComponent and the offer to its dependents, then
 * starts the fade, which waits until the set is ready. A card may be shown again with another
 * offer, so the fade still running is dropped first.
 */
using System.Collections;

namespace Korvelin.Shop;

/// <summary>A card on the screen. It shows one offer after the other.</summary>
internal sealed class ShopCard
{
    /// <summary>In a second from nothing to fully shown, so many times.</summary>
    private const float FadeSpeed = 5;

    private readonly PromoSetComponent? promoSetComponent;
    private readonly List<IOfferDependent> offerDependents;
    private readonly CanvasGroup? canvasGroup;
    private Routine? fadeIn;

    public ShopCard(SceneNode node)
    {
        Node = node;
        promoSetComponent = node.GetComponentInChildren<PromoSetComponent>(includeInactive: true);
        offerDependents = node.GetComponentsInChildren<IOfferDependent>(includeInactive: true);
        canvasGroup = node.GetComponentInChildren<CanvasGroup>(includeInactive: true);
    }

    public SceneNode Node { get; }

    public IEnumerable<ActionComponent> Actions => offerDependents.OfType<ActionComponent>();

    public void Show(Offer offer, DisplayType displayType)
    {
        promoSetComponent?.ProcessPromoSet(offer.GetDisplaySetsInformation(displayType)).ReportErrors(promoSetComponent);
        offerDependents.ForEach(dependent => dependent.SetOffer(offer));
        FadeIn();
    }

    private void FadeIn()
    {
        // Without this the former offer's fade would go on and write Alpha beside the new one.
        ResumableSurrogate.StopAndClear(ref fadeIn);
        if (canvasGroup is null)
        {
            return;
        }

        // There is nothing to wait for. Alpha is set all the same, as a fade that was just stopped
        // may have left it below 1.
        if (promoSetComponent is null or { SetIsReady: true })
        {
            canvasGroup.Alpha = 1;
            return;
        }

        fadeIn = ResumableSurrogate.StartResumable(FadeInWhenReady(canvasGroup, promoSetComponent), canvasGroup);
    }

    private static IEnumerator FadeInWhenReady(CanvasGroup group, PromoSetComponent content)
    {
        group.Alpha = 0;
        while (!content.SetIsReady)
        {
            yield return null;
        }

        yield return new WaitForEndOfFrame();
        while (group.Alpha < 1)
        {
            // At 0.02 seconds a frame Alpha grows by 0.1, so the card is there after about ten
            // frames.
            group.Alpha = Math.Min(1, group.Alpha + FadeSpeed * Application.Time.DeltaTime);
            yield return null;
        }
    }
}
