using System.Numerics;
using Rackmoor;
using SkiaSharp;

namespace Tests.Game.Economy;

/// <summary>The cities behind New York: nearer to the sun, with trees of their own.</summary>
internal static class FarSkylines
{
    private const float Street = ShopSkyline.Street;

    public static readonly SkylineLook Rio = new(PastelHouses.Paint, Color.Hex("#8FE2DC"), Color.Hex("#FFF6D8"), [], PaintRio);
    public static readonly SkylineLook Cairo = new(MudBrickHouses.Paint, Color.Hex("#C8698E"), Color.Hex("#FFC692"), [], PaintCairo);
    public static readonly SkylineLook Tokyo = new(IndigoHouses.Paint, Color.Hex("#6A3FA0"), Color.Hex("#E58CC8"), [], PaintTokyo);
    public static readonly SkylineLook Sydney = new(TerracedHouses.Paint, Color.Hex("#A9E2FF"), Color.Hex("#F4FDFF"), [], PaintSydney);

    private static void PaintRio(SKCanvas canvas)
    {
        StatueMountain.Paint(canvas, new(1520, Street + 66), 0.72f);
        SugarLoaf.Paint(canvas, new(590, Street + 44), 0.8f);
        TwinTowerChurch.Paint(canvas, new(120, Street + 20), 19);
        Plant(canvas, 12, 110, (foot, size) => FeatherPalm.Paint(canvas, foot, 1.5f * size, FeatherPalm.Green));
        Plant(canvas, 9, 80, (foot, size) => RoundTree.Paint(canvas, foot, size, size > 78 ? Color.Hex("#FFC92E") : Color.Hex("#F25CB0")));
    }

    private static void PaintCairo(SKCanvas canvas)
    {
        Mosque.Paint(canvas, new(610, Street + 6), 22);
        StonePyramid.Paint(canvas, new(1360, Street - 34), 21);
        StonePyramid.Paint(canvas, new(1590, Street - 4), 29);
        Minaret.Paint(canvas, new(120, Street + 16), 27);
        Plant(canvas, 12, 100, (foot, size) => FeatherPalm.Date(1.5f * size).Paint(canvas, foot, 1.5f * size));
    }

    private static void PaintTokyo(SKCanvas canvas)
    {
        Pagoda.Paint(canvas, new(610, Street + 24), 23);
        RedTower.Paint(canvas, new(1530, Street + 34), 21.5f);
        WhiteCastle.Paint(canvas, new(130, Street + 16), 18);
        Plant(canvas, 9, 80, (foot, size) => BlossomTree.Paint(canvas, foot, 1.1f * size, BlossomTree.Rose));
    }

    private static void PaintSydney(SKCanvas canvas)
    {
        SteelArchBridge.Paint(canvas, new(600, Street - 6), 21);
        OperaHouse.Paint(canvas, new(1540, Street - 4), 31);
        TurretTower.Paint(canvas, new(130, Street + 20), 17);
        Plant(canvas, 14, 150, (foot, size) => GumTree.Paint(canvas, foot, 1.1f * size));
        Plant(canvas, 9, 110, (foot, size) => BlossomTree.Paint(canvas, foot, size, Color.Hex("#A97BF5")));
    }

    /// <summary>A row of trees along the street that leaves the landmarks free.</summary>
    /// <param name="canvas">Where to paint.</param>
    /// <param name="seed">Chooses their places.</param>
    /// <param name="gap">The least between two; up to twice as much.</param>
    /// <param name="paint">Gets the foot and the size of each.</param>
    private static void Plant(SKCanvas canvas, int seed, int gap, Action<Vector2, float> paint)
    {
        var random = new Random(seed);
        for (var x = 0f; x < ShopSkyline.Width; x += gap + random.Next(gap))
        {
            if (x is not (> 30 and < 210 or > 430 and < 790 or > 1330 and < 1740))
            {
                paint(new(x, Street + 14 + random.Next(16)), 60 + random.Next(32));
            }
        }
    }
}
