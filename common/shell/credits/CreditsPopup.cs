using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Names those whose pictures, fonts and sounds the game uses, as their licences ask.</summary>
public sealed class CreditsPopup : Popup
{
    private const string Address = "credits.txt";

    public static SceneNode Compose()
    {
        var popup = new CreditsPopup();
        var names = new Label { Text = Application.Content.ReadText(Address).Trim(), Style = TextStyles.Body with { Size = 26 }, Wraps = true };
        return PopupScreen.Create(popup, Panel.Create(LocalizationKeys.SETTINGS_CREDITS, popup.ClosePopup, Place.Centre(900, 640), new SceneNode("Names", Place.Fill(50, 24, 50, 56)) { names }));
    }
}
