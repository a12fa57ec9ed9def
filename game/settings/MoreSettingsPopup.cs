using static Korvelin.Localization.LocalizationKeys;

namespace Rackmoor;

/// <summary>What hardly anybody looks for in the settings: who made the game, which build it is, and who plays.</summary>
public sealed class MoreSettingsPopup : Popup
{
    public static SceneNode Compose()
    {
        var popup = new MoreSettingsPopup();
        return PopupScreen.Create(popup, Panel.Create(SETTINGS_MORE, popup.ClosePopup, Place.Centre(760, 370),
            GameButton.Create(SETTINGS_CREDITS, ButtonColor.Blue, StateIdentifier.CreditsState.Enter, Place.At(0.5f, 1, 380, 84, 0, -62)),
            Card.Create(CardFace.White, Place.At(0.5f, 0, 680, 130, 0, 36), SettingsUserUtils.CreateIdentification(Place.Fill(24, 14, 24, 14)))));
    }
}
