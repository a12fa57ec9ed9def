/*
 * Builds the popup that says no video is available, with a title, a text and an OK button.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Tells that there is no video to be watched now.</summary>
public sealed class AdUnavailablePopup : Popup
{
    public static SceneNode Compose()
    {
        // Is made before the panel, because the panel and the OK button both take its ClosePopup.
        var popup = new AdUnavailablePopup();
        return PopupScreen.Create(popup, Panel.Create(LocalizationKeys.NO_ADS_AVAILABLE_POPUP_TITLE, popup.ClosePopup, Place.Centre(640, 360),
            new SceneNode("Text", Place.Centre(520, 110, 0, 40)) { new Label { Style = TextStyles.Body with { Size = 32 }, Wraps = true, MinSize = 22 }, new GTX_LocalizedKey(LocalizationKeys.NO_ADS_AVAILABLE_POPUP_TEXT) },
            GameButton.Create(LocalizationKeys.OK_BUTTON_LABEL, ButtonColor.Green, popup.ClosePopup, Place.Centre(300, 92, 0, -80))));
    }
}
