using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>The world's last level is won: rockets and confetti over its city, whose card follows before it grows light.</summary>
public sealed class FinaleScene : TestScene
{
    /// <summary>Counts from 0.</summary>
    private const int LastLevel = 239;

    private static SceneNode? Finale => Application.Scenes.FindNode("Finale");

    private static bool IsDark => Finale!.FindChild("Dusk")!.GetComponent<RawImage>()!.Color.A > 0.6f;

    protected override void Build()
    {
        var player = PlayerDataService.Instance.PlayerData;
        player.Sagamap.SetCurrentTourIdentifier("any");
        player.Profile.SetMaximumUnlockedLevel(LastLevel);
        LoadGame();
        Do("win the last level", () =>
        {
            player.Profile.SetCurrentLevelNumber(LastLevel);
            MatchOutcome.Clear(LastLevel);
            MatchOutcome.RecordWin(LastLevel, 3);
            foreach (var node in SagaMapScene.Compose())
            {
                node.Enter();
            }
        });
        Until("it grows dark", () => Finale is not null && IsDark);
        Until("the city's card is there", () => Popup.IsOpen(StateIdentifier.CityUnlockPrizePopupState));
        Check("it was dark until then", () => IsDark);
        Until("the rockets are gone", () => Finale is null);
    }
}
