/*
 * Follows a won level on the map up to the box behind it and the card of the next level. Build
 * stores the win before the map's nodes enter, then waits for each stage of the box before it
 * taps: the first tap opens it, the second takes the cards.
 */
using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>Half of London is done: the pin lands under a box, the player opens it, and the next level's card comes.</summary>
public sealed class BoxOnMapScene : TestScene
{
    private const int Won = 3;

    private static SagaMap? Map => SagaMapService.Instance.SagaMapInstance;

    private static OpenBoxAnimation? Box => Popup.GetInstance<OpenBoxAnimation>(StateIdentifier.OpenBoxState);

    protected override void Build()
    {
        LoadGame();
        Do("win the level before it", () =>
        {
            var profile = PlayerDataService.Instance.PlayerData.Profile;
            profile.SetMaximumUnlockedLevel(Won);
            profile.SetCurrentLevelNumber(Won);
            // Clearing comes first, since it would otherwise wipe the win recorded next.
            MatchOutcome.Clear(Won);
            MatchOutcome.RecordWin(Won, 3);
            foreach (var node in SagaMapScene.Compose())
            {
                node.Enter();
            }
        });
        Until("the pin is on its way", () => Map is { animationsManager.IsPlaying: true });
        // A missing box gives null, which equals no state, so the wait just goes on.
        Until("the box waits before the player", () => Box?.State == OpenBoxAnimation.States.WaitingOnIdle);
        // The coins of the box are kept apart in coinsInBoxes until the cards are taken, when it
        // falls back to 0.
        Check("his coins don't tell what lies in it", () => WalletVariables.Instance.coinsInBoxes.Value > 0);
        Do("open it", () => Box!.Tap());
        Until("its cards are out", () => Box!.State == OpenBoxAnimation.States.ShowingPrizes);
        Do("take them", () => Box!.Tap());
        Until("his coins count", () => WalletVariables.Instance.coinsInBoxes.Value == 0);
        Until("the next card is there", () => Popup.IsOpen(StateIdentifier.InfoPopupState));
    }
}
