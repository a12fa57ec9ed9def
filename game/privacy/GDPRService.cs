using System.Collections;
using Korvelin.Holdry;
using Korvelin.Privacy;
using Korvelin.Services;
using Korvelin.User;

namespace Rackmoor;

/// <summary>Tells the player where his game lies, and lets him have all of it deleted.</summary>
public static class GDPRService
{
    private static readonly PerGame<Routine?> waitForDeadline = new(static () => null);

    /// <summary>There is an account, and it can be deleted.</summary>
    public static bool HasAccount => Account is not null;

    /// <summary>Always that of the present player, with his own token. Null when he has none, or there is no server.</summary>
    private static GDPRInterface? Account =>
        ((EnvironmentVariable)BuildEnvironmentRouter.Instance).Settings.PemmixUrl is { Length: > 0 } server && UserService.User?.GdprToken is { Length: > 0 } token
            ? new(server, token)
            : null;

    private static AdvertisingData Answers => PlayerDataService.Instance.PlayerData.Advertising;

    /// <summary>Ends when the player knows where his game lies, and has answered what he has to.</summary>
    public static IEnumerator TryToShowPrivacyPolicyPopupEnumerator()
    {
        var privacy = PrivacyManager.Instance;
        yield return privacy.FindLaw().AsResumable();
        var isTold = Answers.AnsweredPrivacyPolicyConsent && ServerlessGdprManager.KnowsMachine;
        if (!isTold && (privacy.IsIabCountry || !privacy.HasCountryConsentLegislation))
        {
            StateIdentifier.PrivacyPolicyUpdate.Enter();
            yield return StateIdentifier.PrivacyPolicyUpdate.WaitExitEnumerator();
            Answers.SetAnsweredPrivacyPolicyConsent(true);
        }

        ServerlessGdprManager.RememberMachine();
        yield return privacy.StartPrivacyFlowAsync().AsResumable();
    }

    /// <summary>Asks the server how long the player still has to keep his account.</summary>
    /// <returns>Below zero when it is deleted by now.</returns>
    public static async Task<(FetchForgetStatusResult Result, TimeSpan Left)> FetchTimeLeft()
    {
        if (Account is not { } account)
        {
            return default;
        }

        // Only the server's clock counts: the player's may be ahead by years.
        var (asked, time) = (account.FetchForgetStatus(), HoldryService.GetTimeAsync());
        var (result, deadline) = await asked;
        var (seconds, isTold, _) = await time;
        if (!isTold)
        {
            return (FetchForgetStatusResult.ConnectionError, default);
        }

        var left = deadline - UnixTimeHelper.ToDateTime(seconds, DateTimeKind.Utc);

        if (result != FetchForgetStatusResult.ConnectionError && (result != FetchForgetStatusResult.ForgetScheduled || left >= TimeSpan.Zero))
        {
            Vandrel.Instance.IsHeld = false;
        }

        return (result, left);
    }

    /// <summary>Lets the player keep his account as long as there is time. Afterwards all that he has here goes too, and the game begins anew.</summary>
    /// <param name="left">What the server says.</param>
    public static void FollowDeletion(TimeSpan left)
    {
        if (left < TimeSpan.Zero)
        {
            // What waits to be reported of him must not come back there.
            LoadVandrelOperation.Forget();
            PersistenceUtils.BeginAnewWithoutData();
        }
        else
        {
            WaitForDeadline(left);
            Popup.Open<DeletionScheduledAccountDeletionPopup>(StateIdentifier.DeletionScheduledAccountDeletionPopupState, popup => popup.SetupGracePeriodLeft(left));
        }
    }

    /// <summary>He may play on until then, and would leave new traces at the server afterwards.</summary>
    /// <param name="left">Then the server is asked again: only it knows.</param>
    public static void WaitForDeadline(TimeSpan left)
    {
        waitForDeadline.Value?.Stop();
        waitForDeadline.Value = ResumableSurrogate.StartResumable(Wait());

        IEnumerator Wait()
        {
            while (left >= TimeSpan.Zero)
            {
                // By the date, since the computer may sleep meanwhile. The server counts whole seconds.
                var end = Application.Clock.GetUtcNow() + left + TimeSpan.FromSeconds(1);
                yield return new WaitUntil(() => Application.Clock.GetUtcNow() >= end);
                var asked = FetchTimeLeft();
                yield return asked.AsResumable();
                switch (asked.Result)
                {
                    case (FetchForgetStatusResult.ForgetScheduled, var now):
                        left = now;
                        break;
                    case (FetchForgetStatusResult.ConnectionError, _):
                        left = TimeSpan.FromMinutes(5);
                        break;
                    default:
                        yield break;
                }
            }

            FollowDeletion(left);
        }
    }

    /// <returns>Whether the server has taken it down.</returns>
    public static async Task<bool> DeleteAccount()
    {
        if (Account is not { } account || await account.ForgetUser() != ForgetUserResult.ForgetUserResultSuccess)
        {
            return false;
        }

        WaitForDeadline(TimeSpan.Zero);
        return true;
    }

    /// <returns>Whether the account stays.</returns>
    public static async Task<bool> CancelAccountDeletion() => Account is { } account
        && await account.CancelForgetUser() is CancelForgetUserResult.CancelForgetUserResultSuccess or CancelForgetUserResult.CancelForgetUserResultUserNotFoundError;
}
