/*
 * Holds the login state for the rest of the game and passes questions on to the sign-in of the
 * system. Initialize asks whether an earlier login still holds, and Login and Logout are refused
 * until that answer has come. Both ways of getting a credential, the earlier login and a new one,
 * end in Adopt, which sets the state and then tells the listeners.
 */
using System.Text;
using Korvelin.AppleSignIn;
using Rackmoor;
using SignIn = Korvelin.AppleSignIn.AppleSignInService;

namespace Korvelin.Rackmoor.AppleSignIn;

/// <summary>Knows who has signed in. Where nobody can, it does nothing, and all that needs a login stays hidden.</summary>
public sealed class AppleSignInService : BootstrapServiceBase<AppleSignInService>
{
    /// <summary>
    /// True once the first status has arrived, whether or not it held a credential. If that
    /// question throws, it stays false.
    /// </summary>
    private bool isInitialized;
    /// <summary>
    /// True while a sign-in is open. Another Login or a Logout is then ignored without an event.
    /// </summary>
    private bool isBusy;

    private event Action? LoggedIn;

    /// <summary>Who listens while the player is signed in already hears of it at once.</summary>
    public event Action? OnUserLoggedInEvent
    {
        add
        {
            LoggedIn += value;
            if (IsLoggedIn)
            {
                // Only the new handler is called; the others have heard of this login before.
                value?.Invoke();
            }
        }
        remove => LoggedIn -= value;
    }

    public event Action<ErrorCode>? OnUserLoginFailedEvent;

    public event Action? OnUserLogoutEvent;

    public enum ErrorCode
    {
        ServiceNotInitialized = 0,
        AppleLoginError = 1,
    }

    public static bool IsAvailable => SignIn.Implementation is not null;

    public bool IsLoggedIn { get; private set; }

    /// <summary>Null until somebody has signed in.</summary>
    public Credential? UserCredential { get; private set; }

    /// <summary>With it the game's server asks whether he is who he says.</summary>
    public string? AuthorizationCode => UserCredential?.AuthorizationCode is { } code ? Encoding.ASCII.GetString(code) : null;

    /// <summary>He may still be signed in from the last time.</summary>
    public override void Initialize()
    {
        if (IsAvailable)
        {
            UpdateCredentialsStatus().ReportErrors(this);
        }
    }

    public void Login()
    {
        if (!isInitialized)
        {
            OnUserLoginFailedEvent?.Invoke(ErrorCode.ServiceNotInitialized);
        }
        else if (IsLoggedIn)
        {
            // Nobody is asked again, but all listeners are told once more, so a caller waiting for
            // the event gets its answer.
            LoggedIn?.Invoke();
        }
        else if (!isBusy)
        {
            PerformRegularLogin().ReportErrors(this);
        }
    }

    public void Logout()
    {
        if (!isInitialized)
        {
            OnUserLoginFailedEvent?.Invoke(ErrorCode.ServiceNotInitialized);
        }
        else if (!isBusy && IsLoggedIn)
        {
            SignIn.Implementation?.SignOut();
            // Changed before the event, because listeners such as the login button read IsLoggedIn
            // to choose their text.
            IsLoggedIn = false;
            OnUserLogoutEvent?.Invoke();
        }
    }

    private async Task UpdateCredentialsStatus()
    {
        var status = await SignIn.Implementation!.GetSignInStatus();
        // Set before Adopt, whose listeners may call Logout at once and would otherwise be
        // refused.
        isInitialized = true;
        if (status.Credential is { } credential)
        {
            Adopt(credential);
        }
    }

    private async Task PerformRegularLogin()
    {
        isBusy = true;
        SignInOperationResult result;
        try
        {
            result = await SignIn.Implementation!.SignIn();
        }
        finally
        {
            // Also reached when SignIn throws; otherwise each later Login would be ignored.
            isBusy = false;
        }

        if (result.Credential is { } credential)
        {
            Adopt(credential);
        }
        else
        {
            Application.Log.Warning($"AppleSignInService :: PerformRegularLoginEnumerator :: {result.Error}");
            OnUserLoginFailedEvent?.Invoke(ErrorCode.AppleLoginError);
        }
    }

    private void Adopt(Credential credential)
    {
        (UserCredential, IsLoggedIn) = (credential, true);
        LoggedIn?.Invoke();
    }
}
