/*
 * Paints one ring in three layers, from the bottom up: the hole in the paper, a soft shadow and
 * the metal.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A ring that holds the calendar's sheets.</summary>
internal sealed record CalendarRing : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        // Makes the width 100 units at any size; heights below use the same units, so size.Y plays
        // no part.
        canvas.Scale(size.X / 100);
        using (var hole = Brush.Fill(Color.Hex("#5A1E08")))
        {
            canvas.DrawOval(50, 76, 13, 8, hole);
        }

        using (var shadow = Brush.SoftLine(Color.Hex("#3A1204").WithAlpha(0.5f), 13, 3))
        {
            canvas.DrawLine(53, 30, 53, 76, shadow);
        }

        using (var metal = Brush.Line(Brush.Along(new(43, 0), new(57, 0), (0, Color.Hex("#D8E2F2")), (0.35f, Color.White), (0.7f, Color.Hex("#B4C1DA")), (1, Color.Hex("#7F90B4"))), 13))
        {
            canvas.DrawLine(50, 24, 50, 74, metal);
        }
    }
}
