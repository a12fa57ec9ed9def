/*
 * Builds the panel of one starter pack and hands the nodes it has placed to a
 * StarterPackAnimation. The constructor notes goods, sum and price in the sets under one key,
 * keeps those coins that fit the width, and puts together niche, goods row and price. The
 * Animation works on these same objects and is itself a component of the panel. It does nothing
 * until a StarterPackController has it create its sequence.
 */
using System.Collections.Immutable;
using System.Numerics;
using Korvelin.Rackmoor.Shop;
using Rackmoor;
using static Rackmoor.RKMProductInfoOperation;

namespace Korvelin.Rackmoor.Promos;

/// <summary>A panel with a pack on it: a chest of coins in a lit niche, the other goods below, and the price.</summary>
internal sealed class StarterPack
{
    /// <summary>
    /// The niche begins 14 below the panel's upper edge and ends at 14 + 322 = 336. The goods begin
    /// at 26 + 322 = 348, which leaves 12 between them.
    /// </summary>
    private const float NicheHeight = 322;
    private const float ChestSize = 246;
    /// <summary>
    /// Counted from the niche's middle. Its lower edge is at -322 / 2 = -161, so the chest stands
    /// just 1 above it.
    /// </summary>
    private const float Foot = -160;

    /// <summary>Of the coins that lie around the chest: the place from its foot, the size, and how it leans.</summary>
    private static readonly ImmutableArray<(float X, float Y, float Size, float Angle)> LyingCoins =
    [
        (-182, 26, 66, -8), (186, 28, 66, 8), (-226, 15, 62, 6), (228, 16, 62, -6), (-146, 12, 66, -4), (150, 11, 66, 5), (-244, 3, 58, -5), (264, 4, 56, 6), (-194, 2, 68, 4), (200, 1, 68, -3), (-150, -4, 60, 7),
    ];

    /// <summary>Of those in the air.</summary>
    private static readonly ImmutableArray<(float X, float Y, float Size, float Angle)> FlyingCoins =
    [
        (-190, 34, 50, -24), (-164, -22, 34, 30), (196, 42, 54, 28), (168, -14, 34, -20), (-262, 58, 36, 40), (274, 66, 38, -35), (-286, -8, 30, 12), (292, -2, 28, 12),
    ];

    private readonly Image light = new() { Picture = new SoftGlow(Color.Hex("#FFE9A0")), IsHitTarget = false };
    /// <summary>
    /// The alpha of 0.5 is also where the fade-in ends: the animation reads it from here before it
    /// sets the rays to 0.
    /// </summary>
    private readonly TurningRays rays = new() { Color = Color.Hex("#FFD25E").WithAlpha(0.5f), Speed = -6, Cover = 0.1f };
    /// <summary>
    /// Does not play by itself. The animation starts it once the chest has grown to its full size.
    /// </summary>
    private readonly ParticleSystem sparks;
    private readonly CanvasGroup priceGroup = new();

