/*
 * Opens four popups about a deleted account in turn, and closes each with Esc. Show does this for
 * one of them in four steps, and its last one waits until the popup is closed, so that the next
 * never opens on top of it.
 */
namespace Rackmoor.Scenes;

/// <summary>What the player reads on the way to a deleted account, and back.</summary>
public sealed class AccountDeletionScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Show("ask once more", StateIdentifier.AreYouSureAccountDeletionPopupState.Enter, StateIdentifier.AreYouSureAccountDeletionPopupState);
        Show("say that it is taken down", StateIdentifier.RequestRegisteredAccountDeletionPopupState.Enter, StateIdentifier.RequestRegisteredAccountDeletionPopupState);
        // Opened through the service with 36 hours left, as this popup needs a time to tell.
        Show("say how long he can keep it", () => GDPRService.FollowDeletion(TimeSpan.FromHours(36)), StateIdentifier.DeletionScheduledAccountDeletionPopupState);
        Show("say that it stays", StateIdentifier.AccountDeletionCanceledPopupState.Enter, StateIdentifier.AccountDeletionCanceledPopupState);
    }

    private void Show(string text, Action open, StateIdentifier state)
    {
        Do(text, open);
        // Esc has to wait until a button can be used. A node that isn't there yet counts as not
        // ready.
        Until("it is there", () => state.StateSceneNode?.GetComponentInChildren<Button>() is { IsOperable: true });
        Do("press Esc", () => Player.Tap(KeyCode.Escape));
        Until("it is gone", () => !state.IsOpen());
    }
}
