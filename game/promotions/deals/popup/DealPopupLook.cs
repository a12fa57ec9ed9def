/*
 * Composes the popup's nodes and notes in a PromoSets which component receives which value of the
 * deal. Compose makes goods, words and price on the right, then has ComposeStage add the niche on
 * the left, and DealScreen.Create joins it all with the popup. Goods and price hang on the same
 * transaction key. The value under "stage" goes to the DealStage, which sets frame, light and air
 * together.
 */
using Korvelin.Rackmoor.Shop;
using Rackmoor;
using static Rackmoor.RKMProductInfoOperation;

namespace Korvelin.Rackmoor.Promos;

/// <summary>How the popup of all deals but the starter packs is composed: a picture on the left, and beside it what there is.</summary>
internal static class DealPopupLook
{
    /// <summary>
    /// Middles of the two columns. With widths of 316 and 366 they reach from -346 to -30 and from
    /// -13 to 353, which leaves 17 between them if both count from the same middle.
    /// </summary>
    private const float Left = -188;
    private const float Right = 170;

    public static SceneNode Compose()
    {
        // One and the same DealGoods is filled by the sets, placed in the panel and handed to the
        // screen. A second instance in any of these places would stay empty or unseen.
        var (sets, goods) = (new PromoSets(), new DealGoods(new(366, 220), 3, hasCoins: true) { Face = CardFace.Blue });
        var price = new ProductGlyphTextComponent { Operation = GetPrice };
        sets.Fill(PromoSets.Transaction, nameof(ITransactionDependent.SetTransactionId), goods);
        sets.Fill(PromoSets.Transaction, nameof(ITransactionDependent.SetTransactionId), price);
        var panel = Panel.Create("", null, Place.Centre(760, 560, 0, 6),
            sets.Words("label", new Label { Style = TextStyles.Headline with { Size = 34 }, MinSize = 16 }, Place.Centre(366, 44, Right, 190)),
            new SceneNode("Goods", Place.Centre(366, 318, Right, 2)) { goods },
            sets.Words("footer", new Label { Style = TextStyles.Body with { Size = 23 }, MinSize = 14 }, Place.Centre(366, 30, Right, -178)),
            PriceButton.Create(price, new() { actionId = "buy" }, isInCoins: false, Place.At(0.5f, 0, 290, 98, 0, -52)));
        // Comes after the panel is made, because the stage needs the panel's own Image: the deal's
        // stage name changes that frame too.
        panel.FindChild("Paper")!.Add(ComposeStage(sets, panel.GetComponent<Image>()!));
        DealScreen.Name(sets, panel.FindChild("Ribbon")!);
        return DealScreen.Create(sets, new PromoPopup { exitButtonParent = DealScreen.AddExit(panel) }, [goods], panel);
    }

    private static SceneNode ComposeStage(PromoSets sets, Image frame)
    {
        // Made ahead of the nodes, since the stage keeps references to the same rays and air that
        // are placed below.
        var (size, rays, air) = (DealStage.Size, new TurningRays { Speed = -6, Cover = 0.1f }, new ParticleSystem());
        var postcard = new SceneNode("Postcard", new RectTransform { SizeDelta = new(286, 282), AnchoredPosition = new(0, -16), LocalAngle = 4 })
        {
            new Image { Picture = PolaroidPaper.White, IsHitTarget = false },
            Show(sets, "postcard", new CityPolaroidAssetComponent(), Place.Centre(262, 196, 0, 30)),
            sets.Words("greeting", new Label { Style = TextStyles.Headline with { Size = 28 }, MinSize = 14 }, Place.Centre(256, 46, 0, -102)),
        };
        var stage = new DealStage { frame = frame, rays = rays, air = air, postcard = postcard };
        // DealStage knows "city", "winter" and "help". Any other name yields no sprite and leaves
        // frame, rays, postcard and air as they are.
        sets.Fill("stage", nameof(AssetComponent.SetAssetName), stage);
        // The rays turn on a square of 760, more than the niche's diagonal of about 507, so that
        // no corner goes bare. The masks cut rays and air off 3 inside the edge.
        return new("Stage", Place.Centre(size.X, size.Y, Left, 4))
        {
            new Image { IsHitTarget = false },
            stage,
            new SceneNode("Rays", Place.Fill(3, 3, 3, 3)) { new RectMask(), new SceneNode("Turning", Place.Centre(760, 760)) { rays } },
            Show(sets, "picture", new SpriteAssetComponent(), Place.Centre(330, 330, 0, -26)),
            Show(sets, "cue", new CueAssetComponent(), new RectTransform { SizeDelta = new(330, 17), AnchoredPosition = new(112, -18), LocalAngle = 102 }),
            postcard,
            new SceneNode("Air", Place.Fill(3, 3, 3, 3)) { new RectMask(), new SceneNode("Air", Place.Centre(0, 0)) { air, new ParticleGraphic() } },
            DealClock.Create(Place.At(0, 1, 172, 44, 34, -20)),
        };
    }

    /// <summary>A picture that is there only if the deal names one.</summary>
    private static SceneNode Show(PromoSets sets, string key, AssetComponent picture, RectTransform place)
    {
        sets.Fill(key, nameof(AssetComponent.SetAssetName), picture);
        return new("Picture", place) { new Image { IsHitTarget = false }, picture };
    }
}
