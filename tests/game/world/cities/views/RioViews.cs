using Rackmoor;
using SkiaSharp;

namespace Tests.Game.World;

/// <summary>Rio on its postcard, and behind the cards of its shop.</summary>
internal static class RioViews
{
    private const float Street = ShopSkyline.Street;

    public static readonly SkylineLook Skyline = new(PastelHouses.Paint, Color.Hex("#8FE2DC"), Color.Hex("#FFF6D8"), [], PaintLandmarks);

    /// <summary>Early morning at the beach.</summary>
    public static void PaintPostcard(SKCanvas canvas)
    {
        Backdrop.Sky(canvas, (0, Color.Hex("#1FB4D8")), (0.34f, Color.Hex("#8FE6DC")), (0.56f, Color.Hex("#FFF0B0")), (0.68f, Color.Hex("#FFC08A")));
        Backdrop.Sun(canvas, new(330, 176), 26, Color.Hex("#FFFEEA"), Color.Hex("#FFE07A"));
        Backdrop.Cloud(canvas, new(60, 84), 38, Color.White, Color.Hex("#F6D2C8"));
        Backdrop.Cloud(canvas, new(448, 74), 34, Color.White, Color.Hex("#F6D2C8"));
        Backdrop.Hills(canvas, 232, 26, Color.Hex("#5FB8B0"));
        Backdrop.Water(canvas, 228, Color.Hex("#7FEBE0"), Color.Hex("#1593C8"), Color.Hex("#FFF3C0"));
        StatueMountain.Paint(canvas, new(150, 284), 0.5f);
        SugarLoaf.Paint(canvas, new(364, 284), 0.44f);
        Backdrop.Houses(canvas, PastelHouses.Paint, 6, (40, 300, 20), (128, 308, 18), (214, 300, 15));
        Yacht.Paint(canvas, new(300, 318), 34, Color.Hex("#FFC233"));
        Backdrop.Ground(canvas, 334, Color.Hex("#FFF9E6"), Color.Hex("#FFE2A8"));
        foreach (var (x, cloth) in new[] { (176f, "#FF4B5C"), (244, "#FFC21E"), (312, "#2F8BF0"), (380, "#1FBF8A") })
        {
            BeachUmbrella.Paint(canvas, new(x, 362 + x % 3 * 4), 20, Color.Hex(cloth), Color.Hex("#FF7AB0"));
        }

        FeatherPalm.Paint(canvas, new(66, 376), 150, FeatherPalm.Green);
        FeatherPalm.Paint(canvas, new(462, 378), 176, FeatherPalm.Green);
    }

    private static void PaintLandmarks(SKCanvas canvas)
    {
        StatueMountain.Paint(canvas, new(1520, Street + 66), 0.72f);
        SugarLoaf.Paint(canvas, new(590, Street + 44), 0.8f);
        TwinTowerChurch.Paint(canvas, new(120, Street + 20), 19);
        ShopSkyline.Plant(canvas, 12, 110, (foot, size) => FeatherPalm.Paint(canvas, foot, 1.5f * size, FeatherPalm.Green));
        ShopSkyline.Plant(canvas, 9, 80, (foot, size) => RoundTree.Paint(canvas, foot, size, size > 78 ? Color.Hex("#FFC92E") : Color.Hex("#F25CB0")));
    }
}
