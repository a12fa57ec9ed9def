/*
 * Builds the blueprints of the shop's cards. CreateTemplates pairs each name with a composing
 * method, and Create wraps that method in a factory that makes an OfferCard, lets the method fill
 * it and calls Finish. While parts are made, the OfferCard collects the labels that follow the
 * ground's colour and the targets that an offer sets by key. Finish hands the labels to the
 * ground, so a label made after it would not be recoloured.
 */
using Korvelin.Rackmoor.Promos;
using Korvelin.Shop;
using Rackmoor;
using static Rackmoor.RKMProductInfoOperation;

namespace Korvelin.Rackmoor.Shop;

/// <summary>The templates of the shop's cards. Offers choose one by its name, and fill it.</summary>
public static class ShopCards
{
    /// <summary>A picture's file has so much room around the thing itself.</summary>
    private const float Around = 1.28f;

    /// <summary>
    /// Offers ask for these names, so a renamed template is no longer found by them. Both kinds of
    /// lives share one layout: the refill shows an amount and costs coins, the endless ones show a
    /// duration and are paid in the store.
    /// </summary>
    public static Blueprint[] CreateTemplates() =>
    [
        Create("ShopCoinsCard", ComposeCoins),
        Create("ShopCoinsLargeCard", ComposeManyCoins),
        Create("ShopPackCard", ComposePack),
        Create("ShopRefillCard", card => ComposeLives(card, new() { productId = ProductIds.LifeRefill, Operation = GetAmount, OriginalString = "x{0}" }, isInCoins: true)),
        Create("ShopEndlessLivesCard", card => ComposeLives(card, new() { productId = ProductIds.InfiniteLives, Operation = GetDuration }, isInCoins: false)),
        Create("ShopCueCard", ComposeCue),
        Create("DealCard", DealCardLook.Compose),
    ];

    /// <summary>Sums and amounts, in gold.</summary>
    public static TextStyle Sum(float size) => TextStyles.Heading(size, Color.Hex("#FFF8D2"), Color.Hex("#6E2E06")) with { LowerColor = Color.Hex("#FFCB3D"), OutlineWidth = 0.17f };

    /// <summary>
    /// The OfferCard is made inside the factory because it holds the root and the labels of one
    /// card; sharing it would pile the parts of several cards onto one root.
    /// </summary>
    private static Blueprint Create(string name, Action<OfferCard> compose) => new(name, () =>
    {
        var card = new OfferCard();
        compose(card);
        return card.Finish();
    })
    { Settings = [new CardShape(ShopSections.CardWidth)] };

    /// <summary>
    /// The picture is 156 * 1.28 = 199.68 wide, so that the thing within its empty margin appears
    /// about 156 wide. Sum sets a lower colour, which makes OfferCard.Text leave the label out of
    /// those recoloured by the ground: amounts stay gold on any card.
    /// </summary>
    private static void ComposeCoins(OfferCard card) => card.Add(
        card.Picture(Place.At(0.5f, 1, 156 * Around, 156 * Around, 0, -16)),
        card.Name(27, Place.At(0.5f, 1, 262, 40, 0, -11)),
        card.Text(new() { productId = ProductIds.Coins, Operation = GetAmount }, Sum(36), Place.At(0, 0, 130, 54, 14, 20)),
        card.Price(isInCoins: false, Place.At(1, 0, 130, 58, -16, 20)));

    /// <summary>
    /// Heights count from the bottom edge here: the button takes up 22 to 96, so the amount starts
    /// above it at 118.
    /// </summary>
    private static void ComposeManyCoins(OfferCard card) => card.Add(
        card.Picture(Place.At(0.5f, 1, 262 * Around, 262 * Around, 0, -36)),
        card.Name(31, Place.At(0.5f, 1, 264, 44, 0, -14)),
        card.Text(new() { productId = ProductIds.Coins, Operation = GetAmount }, Sum(64), Place.At(0.5f, 0, 264, 80, 0, 118)),
        card.Price(isInCoins: false, Place.At(0.5f, 0, 226, 74, 0, 22)));

