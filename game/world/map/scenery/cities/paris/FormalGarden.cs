/*
 * Paints a garden of half size a by b around foot: four hedged beds with flowers, from the
 * farthest to the nearest, and then the fountain, which goes last so that it stands over the
 * crossing.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A French garden: clipped hedges, flowers in four beds, a fountain where the paths meet.</summary>
internal static class FormalGarden
{
    public static void Paint(SKCanvas canvas, Vector2 foot, float unit, float a, float b)
    {
        var solid = new SolidPainter(canvas, foot, unit);
        solid.Shadow(-a, -b, a + 0.3f, b + 0.25f, 0.14f, 0.3f);
        solid.Box(-a, -b, a, b, 0, 0.1f, Color.Hex("#DCC7AA"), null, Color.Hex("#FFF1D6"));
        Color[] bloom = [Color.Hex("#FF7FAE"), Color.Hex("#FFF6F0"), Color.Hex("#FFD25A"), Color.Hex("#FF7FAE")];
        var n = 0;
        foreach (var (sx, sy) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
        {
            // Beds keep 0.32 from each axis, which leaves paths 0.64 wide, and 0.18 from the outer
            // edge. Both a and b must therefore be above 0.5.
            var (x0, x1, y0, y1) = (sx < 0 ? -a + 0.18f : 0.32f, sx < 0 ? -0.32f : a - 0.18f, sy < 0 ? -b + 0.18f : 0.32f, sy < 0 ? -0.32f : b - 0.18f);
            solid.Box(x0, y0, x1, y1, 0.1f, 0.42f, Color.Hex("#2FA24A"), null, Color.Hex("#4DBE55"));
            solid.Flat(Color.Hex("#8FDA6E"), Color.Hex("#7ACD62"), x0 + 0.2f, y0 + 0.2f, x1 - 0.2f, y1 - 0.2f, 0.42f);
            var c = bloom[n++];
            // Growing x and y move towards the viewer, so nearer flowers cover farther ones.
            for (var x = x0 + 0.34f; x < x1 - 0.24f; x += 0.34f)
            {
                for (var y = y0 + 0.34f; y < y1 - 0.24f; y += 0.34f)
                {
                    solid.Ball(x, y, 0.52f, 0.18f, c);
                }
            }
        }

        Fountain.Paint(canvas, solid.At(0, 0, 0.1f), unit * 0.62f);
    }
}
