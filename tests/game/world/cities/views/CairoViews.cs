using Rackmoor;
using SkiaSharp;

namespace Tests.Game.World;

/// <summary>Cairo on its postcard, and behind the cards of its shop.</summary>
internal static class CairoViews
{
    private const float Street = ShopSkyline.Street;

    public static readonly SkylineLook Skyline = new(MudBrickHouses.Paint, Color.Hex("#C8698E"), Color.Hex("#FFC692"), [], PaintLandmarks);

    /// <summary>The last light in the desert.</summary>
    public static void PaintPostcard(SKCanvas canvas)
    {
        Backdrop.Sky(canvas, (0, Color.Hex("#2B3FA8")), (0.3f, Color.Hex("#7A66CC")), (0.5f, Color.Hex("#F08FA0")), (0.66f, Color.Hex("#FFD68A")));
        Backdrop.Sun(canvas, new(76, 70), 17, Color.Hex("#FFFBE0"), Color.Hex("#FFE9B0").WithAlpha(0.5f));
        Backdrop.Hills(canvas, 236, 22, Color.Hex("#E88A6A"));
        Backdrop.Ground(canvas, 238, Color.Hex("#FFCF70"), Color.Hex("#EE9440"));
        StonePyramid.Paint(canvas, new(148, 252), 11);
        StonePyramid.Paint(canvas, new(318, 262), 18);
        Backdrop.Houses(canvas, MudBrickHouses.Paint, 4, (466, 274, 17), (30, 284, 17));
        Sphinx.Paint(canvas, new(186, 344), 1.5f);
        Camel.Paint(canvas, new(330, 368), 62);
        Camel.Paint(canvas, new(392, 360), 56);
        FeatherPalm.Date(150).Paint(canvas, new(462, 372), 150);
        FeatherPalm.Date(118).Paint(canvas, new(40, 372), 118);
        FeatherPalm.Date(92).Paint(canvas, new(76, 380), 92);
    }

    private static void PaintLandmarks(SKCanvas canvas)
    {
        Mosque.Paint(canvas, new(610, Street + 6), 22);
        StonePyramid.Paint(canvas, new(1360, Street - 34), 21);
        StonePyramid.Paint(canvas, new(1590, Street - 4), 29);
        Minaret.Paint(canvas, new(120, Street + 16), 27);
        ShopSkyline.Plant(canvas, 12, 100, (foot, size) => FeatherPalm.Date(1.5f * size).Paint(canvas, foot, 1.5f * size));
    }
}
