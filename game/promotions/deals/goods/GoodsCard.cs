using System.Numerics;
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>One thing that a deal gives: its picture, and how much of it.</summary>
public sealed class GoodsCard : SceneComponent
{
    private static readonly CardFace Face = new(Color.Hex("#E6DAFB"), Color.Hex("#BFA3F0"));

    public required CanvasGroup group;

    /// <summary>Sweeps over the picture.</summary>
    public required KVShinyMaterialManipulator pictureShine;

    /// <summary>Sweeps over the whole card.</summary>
    public required KVShinyMaterialManipulator cardShine;

    public static SceneNode Create(string product, string transaction, Vector2 size)
    {
        var (face, picture) = (new KVShinyImage { Picture = Face }, new KVShinyImage { IsHitTarget = false });
        var icon = new SceneNode("Picture", Place.Centre(size.Y * 0.64f, size.Y * 0.64f, 0, size.Y * 0.13f)) { picture };
        var label = new Label { Style = TextStyles.Heading(size.Y * 0.245f, Color.White, Color.Hex("#45208F")), MinSize = 12 };
        if (CuesService.TryGetCueDataByProductId(product, out var cue))
        {
            picture.Sprite = SmallCueCard.CreateSprite(cue);
            label.Text = cue.LocalizedName;
        }
        else
        {
            picture.Sprite = RewardService.Instance.productVisuals.GetVisualForProductByID(product)?.Sprite;
            label.Text = GetAmount(product, transaction);
        }

        var card = new GoodsCard { group = new(), pictureShine = CreateShine(picture), cardShine = CreateShine(face) };
        return new("Goods", Place.Centre(size.X, size.Y))
        {
            face,
            card.group,
            card,
            new Button(),
            card.cardShine,
            new SceneNode("Light", Place.Centre(size.Y, size.Y, 0, size.Y * 0.1f)) { new Image { Picture = new SoftGlow(Color.White), IsHitTarget = false } },
            icon,
            new SceneNode("Amount", Place.Bottom(size.Y * 0.3f, size.Y * 0.03f)) { new SceneNode("Text", Place.Fill(5, 0, 5)) { label } },
        };
    }

    private static string GetAmount(string product, string transaction) =>
        product == ProductIds.InfiniteLives ? RKMPromoProductDelegate.GetDuration(product, transaction) : $"+{PromoManager.ProductInfoDelegate.GetAmount(product, transaction)}";

    /// <summary>It sweeps once each time it is switched on.</summary>
    private static KVShinyMaterialManipulator CreateShine(KVShinyImage image) => new() { graphics = [image], Enabled = false };
}
