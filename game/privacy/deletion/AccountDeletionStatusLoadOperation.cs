using System.Collections;
using Korvelin.Services;

namespace Rackmoor;

/// <summary>Tells at each start how long the player can still keep an account that is to be deleted. Where that is over, it ends this game.</summary>
public sealed class AccountDeletionStatusLoadOperation : LoadOperation
{
    /// <summary>As long as the server's time is waited for.</summary>
    private const double Patience = 1.5;

    /// <summary>In it the player is told.</summary>
    public required LoadOperation language;

    protected override IEnumerator LoadInternalEnumerator()
    {
        if (!GDPRService.HasAccount)
        {
            yield break;
        }

        // What is reported of a deleted player would come back at the server.
        Vandrel.Instance.IsHeld = true;
        var asked = GDPRService.FetchTimeLeft();
        for (var end = Application.Time.RealNow + Patience; !asked.IsCompleted && Application.Time.RealNow < end;)
        {
            yield return null;
        }

        if (asked is { IsCompletedSuccessfully: true, Result: (FetchForgetStatusResult.ForgetScheduled, var left) })
        {
            yield return language.WaitForCompletionEnumerator();
            GDPRService.FollowDeletion(left);
            yield return new WaitUntil(() => !StateIdentifier.DeletionScheduledAccountDeletionPopupState.IsOpen() && !StateIdentifier.AccountDeletionCanceledPopupState.IsOpen());
        }
        else if (asked is not { IsCompletedSuccessfully: true, Result.Result: not FetchForgetStatusResult.ConnectionError })
        {
            GDPRService.WaitForDeadline(TimeSpan.Zero);
        }
    }
}
