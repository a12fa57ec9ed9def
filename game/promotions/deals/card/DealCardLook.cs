using Korvelin.Rackmoor.Shop;
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>How a deal's card in the shop is composed: its picture, how long it lasts, and all that it gives.</summary>
internal static class DealCardLook
{
    private const float ClockBottom = 94;
    private const float GoodsHeight = 212;
    private const float GoodsBottom = 106;
    private const float LargestPicture = 176;

    /// <summary>The share of a picture's height that is not empty.</summary>
    private const float PictureShare = 0.8f;

    public static void Compose(OfferCard card)
    {
        var picture = card.Picture(Place.At(0.5f, 1, LargestPicture, LargestPicture, 0, -ClockBottom));
        var goods = new DealGoods(new(262, 92), 3, hasCoins: true);
        goods.Laid += () => FitPicture(picture.Rect, goods);
        card.Fill(PromoSets.Transaction, nameof(ITransactionDependent.SetTransactionId), goods);
        card.Add(
            picture,
            card.Words("title", 29, Place.At(0.5f, 1, 264, 44, 0, -13)),
            DealClock.Create(Place.At(0.5f, 1, 166, 36, 10, -58)),
            new SceneNode("Goods", Place.At(0.5f, 0, 262, GoodsHeight, 0, GoodsBottom)) { goods },
            card.Price(isInCoins: false, Place.At(0.5f, 0, 226, 74, 0, 22)));
    }

    /// <summary>It fills the room that a deal's goods leave below the clock.</summary>
    private static void FitPicture(RectTransform picture, DealGoods goods)
    {
        var goodsTop = goods.Cards.Max(card => card.Node.Rect.AnchoredPosition.Y + card.Node.Rect.SizeDelta.Y / 2);
        var room = ShopSections.CardHeight - GoodsBottom - GoodsHeight / 2 - goodsTop - ClockBottom;
        var size = Math.Min(LargestPicture, room / PictureShare);
        picture.SizeDelta = new(size);
        picture.AnchoredPosition = new(0, -ClockBottom - (room - size) / 2);
    }
}
