/*
 * Asks for confirmation and passes GDPRService.DeleteAccount to the base's Request, which opens
 * the next state and closes this popup only when the call returns true.
 */
using static Korvelin.Localization.LocalizationKeys;

namespace Rackmoor;

/// <summary>Asks once more before anything is done.</summary>
public sealed class AreYouSureAccountDeletionPopup : DeletionPopup
{
    public static SceneNode Compose()
    {
        var popup = new AreYouSureAccountDeletionPopup();
        popup.Text.Text = DELETE_ACCOUNT_ARE_YOU_SURE_POPUP_TEXT.FormatLocalized(ConfigurableSettings.DaysToThink);
        // Two buttons get the offsets -198 and 198, so the red one stands left and the green one
        // right.
        return popup.Compose(
            DELETE_ACCOUNT_ARE_YOU_SURE_POPUP_TITLE,
            (DELETE_ACCOUNT_ARE_YOU_SURE_POPUP_CONFIRM_BUTTON, ButtonColor.Red, popup.DeleteAccountButtonClick),
            (DELETE_ACCOUNT_ARE_YOU_SURE_POPUP_CANCEL_BUTTON, ButtonColor.Green, popup.ClosePopup));
    }

    public void DeleteAccountButtonClick() => Request(GDPRService.DeleteAccount, StateIdentifier.RequestRegisteredAccountDeletionPopupState);
}
