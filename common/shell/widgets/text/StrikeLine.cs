/*
 * Paints one diagonal in layers, from a soft shadow up to a thin gloss. Y grows downwards here, so
 * the line starts at size.Y on the left and ends at 0 on the right.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A red stroke from the lower left corner to the upper right one.</summary>
public sealed record StrikeLine : Picture
{
    private const float Width = 6;

    public override float Bleed => 12;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using (var shadow = Brush.SoftLine(Color.Hex("#5A0A22").WithAlpha(0.45f), Width, 2))
        {
            canvas.DrawLine(0, size.Y + 3, size.X, 3, shadow);
        }

        using (var edge = Brush.Line(Color.Hex("#9C1235"), Width + 2))
        {
            canvas.DrawLine(0, size.Y, size.X, 0, edge);
        }

        // 5 wide over an edge of 8, which leaves 1.5 of the darker red on each side.
        using (var stroke = Brush.Line(Color.Hex("#F0384F"), Width - 1))
        {
            canvas.DrawLine(0, size.Y, size.X, 0, stroke);
        }

        using var gloss = Brush.Line(Color.White.WithAlpha(0.45f), 1.4f);
        canvas.DrawLine(1, size.Y - 1.3f, size.X - 1, -1.3f, gloss);
    }
}
