using System.Numerics;
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>How the popups of starter packs are composed.</summary>
internal static class StarterPackLook
{
    private static readonly Color Purple = Color.Hex("#7136D8");

    public static SceneNode ComposeOne()
    {
        var sets = new PromoSets();
        var pack = new StarterPack(sets, PromoSets.Transaction, new(900, 600), PanelFrame.Purple, Purple, Chest.Blue);
        var exit = CreateExit(pack.Panel);
        pack.Panel.Rect.AnchoredPosition = new(0, 10);
        var label = new Label { Style = TextStyles.Counter with { Size = 29, Outline = Purple.Shade(-6, 1, 0.45f) }, MinSize = 16 };
        pack.Niche.Add([sets.Words("label", label, Place.At(0.5f, 1, 400, 42, 0, -30)), DealClock.Create(Place.At(0, 1, 150, 44, 40, -32))]);
        return Compose(
            sets,
            new StarterPackDeal1Popup
            {
                exitButtonParent = exit,
                starterPackController = new StarterPackDeal1Controller { starterPackAnimation = pack.Animation, titleShinyMaterialManipulator = CreateTitle(sets, pack.Panel), borderShines = [CreateBorderShine(pack.Panel)] },
            },
            [pack],
            pack.Panel);
    }

    private static SceneNode Compose(PromoSets sets, StarterPackPopup popup, StarterPack[] packs, params SceneNode[] content)
    {
        var tooltip = GoodsTooltip.Create();
        foreach (var pack in packs)
        {
            pack.Goods.Clicked += tooltip.GetComponent<GoodsTooltip>()!.ShowTooltip;
        }

        var screen = PopupScreen.Create(popup,
        [
            new SceneNode("Glow", Place.Centre(1700, 1200)) { new Image { Picture = new SoftGlow(Color.Hex("#7A45F0").WithAlpha(0.5f)), IsHitTarget = false } },
            new SceneNode("Rays", Place.Centre(2000, 2000)) { new TurningRays { Color = Color.Hex("#8E5BFF").WithAlpha(0.45f), Speed = 4 } },
            .. content,
            tooltip,
        ]);
        screen.Add(popup.starterPackController);
        screen.Add(sets.CreateComponent());
        return screen;
    }

    private static SceneNode CreateExit(SceneNode panel)
    {
        var exit = new SceneNode("Exit", Place.At(1, 1, 70, 70, 21, 15));
        panel.Add(exit);
        return exit;
    }

    private static KVShinyMaterialManipulator CreateTitle(PromoSets sets, SceneNode panel)
    {
        var ribbon = panel.FindChild("Ribbon")!;
        var title = new LocalizedGlyphTextComponent();
        sets.Fill("title", nameof(LocalizedTextComponent.SetBaseTag), title);
        ribbon.FindChild("Title")!.Add(title);
        var shine = new KVShinyMaterialManipulator { Enabled = false };
        ribbon.Add(shine);
        return shine;
    }

    private static SceneNode CreateBorderShine(SceneNode panel)
    {
        var shine = new BorderShine(panel.Rect.SizeDelta - new Vector2(12), 40).Compose();
        shine.IsActive = false;
        panel.Add(shine);

        // Ribbon and price lie over it.
        shine.SiblingIndex = 0;
        return shine;
    }
}
