using System.Collections;

namespace Korvelin.PromoSystem;

/// <summary>Shows its offers in turn, each for so many seconds. It begins with the one that the player saw last.</summary>
public sealed class AutoRotatingDisplaysComponent : PromotionComponent
{
    private RunningRoutine? cycle;

    /// <summary>The place of the next one, when it isn't the one behind the current one.</summary>
    private int? next;

    private DefaultAutoRotatingDisplaysManager Manager => GetComponent<DefaultAutoRotatingDisplaysManager>()!;

    public override void OnRegister(IList<Offer> offers)
    {
        base.OnRegister(offers);
        if (PromoManager.LoadFromPromoSystemDomain<string>(promotionComponentName, out var last))
        {
            next = Math.Max(0, offers.ToList().FindIndex(offer => offer.Config.OfferId == last));
        }

        Advance(0);
    }

    public override void OnOfferIsReady(Offer offer, IList<Offer> offers)
    {
        base.OnOfferIsReady(offer, offers);
        if (CurrentOffer is null || offers.Count == 2)
        {
            Advance(CurrentOffer is null ? 0 : autoCooldownSeconds);
        }
    }

    public override void OnOfferDeactivated(Offer offer)
    {
        var place = OffersOfType.IndexOf(offer);
        OffersOfType.Remove(offer);
        if (offer == CurrentOffer)
        {
            next = place;
            Advance(0);
        }
    }

    public override bool ShowOffer(Offer offer) => false;

    /// <summary>Takes the display away at once.</summary>
    public override void CloseDisplay()
    {
        if (IsShowingDisplay)
        {
            SendGotDismissedEvents();
            CurrentDisplayObject!.Destroy();
            CurrentDisplayObject = null;
        }
    }

    /// <summary>Only now the last one is saved: a turning display would write to the disk all the time.</summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        if (CurrentOffer is not null)
        {
            PromoManager.SaveInPromoSystemDomain(promotionComponentName, CurrentOffer.Config.OfferId);
        }

        CloseDisplay();
        CurrentOffer = null;
    }

    protected override void AddDisplayToScene(SceneNode display)
    {
        Manager.ShowDisplay(display);
        SetOfferDisplayed(display);
        if (OffersOfType.Count > 1)
        {
            Advance(autoCooldownSeconds);
        }
    }

    protected override void OnDisplayFailed() => Advance(0);

    private void Advance(float seconds)
    {
        StopRoutine(cycle);
        cycle = StartRoutine(Cycle(seconds));
    }

    private IEnumerator Cycle(float seconds)
    {
        if (seconds > 0)
        {
            yield return new WaitForRealSeconds(seconds);
            if (OffersOfType.Count == 1 && IsShowingDisplay)
            {
                // The others have ended meanwhile.
                yield break;
            }
        }

        if (CurrentDisplayObject is { } shown)
        {
            yield return Manager.RemoveDisplay(shown);
            CloseDisplay();
        }

        CurrentOfferIndex = next ?? CurrentOfferIndex + 1;
        next = null;
        RequestSceneNodeFromPromotionDisplay();
    }
}
