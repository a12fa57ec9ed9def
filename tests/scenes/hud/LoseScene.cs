/*
 * Opens the lose popup without a match and proves that its button calls the command to play again,
 * which is replaced by one that counts its calls.
 */
namespace Rackmoor.Scenes;

/// <summary>Out of turns: the level can be tried again.</summary>
public sealed class LoseScene : TestScene
{
    protected override void Build()
    {
        var tries = 0;
        var lost = StateIdentifier.LosePopupState;
        LevelCommands.Instance.again = new TestCommand(() => tries++);
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Navy } });
        LoadGame();
        Do("lose", lost.Enter);
        Until("the popup is there", () => FindButton() is { IsOperable: true });
        Do("click its button", () => Player.Click(FindButton()!.Node));
        Check("the level starts again", () => tries == 1);

        // Gives null until the popup exists, so the wait above can ask from the start.
        Button? FindButton() => Popup.GetInstance<LosePopup>(lost)?.Node.GetComponentInChildren<Button>();
    }
}
