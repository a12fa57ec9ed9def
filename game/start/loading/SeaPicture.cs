/*
 * Fills the area with a radial blue gradient and lays jittered white waves over it, all measured
 * from the full size instead of the strip.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The sea around the cities, with small waves.</summary>
public sealed record SeaPicture : Picture
{
    private const float Cell = 150;

    public override void Paint(SKCanvas canvas, Vector2 size) => Strips.Paint(canvas, strip => PaintAll(strip, size));

    private static void PaintAll(SKCanvas canvas, Vector2 size)
    {
        using (var water = Brush.Fill(Brush.Around(size * new Vector2(0.22f, 0.3f), size.X * 0.95f, (0, Color.Hex("#35BDF0")), (0.45f, Color.Hex("#1F86E0")), (1, Color.Hex("#1553BE")))))
        {
            canvas.DrawRect(0, 0, size.X, size.Y, water);
        }

        using var wave = Brush.Line(Color.White.WithAlpha(0.24f), 2.6f);
        // The fixed seed repeats the same waves on each call, so strips painted by separate calls
        // agree.
        var random = new Random(7);
        // Rows lie 90 apart, and a wave shifts down by less than 90, so it starts within its own
        // cell.
        for (var y = 0f; y < size.Y; y += Cell * 0.6f)
        {
            for (var x = 0f; x < size.X; x += Cell)
            {
                SeaPainter.PaintWave(canvas, new(x + random.NextSingle() * Cell, y + random.NextSingle() * Cell * 0.6f), 8 + random.NextSingle() * 5, wave);
            }
        }
    }
}
