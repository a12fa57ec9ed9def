/*
 * Shows two rewards in turn through one popup state, and clicks twice on each button. The callback
 * of each reward adds its title to a shared list, so the exact content of the list proves that
 * each was given once, in order.
 */
namespace Rackmoor.Scenes;

/// <summary>Two rewards, one after the other, in the same popup.</summary>
public sealed class RewardCollectScene : TestScene
{
    protected override void Build()
    {
        var (state, collected) = (StateIdentifier.StarRoadRewardState, new List<string>());
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        StateIdentifier.MainMenuState.Enter();

        LoadGame();
        Show("Coins", Icons.Coin, 250);
        Do("collect it", Collect);
        Until("it is the player's", () => !state.IsOpen() && collected is ["Coins"]);
        Show("Undo", Icons.Undo, 1);
        Do("collect it, too", Collect);
        Until("he got it once, and the coins no second time", () => !state.IsOpen() && collected is ["Coins", "Undo"]);

        void Show(string title, Picture icon, int amount)
        {
            Do($"show {title}", () => Popup.Open<RewardCollectPopup>(state, popup => popup.ShowPopup(new(title, new(icon, new(256)), amount), () => collected.Add(title))));
            // A scale of 1 means that the button has finished growing, so the clicks don't come
            // too early.
            Until("it has grown", () => FindButton() is { IsOperable: true, Transform.LocalScale.X: 1 });
        }

        // Both clicks fall into one step, to try whether a double click collects twice. The button
        // must still be found after the first.
        void Collect()
        {
            Player.Click(FindButton()!.Node);
            Player.Click(FindButton()!.Node);
        }

        // Null once the popup is closed, even if its node is still there.
        Button? FindButton() => state.IsOpen() ? state.StateSceneNode?.GetComponentInChildren<Button>() : null;
    }
}
