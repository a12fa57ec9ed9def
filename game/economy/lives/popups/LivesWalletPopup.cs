using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Shows the player's lives, and all ways to more of them.</summary>
public sealed class LivesWalletPopup : Popup
{
    private const float FootHeight = 80;

    /// <param name="shortcut">Brings a life without waiting.</param>
    /// <param name="foot">Another way, at the panel's foot.</param>
    public static SceneNode Compose(SceneNode? shortcut = null, SceneNode? foot = null)
    {
        var popup = new LivesWalletPopup();
        var footHeight = foot is null ? 0 : FootHeight;
        var panel = Panel.Create(LocalizationKeys.LIVES_WALLET_POPUP_TITLE, popup.ClosePopup, Place.Centre(680, 716 + footHeight, 0, -14),
            HeartRow.Create(Place.At(0.5f, 1, 560, 132, 0, -64)),
            LivesGUI.CreateTimer(Place.At(0.5f, 1, 580, 132, 0, -222), shortcut),
            RefillLivesConsumableButton.Create(Place.At(0.5f, 0, 500, 112, 22, 166 + footHeight)),
            InfiniteLives6HoursConsumableButton.Create(Place.At(0.5f, 0, 500, 112, 22, 34 + footHeight)));
        if (foot is not null)
        {
            panel.FindChild("Paper")!.Add(foot);
        }

        return PopupScreen.Create(popup, panel);
    }
}
