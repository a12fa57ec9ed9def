/*
 * Confirms a deletion request with a text and a single button that only closes the popup.
 */
using static Korvelin.Localization.LocalizationKeys;

namespace Rackmoor;

/// <summary>Says that the server will delete the account.</summary>
public sealed class RequestRegisteredAccountDeletionPopup : DeletionPopup
{
    public static SceneNode Compose()
    {
        var popup = new RequestRegisteredAccountDeletionPopup();
        // The number of days comes from the game's settings, not from the deadline that the server
        // has sent.
        popup.Text.Text = DELETE_ACCOUNT_REQUEST_REGISTERED_POPUP_TEXT.FormatLocalized(ConfigurableSettings.DaysToThink);
        return popup.Compose(DELETE_ACCOUNT_REQUEST_REGISTERED_POPUP_TITLE, (PRIVACY_POLICY_ACCEPT_BUTTON, ButtonColor.Green, popup.ClosePopup));
    }
}
