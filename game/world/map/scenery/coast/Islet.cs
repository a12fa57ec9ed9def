using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A small green island in the sea, with room for one thing.</summary>
internal static class Islet
{
    /// <param name="width">Of its land.</param>
    public static void Paint(SKCanvas canvas, Vector2 middle, float width, GroundLook look)
    {
        using var shore = Coast.Smooth([.. Enumerable.Range(0, 8).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            return middle + width * (i % 2 == 0 ? 0.54f : 0.6f) * new Vector2(cos, sin * 0.56f);
        })]);
        var ground = new GroundPainter(canvas, shore, look);
        ground.Paint(new(0), hasMeadows: false);
        ground.PaintBeach(null, GroundPainter.Beach / 2);
    }
}
