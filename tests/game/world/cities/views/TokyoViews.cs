using Rackmoor;
using SkiaSharp;

namespace Tests.Game.World;

/// <summary>Tokyo on its postcard, and behind the cards of its shop.</summary>
internal static class TokyoViews
{
    private const float Street = ShopSkyline.Street;

    public static readonly SkylineLook Skyline = new(IndigoHouses.Paint, Color.Hex("#6A3FA0"), Color.Hex("#E58CC8"), [], PaintLandmarks);

    /// <summary>Blossom at sunrise.</summary>
    public static void PaintPostcard(SKCanvas canvas)
    {
        Backdrop.Sky(canvas, (0, Color.Hex("#7C8CF2")), (0.3f, Color.Hex("#D6A8EC")), (0.52f, Color.Hex("#FFC9D8")), (0.68f, Color.Hex("#FFE9C8")));
        Backdrop.Sun(canvas, new(80, 84), 26, Color.Hex("#FFF6EA"), Color.Hex("#FF9A8A"));
        Backdrop.Cloud(canvas, new(452, 66), 34, Color.White, Color.Hex("#F4C2DC"));
        SnowMountain.Paint(canvas, new(306, 256), 300);
        Backdrop.Ground(canvas, 250, Color.Hex("#FFD9E2"), Color.Hex("#EDA9CC"));
        Backdrop.Houses(canvas, new NeonTowers(new(_ => true)).Paint, 4, (30, 276, 16), (470, 274, 16));
        Backdrop.Houses(canvas, IndigoHouses.Paint, 4, (214, 286, 15), (292, 282, 14), (386, 286, 15));
        Backdrop.Water(canvas, 298, Color.Hex("#A8DCFA"), Color.Hex("#3F7FD6"), Color.Hex("#FFE3EE"));
        ShrineGate.Paint(canvas, new(352, 324), 16);
        Backdrop.Ground(canvas, 352, Color.Hex("#FFE4E8"), Color.Hex("#F2AFCB"));
        Pagoda.Paint(canvas, new(136, 352), 23);
        foreach (var (x, y, size) in new[] { (36f, 376f, 116f), (246, 380, 66), (478, 382, 128) })
        {
            BlossomTree.Paint(canvas, new(x, y), size, BlossomTree.Rose);
        }
    }

    private static void PaintLandmarks(SKCanvas canvas)
    {
        Pagoda.Paint(canvas, new(610, Street + 24), 23);
        RedTower.Paint(canvas, new(1530, Street + 34), 21.5f);
        WhiteCastle.Paint(canvas, new(130, Street + 16), 18);
        ShopSkyline.Plant(canvas, 9, 80, (foot, size) => BlossomTree.Paint(canvas, foot, 1.1f * size, BlossomTree.Rose));
    }
}