    /// <param name="sets">Collect what the offer fills.</param>
    /// <param name="number">Stands behind the names that it is filled and bought by, when there are two.</param>
    /// <param name="size">Of the panel.</param>
    /// <param name="frame">The panel's.</param>
    /// <param name="wall">The niche's colour.</param>
    /// <param name="colour">The chest's.</param>
    /// <param name="face">Of the goods' cards.</param>
    public StarterPack(PromoSets sets, string number, Vector2 size, PanelFrame frame, Color wall, Chest colour, CardFace face)
    {
        // An empty number leaves the bare transaction key and "buy". Otherwise the same ending
        // goes to both, so that what is shown and what is bought belong to one pack.
        var (inside, key) = (size.X - 62, PromoSets.Transaction + number);
        Goods = new(new(158, 148), 6, hasCoins: false) { Face = face };
        sets.Fill(key, nameof(ITransactionDependent.SetTransactionId), Goods);
        sparks = new() { Effect = Spark.Twinkle(new(inside * 0.42f, NicheHeight * 0.36f), 9), PlaysAtOnce = false };
        var chest = new PackChest(colour, ChestSize, new(0, Foot));
        var sum = sets.Text(new() { productId = ProductIds.Coins, Operation = GetAmount }, new Label { Style = ShopCards.Sum(70), MinSize = 30 }, Place.Centre(320, 90, 0, Foot + 32), key);
        // A panel 500 wide has 438 inside, so lying coins need a distance below 219 - 40 = 179
        // from the middle: of the eleven, those at -146, 150 and -150 stay. The 40 is more than
        // half of the largest coin, 34, which keeps them off the niche's sides.
        var coins = LyingCoins.Where(coin => Math.Abs(coin.X) < inside / 2 - 40).Select(coin => CreateCoin("shops/cards/lying_coin.webp", coin, Foot)).ToArray();
        // The ground is 0 here, so these heights count from the niche's middle and not from the
        // chest's foot. At 438 inside the limit is 199, and four coins stay.
        var flying = FlyingCoins.Where(coin => Math.Abs(coin.X) < inside / 2 - 20).Select(coin => CreateCoin("icons/coin.webp", coin, 0)).ToArray();
        var shadow = new SceneNode("Shadow", Place.Centre(ChestSize * 1.5f, 60, 8, Foot + 6)) { new Image { Picture = new SoftGlow(wall.Shade(-6, 1.1f, 0.28f)), IsHitTarget = false } };
        // Both shines start switched off, because switching one on is what starts its sweep. The
        // animation does so when the light reaches the last but one of the cards.
        var coinShine = new KVShinyMaterialManipulator { Enabled = false };
        var chestShine = new KVShinyMaterialManipulator { Enabled = false };
        chest.Node.Add(chestShine);
        // The full name is needed because Panel alone means the property below, and Rackmoor alone
        // the namespace around this class. Order in the niche is depth: flying coins lie under the
        // rim, while shadow, chest, lying coins and sum lie over it.
        Panel = global::Rackmoor.Panel.Create("", null, Place.Centre(size.X, size.Y),
            new SceneNode("Goods", Place.At(0.5f, 1, inside, 148, 0, -26 - NicheHeight)) { Goods },
            new SceneNode("Niche", Place.At(0.5f, 1, inside, NicheHeight, 0, -14))
            {
                new Image { Picture = new Niche(wall), IsHitTarget = false },
                new SceneNode("Rays", Place.Fill(3, 3, 3, 3)) { new RectMask(), new SceneNode("Turning", Place.Centre(900, 900, 0, -30)) { rays } },
                new SceneNode("Light", Place.Centre(520, 420, 0, -10)) { light },
                new SceneNode("Sparks", Place.Centre(0, 0, 0, 20)) { sparks, new ParticleGraphic() },
                flying,
                new SceneNode("Rim", Place.Fill()) { new Image { Picture = new NicheRim(wall), IsHitTarget = false } },
                shadow,
                chest.Node,
                new SceneNode("Coins", Place.Fill()) { coinShine, coins },
                sum,
            },
            new SceneNode("Price", Place.At(0.5f, 0, 310, 104, 0, -54)) { priceGroup, CreatePrice(sets, key, "buy" + number) });
        Panel.GetComponent<Image>()!.Picture = frame;
        // The shadow goes in with the coins so that it grows along with the chest. By the default
        // durations these start at 0.4 * 1.25 = 0.5 s, the sum at 0.9 and the price at 1.15.
        Animation = new()
        {
            products = Goods,
            centerImage = chest,
            coins = [shadow, .. coins, .. flying],
            amountLabels = [sum],
            finalCanvasGroups = [priceGroup],
            particleSystems = [sparks],
            safeShinyMaterialManipulator = chestShine,
            coinsAmountShinyMaterialManipulator = coinShine,
            backgroundLightImage = light,
            backgroundRays = rays,
        };
        Panel.Add(Animation);
    }

    public SceneNode Panel { get; }

    /// <summary>
    /// Found by name at each call, so the names "Paper" and "Niche" must stay as they are in the
    /// panel.
    /// </summary>
    public SceneNode Niche => Panel.FindChild("Paper")!.FindChild("Niche")!;

    /// <summary>
    /// The animation goes through its cards when the sequence is created, so cards that come later
    /// are not revealed by it.
    /// </summary>
    public DealGoods Goods { get; }

    public StarterPackAnimation Animation { get; }

    private static SceneNode CreatePrice(PromoSets sets, string key, string action)
    {
        var price = new ProductGlyphTextComponent { Operation = GetPrice };
        sets.Fill(key, nameof(ITransactionDependent.SetTransactionId), price);
        return PriceButton.Create(price, new() { actionId = action }, isInCoins: false, Place.Centre(310, 104));
    }

    /// <summary>
    /// With the foot as ground, the coin (-182, 26, 66, -8) stands at -182 and 26 - 160 = -134, is
    /// 66 wide and leans by -8.
    /// </summary>
    private static SceneNode CreateCoin(string picture, (float X, float Y, float Size, float Angle) coin, float ground)
    {
        var place = Place.Centre(coin.Size, coin.Size, coin.X, coin.Y + ground);
        place.LocalAngle = coin.Angle;
        return new("Coin", place) { new KVShinyImage { Picture = new Turnable(new ImageFile(picture)), IsHitTarget = false } };
    }
}
