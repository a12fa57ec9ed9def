using System.Numerics;
using Rackmoor;
using SkiaSharp;

namespace Korvelin.Rackmoor.Promos;

/// <summary>What the popups of all deals have in common.</summary>
internal static class DealScreen
{
    /// <summary>Rays behind the panels, and the words that explain the goods on them.</summary>
    public static SceneNode Create(PromoSets sets, PromoPopup popup, DealGoods[] goods, params SceneNode[] panels)
    {
        var tooltip = GoodsTooltip.Create();
        Array.ForEach(goods, one => one.Clicked += tooltip.GetComponent<GoodsTooltip>()!.ShowTooltip);
        var screen = PopupScreen.Create(popup,
        [
            new SceneNode("Rays", Place.Centre(1700, 1700)) { new TurningRays { Color = Color.Hex("#8E5BFF").WithAlpha(0.7f), Speed = 4 } },
            .. panels,
            PurseCounter.Create(Place.At(0.5f, 0, 670, 42, 14, 24)),
            tooltip,
        ]);
        screen.Add(sets.Component);
        screen.FindChild("Dimmer")!.GetComponent<Image>()!.Picture = new Dusk();
        return screen;
    }

    /// <summary>Lets the offer write the title.</summary>
    public static SceneNode Name(PromoSets sets, SceneNode ribbon)
    {
        var title = new LocalizedGlyphTextComponent();
        sets.Fill("title", nameof(LocalizedTextComponent.SetBaseTag), title);
        ribbon.FindChild("Title")!.Add(title);
        return ribbon;
    }

    /// <summary>The place of the button that closes the popup, at the panel's corner.</summary>
    public static SceneNode AddExit(SceneNode panel)
    {
        var exit = new SceneNode("Exit", Place.At(1, 1, 70, 70, 21, 15));
        panel.Add(exit);
        return exit;
    }

    /// <summary>Night with a violet glow behind the panel.</summary>
    private sealed record Dusk : Picture
    {
        public override int Coarseness => 4;

        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            using var dusk = Brush.Fill(Brush.Around(size / 2, size.Length() / 2, (0, Color.Hex("#4A2CB0").WithAlpha(0.74f)), (0.55f, Color.Hex("#22146E").WithAlpha(0.78f)), (1, Color.Hex("#0A0736").WithAlpha(0.86f))));
            canvas.DrawRect(0, 0, size.X, size.Y, dusk);
        }
    }
}
