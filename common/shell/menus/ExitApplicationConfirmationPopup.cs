/*
 * Composes a question with two buttons: the red one quits the application, the green one only
 * closes the popup. The popup component is made first, since the green button's handler is bound
 * to that instance.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Asks whether the player really wants to leave the game.</summary>
public sealed class ExitApplicationConfirmationPopup : Popup
{
    public static SceneNode Compose()
    {
        var popup = new ExitApplicationConfirmationPopup();
        var text = new Label { Text = LocalizationKeys.EXIT_CONFIRMATION_SUBTITLE.Localize(), Style = TextStyles.Body with { Size = 32 }, Wraps = true, MinSize = 22 };
        // At 270 wide and 145 to either side of the middle, the buttons leave a gap of 20.
        var leave = GameButton.Create(LocalizationKeys.EXIT_CONFIRMATION_LEAVE, ButtonColor.Red, Application.Quit, Place.Centre(270, 92, -145, -78));
        var keep = GameButton.Create(LocalizationKeys.EXIT_CONFIRMATION_KEEP, ButtonColor.Green, popup.ClosePopup, Place.Centre(270, 92, 145, -78));
        var panel = Panel.Create(LocalizationKeys.EXIT_CONFIRMATION_TITLE, null, Place.Centre(660, 350), new SceneNode("Text", Place.Centre(540, 100, 0, 48)) { text }, leave, keep);
        panel.Add(GameButton.EqualizeWords(leave, keep));
        return PopupScreen.Create(popup, panel);
    }
}
