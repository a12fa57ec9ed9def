using Korvelin.Holdry;

namespace Rackmoor;

/// <summary>Shows this device's game beside the online one, and asks which of them the player goes on with.</summary>
public sealed class SyncPopup : Popup
{
    private TaskCompletionSource<ResolveConflictResult>? conflictResultPromise;

    /// <summary>Covers the screen from the choice of the online game until that is loaded.</summary>
    public SceneNode? LoadingCover { get; private set; }

    /// <summary>Ends with the player's choice, or without one when the popup goes.</summary>
    public Task<ResolveConflictResult> ShowAndDecide(ProfileSummary local, ProfileSummary remote)
    {
        conflictResultPromise = new();
        return conflictResultPromise.Task;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        conflictResultPromise?.TrySetResult(ResolveConflictResult.Cancel);
    }

    private void UseDeviceCallback()
    {
        conflictResultPromise?.TrySetResult(ResolveConflictResult.KeepLocal);
        ClosePopup();
    }

    private void UseCloudCallback()
    {
        conflictResultPromise?.TrySetResult(ResolveConflictResult.KeepRemote);
        ClosePopup();
    }
}
