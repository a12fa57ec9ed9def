using System.Collections;

namespace Korvelin.PromoSystem;

/// <summary>
/// Shows offers above other things, which only one display does at a time. It may open by itself, with a pause after each offer; that
/// goes on after a restart of the game.
/// </summary>
public abstract class CoveringComponent : PromotionComponent
{
    private RunningRoutine? plan;

    protected long SecondsOfPauseLeft =>
        PromoManager.LoadFromPromoSystemDomain<long>(promotionComponentName, out var closed) ? Math.Max(0, closed + autoCooldownSeconds - PromoManager.CurrentTimestamp) : 0;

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

    protected override void OnDisable()
    {
        base.OnDisable();
        CloseDisplay();
    }

    protected void BeginPause() => PromoManager.SaveInPromoSystemDomain(promotionComponentName, PromoManager.CurrentTimestamp);

    /// <summary>What it does next by itself, instead of what it had in mind.</summary>
    /// <param name="next">Null: nothing.</param>
    protected void Plan(IEnumerator? next)
    {
        StopRoutine(plan);
        plan = next is null ? null : StartRoutine(next);
    }
}
