/*
 * Builds the popup for a failed connection, which only informs and closes: nothing in it asks the
 * store again, so the player has to open the shop anew.
 */
using Korvelin.Localization;
using Rackmoor;

namespace Korvelin.Rackmoor.Shop;

/// <summary>The store doesn't answer: the shop stays closed.</summary>
public sealed class ConnectionFailedPopup : Popup
{
    public static SceneNode Compose()
    {
        // Made first, since the panel and the OK button both bind to this instance's ClosePopup.
        var popup = new ConnectionFailedPopup();
        return PopupScreen.Create(popup, Panel.Create(LocalizationKeys.CONNECTION_ERROR_LABEL, popup.ClosePopup, Place.Centre(600, 350, 0, -14),
            new SceneNode("Text", Place.Centre(480, 110, 0, 46)) { new Label { Text = LocalizationKeys.GENERIC_ERROR_POPUP_TEXT.Localize(), Style = TextStyles.Body with { Size = 32 }, Wraps = true, MinSize = 22 } },
            GameButton.Create(LocalizationKeys.OK_BUTTON_LABEL, ButtonColor.Green, popup.ClosePopup, Place.Centre(240, 88, 0, -86))));
    }
}
