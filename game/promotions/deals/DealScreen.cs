using Rackmoor;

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
            new SceneNode("Glow", Place.Centre(1700, 1200)) { new Image { Picture = new SoftGlow(Color.Hex("#7A45F0").WithAlpha(0.5f)), IsHitTarget = false } },
            new SceneNode("Rays", Place.Centre(2000, 2000)) { new TurningRays { Color = Color.Hex("#8E5BFF").WithAlpha(0.45f), Speed = 4 } },
            .. panels,
            tooltip,
        ]);
        screen.Add(sets.Component);
        return screen;
    }

    /// <summary>Lets the offer write the panel's title.</summary>
    /// <returns>The ribbon.</returns>
    public static SceneNode Name(PromoSets sets, SceneNode panel, string key = "title")
    {
        var (ribbon, title) = (panel.FindChild("Ribbon")!, new LocalizedGlyphTextComponent());
        sets.Fill(key, nameof(LocalizedTextComponent.SetBaseTag), title);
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
}
