using Korvelin.Holdry;

namespace Rackmoor;

/// <summary>Lets developers sync when they want, and give their account a login that a desktop has no button for.</summary>
[DebuggableClass("Account")]
public sealed partial class SessionManager
{
    [DebuggableAction("Sync now")]
    private void SyncNow() => gameSession.Sync(SyncReason.ChangeCloudVariableCommand, true);

    [DebuggableAction("Link as ann")]
    private void LinkAsAnn() => LinkHoldryAsync(LoginType.Apple, "ann");

    [DebuggableAction("Link as ben")]
    private void LinkAsBen() => LinkHoldryAsync(LoginType.Apple, "ben");
}
