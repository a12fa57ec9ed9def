namespace Rackmoor.Scenes;

/// <summary>What the player sees while the store doesn't answer, and when it never does.</summary>
public sealed class StoreOutOfReachScene : TestScene
{
    protected override void Build()
    {
        var (asking, failed) = (StateIdentifier.TryShopConnectionState, StateIdentifier.ConnectionFailedPopupState);
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        StateIdentifier.MainMenuState.Enter();
        LoadGame();
        Do("ask the store", asking.Enter);
        Until("a coin turns", () => IsShown(asking));
        Do("give up", () =>
        {
            asking.Exit();
            failed.Enter();
        });
        Until("the player hears why", () => IsShown(failed));
    }

    private static bool IsShown(StateIdentifier state) => state.StateSceneNode?.GetComponent<CanvasGroup>() is { Alpha: 1 };
}
