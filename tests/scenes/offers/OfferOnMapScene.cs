using Korvelin.PromoSystem;
using Korvelin.Rackmoor;
using Korvelin.Rackmoor.Promos;

namespace Rackmoor.Scenes;

/// <summary>After a win a starter pack opens before the next card. Closed, it waits at the map's edge and in the shop.</summary>
public sealed class OfferOnMapScene : TestScene
{
    private const int Won = 7;

    private static StateIdentifier Popups => StateIdentifier.MainMenuPromoPopupState;

    protected override void Build()
    {
        LoadGame();
        Do("win level 8", () =>
        {
            var profile = PlayerDataService.Instance.PlayerData.Profile;
            profile.SetMaximumUnlockedLevel(Won);
            profile.SetCurrentLevelNumber(Won);
            MatchOutcome.Clear(Won);
            MatchOutcome.RecordWin(Won, 3);
            PromoManager.Publish("ON_LEVEL_WON_EVENT");
            foreach (var node in SagaMapScene.Compose())
            {
                node.Enter();
            }
        });
        Until("a starter pack opens", () => Popup.IsOpen(Popups));
        Check("the next card waits", () => !StateIdentifier.InfoPopupState.IsOpen());
        Do("close it", () => Player.Tap(KeyCode.Escape));
        Until("the next card is there", () => Popup.IsOpen(StateIdentifier.InfoPopupState));
        Do("close it, too", () => Player.Tap(KeyCode.Escape));
        Until("the badge stands at the edge", () => Application.Scenes.FindAll<AutoRotatingDisplaysComponent>().Single().IsShowingDisplay && !StateIdentifier.InfoPopupState.IsOpen());
        Check("so does the ribbon", () => Application.Scenes.FindAll<BannerDisplayComponent>().Single().IsShowingDisplay);
        Do("click the badge", () => Player.Click(Application.Scenes.FindAll<AutoRotatingDisplaysComponent>().Single().Node));
        Until("the pack opens again", () => Popup.IsOpen(Popups));
    }
}
