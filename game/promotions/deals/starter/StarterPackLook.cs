/*
 * Builds the popup for a single starter pack and the one for a pair. Each method makes its own
 * PromoSets and passes that same one to the packs, the title and the screen, so one instance
 * serves the whole popup. The packs' animations and the shines go to a controller, and the popup
 * gets that controller: as it starts, it runs the controller's StartAnimations. The shines are
 * attached switched off.
 */
using System.Numerics;
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>How the popups of starter packs are composed.</summary>
internal static class StarterPackLook
{
    private static readonly Color Purple = Color.Hex("#7136D8");
    private static readonly CardFace Lilac = new(Color.Hex("#E6DAFB"), Color.Hex("#BFA3F0"));
    private static readonly Color Blue = Color.Hex("#2B62D6");

    public static SceneNode ComposeOne()
    {
        var sets = new PromoSets();
        var pack = new StarterPack(sets, "", new(900, 600), PanelFrame.Purple, Purple, Chest.Blue, Lilac);
        pack.Panel.Rect.AnchoredPosition = new(0, 10);
        pack.Niche.Add([CreateLabel(sets, Place.At(0.5f, 1, 400, 42, 0, -30)), DealClock.Create(Place.At(0, 1, 172, 44, 40, -32))]);
        var controller = new StarterPackDeal1Controller
        {
            starterPackAnimation = pack.Animation,
            titleShinyMaterialManipulator = AddShine(DealScreen.Name(sets, pack.Panel.FindChild("Ribbon")!)),
            borderShines = [AddBorderShine(pack.Panel)],
        };
        pack.Panel.Add(controller);
        return DealScreen.Create(sets, new StarterPackDeal1Popup { exitButtonParent = DealScreen.AddExit(pack.Panel), starterPackController = controller }, [pack.Goods], pack.Panel);
    }

    /// <summary>Two packs under one ribbon. The dearer one stands on the left.</summary>
    public static SceneNode ComposeTwo()
    {
        var sets = new PromoSets();
        var (dear, cheap) = (new StarterPack(sets, "", new(700, 600), PanelFrame.Purple, Purple, Chest.Gold, Lilac), new StarterPack(sets, "_2", new(700, 600), PanelFrame.Blue, Blue, Chest.Blue, CardFace.Blue));
        // The centres lie 736 apart and the panels are 700 wide, which leaves a gap of 36 between
        // them.
        foreach (var (pack, x) in new[] { (dear, -368f), (cheap, 368f) })
        {
            pack.Panel.Rect.AnchoredPosition = new(x, 0);
            // Each pack brings a ribbon of its own. Both must go, since the title stands on the
            // shared one made below.
            pack.Panel.FindChild("Ribbon")!.DestroyNow();
        }

        dear.Niche.Add(DealClock.Create(Place.At(0, 1, 172, 44, 40, -20)));
        var (separator, ribbon) = (new Image { Picture = new SoftGlow(Color.Hex("#FFE9A0")), IsHitTarget = false }, Ribbon.Create("", Place.Centre(480, 92, 0, 318)));
        // For the controller, deal 1 is the cheap pack on the right and deal 2 the dear one on the
        // left. It sits on the dear panel, yet holds the animations of both.
        var controller = new StarterPackDeal2Controller
        {
            starterPackDeal1Animation = cheap.Animation,
            starterPackDeal2Animation = dear.Animation,
            titleShinyMaterialManipulator = AddShine(DealScreen.Name(sets, ribbon)),
            borderShines = [AddBorderShine(dear.Panel)],
            uiSeparator = separator,
        };
        dear.Panel.Add(controller);
        // Later nodes lie over earlier ones: the separator comes first, beneath both panels, and
        // the ribbon last, above them.
        return DealScreen.Create(
            sets,
            new StarterPackDeal2Popup { exitButtonParent = DealScreen.AddExit(cheap.Panel), starterPackController = controller },
            [dear.Goods, cheap.Goods],
            new SceneNode("Separator", Place.Centre(90, 640)) { separator },
            dear.Panel,
            cheap.Panel,
            ribbon);
    }

    private static SceneNode CreateLabel(PromoSets sets, RectTransform place) =>
        sets.Words("label", new Label { Style = TextStyles.Counter with { Size = 29, Outline = Purple.Shade(-6, 1, 0.45f) }, MinSize = 16 }, place);

    private static KVShinyMaterialManipulator AddShine(SceneNode ribbon)
    {
        var shine = new KVShinyMaterialManipulator { Enabled = false };
        ribbon.Add(shine);
        return shine;
    }

    private static SceneNode AddBorderShine(SceneNode panel)
    {
        // The shine is 12 smaller than the panel each way: 900 by 600 gives 888 by 588. So the
        // panel must have its size before this is called.
        var shine = new BorderShine(panel.Rect.SizeDelta - new Vector2(12), 40).Compose();
        shine.IsActive = false;
        panel.Add(shine);

        // Ribbon and price lie over it.
        shine.SiblingIndex = 0;
        return shine;
    }
}