    private static void ComposePack(OfferCard card)
    {
        (Picture Icon, string Product)[] boosters =
        [
            (Icons.ExtraShots, ProductIds.ExtraShots), (Icons.Undo, ProductIds.Undo), (Icons.AimBoost, ProductIds.AimBoost), (Icons.MoveBall, ProductIds.Reposition),
        ];
        var plate = new SceneNode("Boosters", Place.At(0.5f, 0, 262, 78, 0, 162)) { new Image { Picture = new CardInset(), IsHitTarget = false } };
        // Four boosters stand 64 apart at -96, -32, 32 and 96, centred on the plate. A fifth would
        // land at 160, beyond the plate's half width of 131, so adding one means new spacing.
        for (var i = 0; i < boosters.Length; i++)
        {
            var (icon, product) = boosters[i];
            plate.Add(new SceneNode("Booster", Place.Centre(48, 48, -96 + i * 64, 10)) { new Image { Picture = icon, IsHitTarget = false } });
            plate.Add(card.Text(new() { productId = product, Operation = GetAmount }, card.Lettering(25), Place.Centre(60, 30, -96 + i * 64, -23)));
        }

        // From the bottom up, the button ends at 96, the time plate fills 108 to 152 and the
        // boosters 162 to 240; making one taller means moving those above it.
        card.Add(
            card.Picture(Place.At(0.5f, 1, 318, 238, 0, -36)),
            card.Name(31, Place.At(0.5f, 1, 264, 44, 0, -14)),
            card.Text(new() { productId = ProductIds.Coins, Operation = GetAmount }, Sum(50), Place.At(0.5f, 1, 264, 60, 0, -236)),
            plate,
            new SceneNode("Time", Place.At(0.5f, 0, 190, 44, 0, 108))
            {
                new Image { Picture = new CardInset(), IsHitTarget = false },
                new SceneNode("Heart", Place.At(0, 0.5f, 54, 54, -12, 1)) { new Image { Picture = Icons.EndlessHeart, IsHitTarget = false } },
                card.Text(new() { productId = ProductIds.InfiniteLives, Operation = GetDuration }, card.Lettering(27), Place.Fill(34, 0, 8)),
            },
            card.Price(isInCoins: false, Place.At(0.5f, 0, 226, 74, 0, 22)));
    }

    /// <summary>
    /// The amount must be a new component for each card, which is why the callers create it inside
    /// their lambdas.
    /// </summary>
    private static void ComposeLives(OfferCard card, ProductGlyphTextComponent amount, bool isInCoins) => card.Add(
        card.Picture(Place.At(0.5f, 1, 250, 250, 0, -76)),
        card.Name(31, Place.At(0.5f, 1, 264, 44, 0, -14)),
        card.Text(amount, Sum(64), Place.At(0.5f, 0, 264, 80, 0, 122)),
        card.Price(isInCoins, Place.At(0.5f, 0, 226, 74, 0, 22)));

    private static void ComposeCue(OfferCard card)
    {
        // The ratings are made before the cue, which needs their component to fill them when its
        // product is set.
        var statistics = CueVisualStatistics.Create(Place.At(0.5f, 0, 250, CueVisualStatistics.Height, 0, 74), card.Lettering(17), card.Lettering(18));
        var cue = new OfferedCue { statistics = statistics.GetComponent<CueVisualStatistics>()! };
        // The cue takes the key that other cards give to their picture, so an offer fills it in
        // the same way, but the name is looked up as a cue's product id. An unknown id gives no
        // sprite and leaves the ratings as they were.
        card.Fill("picture", nameof(AssetComponent.SetAssetName), cue);
        card.Add(
            new SceneNode("Cue", Place.At(0.5f, 1, OfferedCue.Size.X, OfferedCue.Size.Y, 0, -43)) { new Image { IsHitTarget = false }, cue },
            card.Name(26, Place.At(0.5f, 1, 262, 38, 0, -9)),
            statistics,
            card.Price(isInCoins: true, Place.At(0.5f, 0, 190, 54, 0, 17)));
    }
}
