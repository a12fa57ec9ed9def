/*
 * Composes a notice whose single button only closes it.
 */
using static Korvelin.Localization.LocalizationKeys;

namespace Rackmoor;

/// <summary>Says that the account stays.</summary>
public sealed class AccountDeletionCanceledPopup : DeletionPopup
{
    public static SceneNode Compose()
    {
        var popup = new AccountDeletionCanceledPopup();
        popup.Text.Text = DELETE_ACCOUNT_CANCELLED_POPUP_TEXT.Localize();
        // One button gets the offset 198 * (0 - 1 + 1) = 0 in the base and stands in the centre.
        return popup.Compose(DELETE_ACCOUNT_CANCELLED_POPUP_TITLE, (PRIVACY_POLICY_ACCEPT_BUTTON, ButtonColor.Green, popup.ClosePopup));
    }
}
