/*
 * Builds a popup that shows the missing coins above one button for each way that
 * WayToCoins.FindAll returns. Compose makes the panel and its row of buttons, while Open fills in
 * the number each time the popup is shown. A button closes the popup and passes on the way's own
 * Open action to lead the player there.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Tells the player how many coins he lacks, and leads him to all places where some are to be had now.</summary>
public sealed class NotEnoughCoinsPopup : Popup
{
    private const float Width = 196;
    private const float Height = 216;
    private const float Gap = 22;

    private readonly Label missing = new() { Style = TextStyles.Headline with { Size = 58 }, MinSize = 28 };

    public static SceneNode Compose()
    {
        var popup = new NotEnoughCoinsPopup();
        var ways = WayToCoins.FindAll();
        // The last button has no gap after it: four ways take 4 * 218 - 22 = 850. The panel adds
        // 108 for its margins but stays at least 680 wide, which one or two ways don't fill.
        var row = ways.Length * (Width + Gap) - Gap;
        var panel = Panel.Create(LocalizationKeys.SHOP_OUT_OF_COINS_TITLE, popup.ClosePopup, Place.Centre(Math.Max(680, row + 108), 440, 0, -14),
            new SceneNode("Missing", Place.At(0.5f, 1, 560, 80, 0, -52)) { popup.missing });
        for (var i = 0; i < ways.Length; i++)
        {
            var way = ways[i];
            // Offsets count from the panel's middle, so half the distance between the outer
            // buttons is taken off. Four ways stand at -327, -109, 109 and 327.
            panel.FindChild("Paper")!.Add(popup.CreateButton(way, Place.At(0.5f, 0, Width, Height, i * (Width + Gap) - (row - Width) / 2, 44)));
        }

        return PopupScreen.Create(popup, panel);
    }

    /// <param name="coins">So many are missing.</param>
    public static void Open(long coins) => Open<NotEnoughCoinsPopup>(StateIdentifier.NotEnoughCoinsPopupState, popup =>
        popup.missing.Text = $"<sprite index=\"onecoin\"> {LocalizationKeys.SHOP_COINS_MISSING.FormatLocalized(coins)}");

    private SceneNode CreateButton(WayToCoins way, RectTransform place)
    {
        // Coins above 0 mean a gift that waits, which gets the gold face, a name set higher and
        // the amount beneath it. The shop has 0 and shows its name alone.
        var frame = new KVGradientSlicedImage(new TileFace(), way.Coins > 0 ? TileFace.Gold : TileFace.Blue);
        var press = new KVTintTransitionButton { Graphics = [frame] };
        press.Clicked += () => ClosePopup(way.Open, FadeDuration);
        var button = new SceneNode(way.Name.Key, place)
        {
            press,
            new ButtonBase(),
            new SceneNode("Frame", Place.Fill()) { frame },
            new SceneNode("Picture", Place.At(0.5f, 1, 112, 112, 0, -12)) { way.Picture },
            new SceneNode("Name", Place.At(0.5f, 0, Width - 32, 34, 0, way.Coins > 0 ? 54 : 38)) { new Label { Text = way.Name.Localize(), Style = TextStyles.Counter with { Size = 25 }, MinSize = 13 } },
        };
        if (way.Coins > 0)
        {
            button.Add(new SceneNode("Coins", Place.At(0.5f, 0, Width - 30, 40, 0, 17)) { new Label { Text = LocalizationKeys.AMOUNT_MORE.FormatLocalized(way.Coins), Style = TextStyles.Counter with { Size = 31 }, MinSize = 18 } });
        }

        return button;
    }
}
