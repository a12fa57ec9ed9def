using System.Text;
using Rackmoor;

namespace Korvelin.AppleSignIn;

/// <summary>Hears what the system answers. An answer with another error code than 0 is a failure.</summary>
public interface AppleSignInBindingsListener
{
    void OnGetSignInState(string? userId, bool signedIn, int errorCode, string? errorMessage);

    void OnSignIn(Credential? credential, int errorCode, string? errorMessage);
}

/// <summary>
/// The system's own side. No desktop says who the player is: developers say it themselves, as long as the server is on their
/// own machine. It believes them if it was started with --logins.
/// </summary>
public static class AppleSignInBindings
{
    private const int NotAvailable = -1;
    private const string NotAvailableMessage = "Apple Sign In not available";

    private static readonly PerGame<AppleSignInBindingsListener?> currentListener = new(static () => null);
    private static readonly PerGame<string?> nextTester = new(static () => null);

    public static void SetListener(AppleSignInBindingsListener listener) => currentListener.Value = listener;

    public static bool IsSupported() => BootstrapSettings.IsDevelopmentBuild()
        && !SessionVariables.Instance.isTrial.Value
        && Uri.TryCreate(((EnvironmentVariable)BuildEnvironmentRouter.Instance).Settings.Holdryurl, UriKind.Absolute, out var server)
        && server.IsLoopback;

    public static void GetSignInStatus(string userId)
    {
        if (IsSupported())
        {
            currentListener.Value?.OnGetSignInState(userId, signedIn: true, 0, null);
        }
        else
        {
            currentListener.Value?.OnGetSignInState(null, signedIn: false, NotAvailable, NotAvailableMessage);
        }
    }

    public static void SignIn()
    {
        if (!IsSupported())
        {
            Answer(null);
        }
        else if (nextTester.Value is { } tester)
        {
            nextTester.Value = null;
            Answer(tester);
        }
        else
        {
            LoginDialog.Open(answer => Answer(answer, "Nobody wants to sign in."));
        }
    }

    /// <summary>The next question who signs in has this answer, and the player doesn't see it.</summary>
    internal static void AnswerNext(string tester) => nextTester.Value = tester;

    /// <param name="tester">Null for nobody.</param>
    /// <param name="reason">Why nobody.</param>
    private static void Answer(string? tester, string reason = NotAvailableMessage) => currentListener.Value?.OnSignIn(
        tester is null ? null : new()
        {
            UserId = tester,
            FirstName = $"{char.ToUpperInvariant(tester[0])}{tester[1..]}",
            IdentityToken = Encoding.ASCII.GetBytes(tester),
            AuthorizationCode = Encoding.ASCII.GetBytes(tester),
        },
        tester is null ? NotAvailable : 0,
        tester is null ? reason : null);
}
