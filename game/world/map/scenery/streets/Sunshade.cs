/*
 * Paints shadow and pole first, then twelve flat triangles that meet at the tip, toned by
 * RoundPainter for the way they face. The pole ends at 1.2, inside the shade, so the front
 * triangles must come later to cover it.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A small striped sunshade.</summary>
internal static class Sunshade
{
    public static void Paint(SKCanvas canvas, Vector2 foot, float unit, Color color)
    {
        var solid = SolidPainter.InEvening(canvas, foot, unit);
        using (var s = Brush.Soft(EveningLight.Shadow.WithAlpha(0.45f), unit * 0.1f))
        {
            canvas.DrawOval(RoundPainter.Oval(solid, 0.3f, 0.15f, 0, 0.6f, 0.6f), s);
        }

        using (var pole = Brush.Line(Color.Hex("#8A5234"), unit * 0.08f))
        {
            var (a, b) = (solid.At(0, 0), solid.At(0, 0, 1.2f));
            canvas.DrawLine(a.X, a.Y, b.X, b.Y, pole);
        }

        const int Parts = 12;
        for (var k = 0; k < Parts; k++)
        {
            // From the back to the front.
            var n = k % 2 == 0 ? k / 2 : Parts - 1 - k / 2;
            // Part 0 starts at the back (1.5 pi). The order 0, 11, 1, 10 and so on comes down both
            // sides and ends with 5 and 6, which meet at the front.
            var (a, b) = (MathF.PI * 1.5f + n * MathF.Tau / Parts, MathF.PI * 1.5f + (n + 1) * MathF.Tau / Parts);
            var (p, q) = (RoundPainter.On(a, 0.72f, 0.72f), RoundPainter.On(b, 0.72f, 0.72f));
            // Stripes go by n, the place on the round, and not by k, the turn of painting. Parts
            // has to be even, or the first and last would match.
            var tone = RoundPainter.Tone(solid, n % 2 == 0 ? color : Color.White, (a + b) / 2);
            solid.Face(tone.Lighter(0.2f), tone, solid.At(0, 0, 1.42f), solid.At(p.X, p.Y, 1.02f), solid.At(q.X, q.Y, 1.02f));
        }
    }
}
