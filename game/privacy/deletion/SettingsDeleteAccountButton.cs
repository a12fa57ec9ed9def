using Korvelin.Localization;
using Korvelin.Rackmoor.Connectivity;
using Korvelin.Services;

namespace Rackmoor;

/// <summary>Leads to the deletion of the account, or to a change of mind. It is there only for who has one, and not during a match.</summary>
public sealed class SettingsDeleteAccountButton : SceneComponent
{
    public static bool IsNeeded => GDPRService.HasAccount && !MatchVariables.Instance.isMatchRunning.Value;

    public static SceneNode Create(RectTransform place)
    {
        var control = new SettingsDeleteAccountButton();
        var button = GameButton.Create(LocalizationKeys.SETTINGS_DELETE_ACCOUNT_LABEL, ButtonColor.Red, control.OnClick, place);
        button.Add(control);
        return button;
    }

    private void OnClick() => ConnectivityService.Instance.CheckIfConnected(
        isOnline =>
        {
            if (isOnline && this.Exists())
            {
                Ask().ReportErrors(this);
            }
        },
        forceCheck: true);

    private static async Task Ask()
    {
        var answer = await GDPRService.FetchTimeLeft();
        if (!Popup.IsOpen(StateIdentifier.SettingsState))
        {
            // He has closed them meanwhile, and may be in a match.
            return;
        }

        switch (answer)
        {
            case (FetchForgetStatusResult.ForgetScheduled, var left):
                GDPRService.FollowDeletion(left);
                break;
            case (FetchForgetStatusResult.ForgetNotScheduled, _):
                StateIdentifier.AreYouSureAccountDeletionPopupState.Enter();
                break;
            default:
                ShortNote.Show(LocalizationKeys.DELETE_ACCOUNT_FAILED.Localize());
                break;
        }
    }
}
