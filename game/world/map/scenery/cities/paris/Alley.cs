using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Two rows of trees along a street to the upper right, pink and green in turn.</summary>
internal static class Alley
{
    private const int Pairs = 8;

    public static void Paint(SKCanvas canvas, Vector2 foot, float unit)
    {
        var solid = new SolidPainter(canvas, foot, unit);
        for (var i = Pairs - 1; i >= 0; i--)
        {
            foreach (var side in new[] { -2.25f, 2.25f })
            {
                RoundTree.Paint(canvas, solid.At(side, -i * 1.5f), unit * 1.85f, i % 2 == 0 ? Color.Hex("#FFA3C4") : RoundTree.Green);
            }
        }
    }
}
