using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Says why the player doesn't get what he wanted to buy.</summary>
public sealed class PurchaseFailedPopup : Popup
{
    /// <param name="reason">The title.</param>
    /// <param name="advice">Without it a coin is shown.</param>
    public static void Open(LocalizedKey reason, LocalizedKey? advice)
    {
        var state = StateIdentifier.PurchaseFailedPopupState;
        state.PopupBlueprint = new(() => Compose(reason, advice));
        state.Enter();
    }

    public static SceneNode Compose(LocalizedKey reason, LocalizedKey? advice)
    {
        var popup = new PurchaseFailedPopup();
        var content = advice is { } text
            ? new SceneNode("Text", Place.Centre(480, 110, 0, 46)) { new Label { Text = text.Localize(), Style = TextStyles.Body with { Size = 32 }, Wraps = true, MinSize = 22 } }
            : new SceneNode("Coin", Place.Centre(130, 130, 0, 46)) { new Image { Picture = Icons.Coin, IsHitTarget = false } };
        return PopupScreen.Create(popup, Panel.Create(reason, popup.ClosePopup, Place.Centre(600, 350, 0, -14),
            content,
            GameButton.Create(LocalizationKeys.OK_BUTTON_LABEL, ButtonColor.Green, popup.ClosePopup, Place.Centre(240, 88, 0, -86))));
    }
}
