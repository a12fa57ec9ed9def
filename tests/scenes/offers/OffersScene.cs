using Korvelin.PromoSystem;
using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>Tries all deals, two months ahead: who wins or lacks coins sees which of them come and go.</summary>
public sealed class OffersScene : TestScene
{
    protected override void Build()
    {
        LoadGame();
        Do("show the deals", () => Add(DebugNodeView.Create(new(PromoSystem.Instance.Offers.Where(offer => offer.Config.CampaignId == "deals")), Win)));
        Do("win eight levels", () =>
        {
            for (var level = 0; level < 8; level++)
            {
                Win();
            }
        });
        Check("a starter pack is there", () => PromoSystem.Instance.GetOffer("starter_1")!.OfferState == OfferState.Active);
        Do("let a month pass", () => Stage.GetComponentInChildren<Slider>()!.Value = 0.5f);
        Until("it has gone", () => PromoSystem.Instance.GetOffer("starter_1")!.OfferState != OfferState.Active);
    }

    private static void Win()
    {
        var profile = PlayerDataService.Instance.PlayerData.Profile;
        profile.SetMaximumUnlockedLevel(profile.MaximumUnlockedLevelIndex + 1);
        GameplayService.Instance.DispatchOnMatchStandsEvent(MatchState.Won);
    }
}
