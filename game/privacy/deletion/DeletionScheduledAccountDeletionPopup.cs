/*
 * Tells a player whose account is due for deletion how many days are left, and lets him read more
 * or cancel. Compose leaves the text unset, so SetupGracePeriodLeft has to fill it.
 */
using Korvelin.Services;
using static Korvelin.Localization.LocalizationKeys;

namespace Rackmoor;

/// <summary>Lets the player change his mind.</summary>
public sealed class DeletionScheduledAccountDeletionPopup : DeletionPopup
{
    public static SceneNode Compose()
    {
        var popup = new DeletionScheduledAccountDeletionPopup();
        return popup.Compose(
            DELETE_ACCOUNT_DELETION_SCHEDULED_POPUP_TITLE,
            (DELETE_ACCOUNT_READ_MORE_BUTTON, ButtonColor.Blue, CompanyInfoManager.DisplayAccountDeletionInfo),
            (DELETE_ACCOUNT_CANCEL_DELETION_BUTTON, ButtonColor.Green, popup.Cancel));
    }

    /// <summary>Whole days are told.</summary>
    public void SetupGracePeriodLeft(TimeSpan left) => Text.Text = DELETE_ACCOUNT_DELETION_SCHEDULED_POPUP_TEXT.FormatLocalized((int)left.TotalDays);

    /// <summary>
    /// The service call is passed on as a method, so nothing is sent until the button is clicked.
    /// </summary>
    private void Cancel() => Request(GDPRService.CancelAccountDeletion, StateIdentifier.AccountDeletionCanceledPopupState);
}
