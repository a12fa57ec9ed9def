using Korvelin.PromoSystem;
using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>Tries all deals, two months ahead: who wins or lacks coins sees which of them come and go.</summary>
public sealed class OffersScene : TestScene
{
    protected override void Build()
    {
        LoadGame();
        Do("add two deals, of which one begins with the other", () => PromoManager.LoadCampaign(
        [
            Create("first_of_two", "ON_LEVEL_WON_EVENT", "TREAT"),
            Create("second_of_two", "TREAT"),
        ]));
        Do("show the deals, those two first", () => Add(DebugNodeView.Create(
            new(PromoSystem.Instance.Offers.Where(offer => offer.Config.CampaignId == "deals").OrderByDescending(offer => offer.Config.OfferName.EndsWith("of_two", StringComparison.Ordinal))),
            Win)));
        Do("win eight levels", () =>
        {
            for (var level = 0; level < 8; level++)
            {
                Win();
            }
        });
        Check("a starter pack is there", () => PromoSystem.Instance.GetOffer("starter_1")!.OfferState == OfferState.Active);
        Check("one deal has begun with the other", () => PromoSystem.Instance.GetOffer("second_of_two")!.OfferState == OfferState.Active);
        Do("let a month pass", () => Stage.GetComponentInChildren<Slider>()!.Value = 0.5f);
        Until("it has gone", () => PromoSystem.Instance.GetOffer("starter_1")!.OfferState != OfferState.Active);
    }

    private static OfferConfig Create(string name, string begins, params string[] publishes) => new()
    {
        name = name,
        CampaignId = "deals",
        ShouldSkipSaveState = true,
        StartTriggerConfig = new TriggerOnEventConfig { ActivationEventInfo = MultiTriggerEventInfo.Create(true, begins), OnActivateEvents = publishes },
    };

    private static void Win()
    {
        var profile = PlayerDataService.Instance.PlayerData.Profile;
        profile.SetMaximumUnlockedLevel(profile.MaximumUnlockedLevelIndex + 1);
        GameplayService.Instance.DispatchOnMatchStandsEvent(MatchState.Won);
    }
}
