using Korvelin.AppleSignIn;

namespace Rackmoor;

/// <summary>Lets developers sync when they want, and give their account a login that a desktop has no button for.</summary>
[DebuggableClass("Account")]
public sealed partial class SessionManager
{
    [DebuggableAction("Sync now")]
    private void SyncNow() => gameSession.Sync(SyncReason.ChangeCloudVariableCommand, true);

    [DebuggableAction("Link as fox")]
    private void LinkAsFox() => LinkAs("fox");

    [DebuggableAction("Link as owl")]
    private void LinkAsOwl() => LinkAs("owl");

    /// <summary>The way of the settings, without the question who it is.</summary>
    private static void LinkAs(string tester)
    {
        SignIn.Logout();
        AppleSignInBindings.AnswerNext(tester);
        SignIn.Login();
    }
}
