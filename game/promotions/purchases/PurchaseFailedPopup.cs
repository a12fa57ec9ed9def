using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Says why the player doesn't get what he wanted to buy.</summary>
public sealed class PurchaseFailedPopup : Popup
{
    public required Label title;
    public required Label text;

    /// <summary>Stands where there is no more to say than the title does.</summary>
    public required SceneNode coin;

    public static SceneNode Compose()
    {
        PurchaseFailedPopup popup = null!;
        var text = new Label { Style = TextStyles.Body with { Size = 32 }, Wraps = true, MinSize = 22 };
        var coin = new SceneNode("Coin", Place.Centre(130, 130, 0, 46)) { new Image { Picture = Icons.Coin, IsHitTarget = false } };
        var panel = Panel.Create("", () => popup.ClosePopup(), Place.Centre(600, 350, 0, -14),
            new SceneNode("Text", Place.Centre(480, 110, 0, 46)) { text },
            coin,
            GameButton.Create(LocalizationKeys.OK_BUTTON_LABEL, ButtonColor.Green, () => popup.ClosePopup(), Place.Centre(240, 88, 0, -86)));
        popup = new() { title = Panel.GetTitle(panel), text = text, coin = coin };
        return PopupScreen.Create(popup, panel);
    }

    /// <param name="reason">The title.</param>
    /// <param name="advice">What the player can do, if there is something.</param>
    public static void Open(LocalizedKey reason, LocalizedKey? advice = null) => Open<PurchaseFailedPopup>(StateIdentifier.PurchaseFailedPopupState, popup =>
    {
        popup.title.Text = reason.Localize();
        popup.text.Text = advice?.Localize() ?? "";
        popup.coin.IsActive = advice is null;
    });
}
