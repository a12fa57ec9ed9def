/*
 * Builds a notice with one message and nothing to decide: the panel's close action and the green
 * button are both given the same ClosePopup. Compose takes no data and hands nothing back but the
 * node, as both texts and the button's word come from localization keys.
 */
using Korvelin.Localization;
using static Korvelin.Localization.LocalizationKeys;

namespace Rackmoor;

/// <summary>Says that a login wasn't added, since the player's account has another of its kind.</summary>
public sealed class AccountAlreadyAssociatedPopup : Popup
{
    public static SceneNode Compose()
    {
        var popup = new AccountAlreadyAssociatedPopup();
        var text = new Label { Style = TextStyles.Body with { Size = 32 }, Wraps = true, MinSize = 22 };
        return PopupScreen.Create(popup, Panel.Create(
            ACCOUNT_ALREADY_ASSOCIATED_TITLE,
            popup.ClosePopup,
            Place.Centre(760, 350),
            new SceneNode("Text", Place.Centre(510, 100, 0, 48)) { text, new GTX_LocalizedKey(ACCOUNT_ALREADY_ASSOCIATED_TEXT) },
            GameButton.Create(ACCOUNT_ALREADY_ASSOCIATED_OK, ButtonColor.Green, popup.ClosePopup, Place.Centre(270, 92, 0, -78))));
    }
}
