/*
 * Lays two equal discs over each other and draws rays and rings on the upper one, in evening
 * colours. The lower disc goes first, and its 0.14 drop leaves just a darker edge showing along
 * the front.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The floor of a round square.</summary>
internal static class Piazza
{
    public static void Paint(SKCanvas canvas, Vector2 foot, float unit)
    {
        var solid = SolidPainter.InEvening(canvas, foot, unit);
        RoundPainter.Disc(canvas, solid, 0, 0, -0.14f, 3.6f, 3.6f, Color.Hex("#C99A68"), Color.Hex("#A9785A"));
        RoundPainter.Disc(canvas, solid, 0, 0, 0, 3.6f, 3.6f, Color.Hex("#FFF3D8"), Color.Hex("#F0D2A6"));
        using (var ray = Brush.Line(Color.Hex("#D9A36E").WithAlpha(0.75f), unit * 0.07f))
        {
            for (var k = 0; k < 16; k++)
            {
                // On returns ground points, so both ends still have to go through At. The 16 rays
                // lie 22.5 degrees apart.
                var (p, q) = (RoundPainter.On(k * MathF.Tau / 16, 1.4f, 1.4f), RoundPainter.On(k * MathF.Tau / 16, 3.5f, 3.5f));
                var (a, b) = (solid.At(p.X, p.Y), solid.At(q.X, q.Y));
                canvas.DrawLine(a.X, a.Y, b.X, b.Y, ray);
            }

            foreach (var r in new[] { 2.5f, 3.4f })
            {
                canvas.DrawOval(RoundPainter.Oval(solid, 0, 0, 0, r, r), ray);
            }
        }
    }
}
