using Korvelin.Holdry;
using Korvelin.Localization;
using static Korvelin.Localization.LocalizationKeys;

namespace Rackmoor;

/// <summary>Shows this device's game beside the online one, and asks which of them the player goes on with. Esc is no answer.</summary>
/// <param name="cover">Puts over the screen what the game's beginning looks like.</param>
public sealed class SyncPopup(Func<SceneNode> cover) : Popup
{
    private const float CardWidth = 486;

    private PlayerDataStatsGUI? playerDataStatsGUI;
    private TaskCompletionSource<ResolveConflictResult>? conflictResultPromise;

    /// <summary>Covers the screen from the choice of the online game until that is loaded.</summary>
    public SceneNode? LoadingCover { get; private set; }

    /// <inheritdoc cref="SyncPopup"/>
    public static SceneNode Compose(Func<SceneNode> cover)
    {
        var popup = new SyncPopup(cover);
        var question = new Label { Style = TextStyles.Body with { Size = 32 }, MinSize = 22 };
        var local = PlayerSyncStats.Create(SYNC_POPUP_DEVICE_STATS_TITLE, Place.At(0, 1, CardWidth, 434, 28, -112));
        var remote = PlayerSyncStats.Create(SYNC_POPUP_CLOUD_STATS_TITLE, Place.At(1, 1, CardWidth, 434, -28, -112));
        popup.playerDataStatsGUI = new(local.GetComponent<PlayerSyncStats>()!, remote.GetComponent<PlayerSyncStats>()!);
        return PopupScreen.Create(popup, Panel.Create(
            SYNC_POPUP_TITLE,
            null,
            Place.Centre(1080, 726, 0, -18),
            new SceneNode("Question", Place.At(0.5f, 1, 960, 46, 0, -54)) { question, new GTX_LocalizedKey(SYNC_POPUP_SUBTITLE) },
            local,
            remote,
            popup.CreateButton(() => popup.Confirm(SYNC_USE_DEVICE, popup.UseDeviceCallback), 0),
            popup.CreateButton(() => popup.Confirm(SYNC_USE_CLOUD, popup.UseCloudCallback), 1),
            new SceneNode("Comparison") { popup.playerDataStatsGUI }));
    }

    /// <summary>Ends with the player's choice, or without one when the popup goes.</summary>
    public Task<ResolveConflictResult> ShowAndDecide(ProfileSummary local, ProfileSummary remote)
    {
        playerDataStatsGUI!.Show(local, remote);
        conflictResultPromise = new();
        return conflictResultPromise.Task;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        conflictResultPromise?.TrySetResult(ResolveConflictResult.Cancel);
    }

    private SceneNode CreateButton(Action clicked, float side) =>
        GameButton.Create(SYNC_POPUP_BUTTON_USE_DEVICE, ButtonColor.Green, clicked, Place.At(side, 0, 320, 88, (1 - 2 * side) * (28 + (CardWidth - 320) / 2), 28));

    private void Confirm(LocalizedKey choice, Action callback) =>
        Open<SyncConfirmationPopup>(StateIdentifier.SyncConfirmationPopupState, popup => popup.SetSyncPopupCallback(choice, callback));

    private void UseDeviceCallback()
    {
        conflictResultPromise?.TrySetResult(ResolveConflictResult.KeepLocal);
        ClosePopup();
    }

    private void UseCloudCallback()
    {
        LoadingCover = cover();
        conflictResultPromise?.TrySetResult(ResolveConflictResult.KeepRemote);
        ClosePopup();
    }
}
