using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>The cities between two matches, for a player who has come as far as the twelfth level.</summary>
public sealed class CitiesScene : TestScene
{
    protected override void Build()
    {
        LoadGame();
        Do("open the second city", () =>
        {
            var player = PlayerDataService.Instance.PlayerData;
            for (var level = 0; level < 11; level++)
            {
                player.MetaGame.ToursData.SetStars(player.Sagamap.CurrentTourIdentifier, level, 1 + level * 2 % 3, true);
            }

            player.Profile.SetTotalStars(21);
            player.Profile.SetMaximumUnlockedLevel(11);
            player.Profile.SetCurrentLevelNumber(11);
            foreach (var node in Rackmoor.JourneyScene.Compose())
            {
                node.Enter();
            }
        });
        Until("the next level's card is there", StateIdentifier.InfoPopupState.IsFocused);
        Do("close it with Esc", () => Player.Tap(KeyCode.Escape));
        Until("the city is there", StateIdentifier.SagaMapState.IsFocused);
        Do("go to the first city", () => Player.Click(Application.Scenes.FindNode("Journey")!.GetComponent<Journey>()!.previousCity));
        Until("its levels are there", () => Application.Scenes.FindNode("Level 3") is not null);
        Do("choose a level", () => Player.Click(Application.Scenes.FindNode("Level 3")!.Children[0]));
        Until("its card is there", StateIdentifier.InfoPopupState.IsFocused);
        Check("it tells of the level that was chosen", () => LevelVariables.Instance.intendedLevel.Value!.LevelNumber == 2);
    }
}
