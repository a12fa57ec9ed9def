/*
 * Builds the card for one product of a deal and keeps hold of the parts that an animation drives.
 * Create takes sprite and text from the cue data if the product is a cue, and otherwise from the
 * product visuals and GetAmount, then arranges them by the shape of the place it is given. The
 * GoodsCard itself becomes a component of the returned node, so its Transform moves the whole
 * card. StarterPackAnimation fades the group, scales the card and later switches on both shines.
 */
using Korvelin.Rackmoor.Shop;
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>One thing that a deal gives: its picture, and how much of it.</summary>
public sealed class GoodsCard : SceneComponent
{
    private const float NameSize = 26;

    public required CanvasGroup group;

    /// <summary>Sweeps over the picture.</summary>
    public required KVShinyMaterialManipulator pictureShine;

    /// <summary>Sweeps over the whole card.</summary>
    public required KVShinyMaterialManipulator cardShine;

    public static SceneNode Create(string product, string transaction, CardFace face, RectTransform place)
    {
        var (width, height) = (place.SizeDelta.X, place.SizeDelta.Y);
        var (ground, picture) = (new KVShinyImage { Picture = face }, new KVShinyImage { IsHitTarget = false });
        // Wide is more than twice the height: 366 by 70 is, 158 by 148 is not. Low counts only for
        // a card that is not wide.
        var (isWide, isLow) = (width > 2 * height, height < 90);
        // At 158 by 148 a heading gets 148 * 0.245 = 36.26, which a cue's name then lowers to 26.
        var label = new Label { Style = product == ProductIds.Coins ? ShopCards.Sum(height * 0.5f) : TextStyles.Heading(height * (isWide ? 0.5f : isLow ? 0.36f : 0.245f), Color.White, face.Edge.Shade(4, 1.9f, 0.47f)), MinSize = 12 };
        if (CuesService.TryGetCueDataByProductId(product, out var cue))
        {
            // A name is longer than a number.
            label.Style = label.Style with { Size = Math.Min(label.Style.Size, NameSize) };
            (picture.Sprite, label.Text) = (SmallCueCard.CreateSprite(cue), cue.LocalizedName);
        }
        else
        {
            (picture.Sprite, label.Text) = (RewardService.Instance.productVisuals.GetVisualForProductByID(product)?.Sprite, GetAmount(product, transaction));
        }

        // What has a row to itself is written beside its picture, and a narrow card has no room for a name.
        var isBare = cue is not null && width < 150;
        // A cue on a card 149 wide shows its picture alone, and at 150 it has its name too.
        // Amounts stay at any width.
        label.Enabled = !isBare;
        var icon = isBare ? Place.Centre(height * 0.84f, height * 0.84f) : isWide ? Place.Centre(height * 0.8f, height * 0.8f, -width * 0.27f) : Place.Centre(height * 0.64f, height * 0.64f, 0, height * 0.15f);
        var text = isWide ? Place.Fill(width * 0.4f, 0, width * 0.06f) : Place.Fill(5, height * 0.03f, 5, height * (isLow ? 0.6f : 0.67f));
        var card = new GoodsCard { group = new(), pictureShine = CreateShine(picture), cardShine = CreateShine(ground) };
        // The glow takes its place from the icon, so it stays centred on the picture in each of
        // the three layouts.
        return new("Goods", place)
        {
            ground,
            card.group,
            card,
            new Button(),
            card.cardShine,
            new SceneNode("Light", Place.Centre(height, height, icon.AnchoredPosition.X, icon.AnchoredPosition.Y)) { new Image { Picture = new SoftGlow(Color.White), IsHitTarget = false } },
            new SceneNode("Picture", icon) { picture, card.pictureShine },
            new SceneNode("Amount", text) { label },
        };
    }

    /// <summary>
    /// Coins give the bare amount, infinite lives a duration, and the rest a plus before the
    /// amount, such as "+3".
    /// </summary>
    private static string GetAmount(string product, string transaction) => product switch
    {
        ProductIds.InfiniteLives => RKMPromoProductDelegate.GetDuration(product, transaction),
        ProductIds.Coins => PromoManager.ProductInfoDelegate.GetAmount(product, transaction),
        _ => $"+{PromoManager.ProductInfoDelegate.GetAmount(product, transaction)}",
    };

    /// <summary>It sweeps once each time it is switched on.</summary>
    private static KVShinyMaterialManipulator CreateShine(KVShinyImage image) => new() { graphics = [image], Enabled = false };
}
