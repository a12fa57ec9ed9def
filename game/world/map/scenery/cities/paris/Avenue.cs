/*
 * Paints a net of streets flat on the ground: a ring around the origin, a long street along
 * negative y to a round corner, and from there a street along x to another ring. PaintNet runs
 * twice, first in the kerb's colour, then narrower in the way's, which leaves a rim at the edges.
 * The first pass must be complete before the second, or kerbs would cut across the junctions.
 * Islands and white lines go on top.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A street around the triumphal arch, along an avenue to a round place, and over the old bridge to another one.</summary>
internal static class Avenue
{
    /// <summary>From the arch to the street that crosses the river.</summary>
    private const float Length = -19.1f;

    /// <summary>From that corner to the far bank.</summary>
    private const float Crossing = 10.7f;

    private static readonly Color Kerb = Color.Hex("#FFF4DE");
    private static readonly Color Way = Color.Hex("#B9B2CC");

    public static void Paint(SKCanvas canvas, Vector2 foot, float unit)
    {
        var solid = new SolidPainter(canvas, foot, unit);
        using (var soft = Brush.Soft(Color.Hex("#0F5A32").WithAlpha(0.25f), 5))
        {
            canvas.DrawOval(RoundPainter.Oval(solid, 0.2f, 0.2f, 0, 4.7f, 4.7f), soft);
        }

        PaintNet(canvas, solid, Kerb, 1.5f, 4.55f, 0);
        PaintNet(canvas, solid, Way, 1.08f, 4.1f, 0.4f);
        Round(canvas, solid, 0, 0, 3.05f, Kerb);
        Round(canvas, solid, Crossing + 0.6f, Length, 0.95f, Kerb);
        PaintLines(canvas, solid);
    }

    private static void PaintNet(SKCanvas canvas, SolidPainter solid, Color color, float half, float circle, float inset)
    {
        // Only the near end is shortened by inset, since the far end lies within the corner's
        // circle.
        Flat(solid, -half, Length, half, 7.6f - inset, color);
        Round(canvas, solid, 0, 0, circle, color);
        Round(canvas, solid, 0, Length, 2.05f - inset, color);
        var side = half - 0.4f;
        // The street comes in two pieces, x from 0 to 3 and from 6.7 to 10.7, and the stretch
        // between them stays unpainted.
        Flat(solid, 0, Length - side, 3, Length + side, color);
        Flat(solid, Crossing - 4, Length - side, Crossing, Length + side, color);
        Round(canvas, solid, Crossing + 0.6f, Length, 2.15f - inset, color);
    }

    private static void PaintLines(SKCanvas canvas, SolidPainter solid)
    {
        using var lane = Brush.Line(Color.White, 2.4f);
        lane.PathEffect = SKPathEffect.CreateDash([9, 9], 0);
        solid.Line(lane, solid.At(0, Length + 2), solid.At(0, -6.9f));
        solid.Line(lane, solid.At(0, 4.4f), solid.At(0, 5.6f));
        // The radius lies midway between the island's edge at 3.05 and the way's at 4.1.
        canvas.DrawOval(RoundPainter.Oval(solid, 0, 0, 0, 3.58f, 3.58f), lane);
        foreach (var y in new[] { 5.9f, -5.8f })
        {
            for (var i = 0; i < 5; i++)
            {
                // Five stripes of 0.24 reach from -0.92 to 0.92, inside the way's half width of
                // 1.08.
                var x = -0.92f + i * 0.4f;
                Flat(solid, x, y, x + 0.24f, y + 1, Color.White);
            }
        }
    }

    private static void Flat(SolidPainter solid, float x0, float y0, float x1, float y1, Color color) =>
        solid.Flat(color.Lighter(0.06f), color, x0, y0, x1, y1);

    private static void Round(SKCanvas canvas, SolidPainter solid, float x, float y, float radius, Color color)
    {
        using var fill = Brush.Fill(color);
        canvas.DrawOval(RoundPainter.Oval(solid, x, y, 0, radius, radius), fill);
    }
}
