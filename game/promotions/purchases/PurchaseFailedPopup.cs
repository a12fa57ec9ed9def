/*
 * Shows a title and an advice text with a button to dismiss them. Compose builds the panel once
 * with empty labels, and Open sets both texts for the failure at hand.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Says why the player doesn't get what he wanted to buy.</summary>
public sealed class PurchaseFailedPopup : Popup
{
    public required Label title;
    public required Label text;

    public static SceneNode Compose()
    {
        // The buttons' lambdas capture this variable, not its value. It is assigned only after the
        // panel exists, because the title label is taken from the panel, and it must be set before
        // a button can be pressed.
        PurchaseFailedPopup popup = null!;
        var text = new Label { Style = TextStyles.Body with { Size = 32 }, Wraps = true, MinSize = 22 };
        var panel = Panel.Create("", () => popup.ClosePopup(), Place.Centre(600, 350, 0, -14),
            new SceneNode("Text", Place.Centre(480, 110, 0, 46)) { text },
            GameButton.Create(LocalizationKeys.OK_BUTTON_LABEL, ButtonColor.Green, () => popup.ClosePopup(), Place.Centre(240, 88, 0, -86)));
        popup = new() { title = Panel.GetTitle(panel), text = text };
        return PopupScreen.Create(popup, panel);
    }

    /// <param name="reason">The title.</param>
    /// <param name="advice">What the player can do.</param>
    public static void Open(LocalizedKey reason, LocalizedKey advice) => Open<PurchaseFailedPopup>(StateIdentifier.PurchaseFailedPopupState, popup =>
    {
        popup.title.Text = reason.Localize();
        popup.text.Text = advice.Localize();
    });
}
