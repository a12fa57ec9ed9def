/*
 * Lays a slab whose top is at height 0, then the roadway and its white marks on it; foot is not
 * the middle, as x runs from -6.6 to 4.2.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A piece of street with a crossing.</summary>
internal static class Street
{
    public static void Paint(SKCanvas canvas, Vector2 foot, float unit)
    {
        var solid = new SolidPainter(canvas, foot, unit);
        solid.Box(-6.6f, -1.25f, 4.2f, 1.25f, -0.12f, 0, Color.Hex("#CFC7DC"), null, Color.Hex("#E9E4F0"));
        solid.Flat(Color.Hex("#8D8BA8"), Color.Hex("#8D8BA8"), -6.6f, -0.95f, 4.2f, 0.95f);
        for (var k = 0; k < 5; k++)
        {
            var y = -0.8f + k * 0.36f;
            solid.Flat(Color.White, Color.White, 2.3f, y, 3.5f, y + 0.2f);
        }

        // The last dash ends at 1.4, short of the crossing that starts at 2.3.
        for (var k = 0; k < 7; k++)
        {
            var x = -6.4f + k * 1.2f;
            solid.Flat(Color.White, Color.White, x, -0.05f, x + 0.6f, 0.05f);
        }
    }
}
