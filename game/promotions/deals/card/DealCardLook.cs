using Korvelin.Rackmoor.Shop;
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>How a deal's card in the shop is composed: its picture, how long it lasts, and all that it gives.</summary>
internal static class DealCardLook
{
    public static void Compose(OfferCard card)
    {
        var goods = new DealGoods(new(262, 92), 3, hasCoins: true);
        card.Fill(PromoSets.Transaction, nameof(ITransactionDependent.SetTransactionId), goods);
        card.Add(
            card.Picture(Place.At(0.5f, 1, 212, 212, 0, -74)),
            card.Words("title", 29, Place.At(0.5f, 1, 264, 44, 0, -13)),
            DealClock.Create(Place.At(0.5f, 1, 166, 36, 10, -58)),
            new SceneNode("Goods", Place.At(0.5f, 0, 262, 212, 0, 106)) { goods },
            card.Price(isInCoins: false, Place.At(0.5f, 0, 226, 74, 0, 22)));
    }
}
