using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Shows the player's lives, and all ways to more of them.</summary>
public sealed class LivesWalletPopup : Popup
{
    /// <param name="shortcut">Brings a life without waiting.</param>
    public static SceneNode Compose(SceneNode? shortcut = null)
    {
        var popup = new LivesWalletPopup();
        return PopupScreen.Create(popup, Panel.Create(LocalizationKeys.LIVES_WALLET_POPUP_TITLE, popup.ClosePopup, Place.Centre(680, 716, 0, -14),
            HeartRow.Create(Place.At(0.5f, 1, 560, 132, 0, -64)),
            LivesGUI.CreateTimer(Place.At(0.5f, 1, 580, 132, 0, -222), shortcut),
            RefillLivesConsumableButton.Create(Place.At(0.5f, 0, 500, 112, 22, 166)),
            InfiniteLives6HoursConsumableButton.Create(Place.At(0.5f, 0, 500, 112, 22, 34))));
    }
}
