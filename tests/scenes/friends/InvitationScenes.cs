using Korvelin.Rackmoor;
using Korvelin.Rackmoor.RatePopup;

namespace Rackmoor.Scenes;

/// <summary>Why the player should log in. He can't here: the popup stays alive.</summary>
public sealed class ConnectScene : TestScene
{
    protected override void Build()
    {
        var state = StateIdentifier.FacebookUpgradeState;
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        StateIdentifier.SagaMapState.Enter();

        LoadGame();
        Do("invite him", state.Enter);
        Until("the popup is there", () => state.StateSceneNode?.GetComponentInChildren<Button>() is { IsOperable: true });
        Check("it tells what he gets", () => state.StateSceneNode!.GetComponentsInChildren<Label>().Exists(label => label.Text == "+500"));
        Do("log in", () => Player.Click(state.StateSceneNode!.GetComponentsInChildren<Button>().Find(button => button.Node.name == "menu_fb_upgrade_button")!.Node));
        Until("it can be tried again", () => state.StateSceneNode!.GetComponentInChildren<Button>() is { IsOperable: true });
    }
}

/// <summary>Asks for a rating. Esc means "Not yet".</summary>
public sealed class RatingScene : TestScene
{
    protected override void Build()
    {
        var state = StateIdentifier.RatePopupState;
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        StateIdentifier.SagaMapState.Enter();

        LoadGame();
        Do("ask him", RackmoorRatePopupService.Instance.ShowRatePopup);
        Until("the popup is there", () => state.StateSceneNode?.GetComponentInChildren<Button>() is { IsOperable: true });
        Do("press Esc", () => Player.Tap(KeyCode.Escape));
        Until("it is gone", () => !state.IsOpen());
        Check("the game remembers both", () => Data is { NumberOfTriesInVersion: 1 } && Data.LastShownDate != default && Data.LastCanceledDate != default);
    }

    private static RatePopupData Data => PlayerDataService.Instance.PlayerData.MetaGame.RatePopupData;
}
