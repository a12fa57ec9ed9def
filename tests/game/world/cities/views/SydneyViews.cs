using Rackmoor;
using SkiaSharp;

namespace Tests.Game.World;

/// <summary>Sydney on its postcard, and behind the cards of its shop.</summary>
internal static class SydneyViews
{
    private const float Street = ShopSkyline.Street;

    public static readonly SkylineLook Skyline = new(TerracedHouses.Paint, Color.Hex("#A9E2FF"), Color.Hex("#F4FDFF"), [], PaintLandmarks);

    /// <summary>A bright summer day in the harbour.</summary>
    public static void PaintPostcard(SKCanvas canvas)
    {
        Backdrop.Sky(canvas, (0, Color.Hex("#1E7FE8")), (0.36f, Color.Hex("#6CC4FA")), (0.66f, Color.Hex("#DDF8FF")));
        Backdrop.Sun(canvas, new(432, 62), 25, Color.Hex("#FFFFF0"), Color.Hex("#FFE98A"));
        Backdrop.Cloud(canvas, new(92, 66), 38, Color.White, Color.Hex("#CFE8FA"));
        Backdrop.Cloud(canvas, new(300, 96), 30, Color.White, Color.Hex("#CFE8FA"));
        Backdrop.Hills(canvas, 236, 18, Color.Hex("#7FCBB8"));
        Backdrop.Ground(canvas, 236, Color.Hex("#D3F7C4"), Color.Hex("#46C2A2"));
        Backdrop.Houses(canvas, new HarbourTowers(new(_ => true)).Paint, 5, (250, 258, 15), (330, 262, 16), (412, 258, 15), (490, 264, 16));
        Backdrop.Water(canvas, 268, Color.Hex("#8FF0EA"), Color.Hex("#1286CC"), Color.Hex("#F2FFFA"));
        SteelArchBridge.Paint(canvas, new(150, 292), 15);
        OperaHouse.Paint(canvas, new(356, 334), 24);
        Yacht.Paint(canvas, new(176, 366), 58, Color.Hex("#FF5A6E"));
        Yacht.Paint(canvas, new(64, 360), 78, Color.Hex("#FFC233"));
        FeatherPalm.Paint(canvas, new(486, 388), 150, FeatherPalm.Green);
    }

    private static void PaintLandmarks(SKCanvas canvas)
    {
        SteelArchBridge.Paint(canvas, new(600, Street - 6), 21);
        OperaHouse.Paint(canvas, new(1540, Street - 4), 31);
        TurretTower.Paint(canvas, new(130, Street + 20), 17);
        ShopSkyline.Plant(canvas, 14, 150, (foot, size) => GumTree.Paint(canvas, foot, 1.1f * size));
        ShopSkyline.Plant(canvas, 9, 110, (foot, size) => BlossomTree.Paint(canvas, foot, size, Color.Hex("#A97BF5")));
    }
}
