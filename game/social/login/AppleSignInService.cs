using System.Text;
using Rackmoor;

namespace Korvelin.Rackmoor.AppleSignIn;

/// <summary>Signs the player in with an account of his device. No desktop offers that: here nobody is ever signed in.</summary>
public class AppleSignInService : BootstrapServiceBase<AppleSignInService>
{
    private event Action? LoggedIn;

    /// <summary>Who listens while the player is signed in already hears of it at once.</summary>
    public event Action? OnUserLoggedInEvent
    {
        add
        {
            LoggedIn += value;
            if (IsLoggedIn)
            {
                value?.Invoke();
            }
        }
        remove => LoggedIn -= value;
    }

    public event Action? OnUserLogoutEvent;

    public virtual bool IsAvailable => false;

    public bool IsLoggedIn { get; private set; }

    /// <summary>Null while nobody is signed in.</summary>
    public CredentialData? Credentials { get; protected set; }

    /// <summary>With it the game's server asks whether he is who he says.</summary>
    public string? AuthorizationCode => Credentials?.AuthorizationCode is { } code ? Encoding.UTF8.GetString(code) : null;

    public override void Initialize()
    {
    }

    public virtual void Login()
    {
    }

    public virtual void Logout()
    {
    }

    protected void SetLoggedIn(bool value)
    {
        IsLoggedIn = value;
        (value ? LoggedIn : OnUserLogoutEvent)?.Invoke();
    }
}
