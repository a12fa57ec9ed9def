/*
 * Puts a yes-or-no question before an action that comes from outside. Compose builds the panel
 * with the choice still blank; whoever opens it then calls SetSyncPopupCallback to give the words
 * and the action together, as SyncPopup does. No and Escape only close it, and yes runs the action
 * first.
 */
using Korvelin.Localization;
using static Korvelin.Localization.LocalizationKeys;

namespace Rackmoor;

/// <summary>Asks once more before one of the player's games is lost.</summary>
public sealed class SyncConfirmationPopup : Popup
{
    private readonly Label choice = new() { Style = TextStyles.Headline with { Size = 40 }, MinSize = 24 };
    private Action? popupCallback;

    public static SceneNode Compose()
    {
        var popup = new SyncConfirmationPopup();
        var warning = new Label { Style = TextStyles.Body with { Size = 31 }, Wraps = true, MinSize = 22 };
        var no = GameButton.Create(SYNC_CONFIRMATION_POPUP_NO, ButtonColor.Blue, popup.ClosePopup, Place.Centre(240, 92, -135, -92));
        var yes = GameButton.Create(SYNC_CONFIRMATION_POPUP_YES, ButtonColor.Red, popup.YesButtonCallback, Place.Centre(240, 92, 135, -92));
        // The null stands where other popups pass their close action, so the ways out given here
        // are the two buttons and Escape.
        var panel = Panel.Create(
            SYNC_CONFIRMATION_POPUP_TITLE,
            null,
            Place.Centre(680, 390),
            new SceneNode("Choice", Place.Centre(600, 60, 0, 82)) { popup.choice },
            new SceneNode("Warning", Place.Centre(600, 50, 0, 20)) { warning, new GTX_LocalizedKey(SYNC_CONFIRMATION_POPUP_INNER_WARNING) },
            no,
            yes);
        panel.Add(GameButton.EqualizeWords(no, yes));
        panel.Add(new EscapeAction(StateIdentifier.SyncConfirmationPopupState, popup.ClosePopup));
        return PopupScreen.Create(popup, panel);
    }

    /// <param name="text">Says what the player has chosen.</param>
    /// <param name="callback">Runs when he says yes.</param>
    public void SetSyncPopupCallback(LocalizedKey text, Action callback)
    {
        choice.Text = text.Localize();
        popupCallback = callback;
    }

    private void YesButtonCallback()
    {
        // In SyncPopup's use this settles the player's choice and closes that popup, before this
        // one closes itself. Without a callback, yes merely closes.
        popupCallback?.Invoke();
        ClosePopup();
    }
}
