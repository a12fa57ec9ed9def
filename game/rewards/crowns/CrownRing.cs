using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The golden ring round a level. It grows from its foot, where the crown sits, to both sides until it closes.</summary>
/// <param name="Part">Of the whole, from 0 to 1.</param>
public sealed record CrownRing(float Part = 1) : Picture
{
    private const float Width = 11;

    public override float Bleed => 14;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var ring = new SKRect(0, 0, size.X, size.Y).Shrink(Width / 2);
        using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.35f), 4))
        {
            (shadow.Style, shadow.StrokeWidth) = (SKPaintStyle.Stroke, Width);
            Draw(ring.Lower(4), shadow);
        }

        using (var rim = Brush.Line(Color.Hex("#A85A00"), Width))
        {
            Draw(ring, rim);
        }

        using var gold = Brush.Line(Color.White, Width - 3.5f);
        gold.Shader = Brush.Down(0, size.Y, (0, Color.Hex("#FFF0A0")), (0.45f, Color.Hex("#FFC928")), (1, Color.Hex("#F08A0C")));
        Draw(ring, gold);

        void Draw(SKRect place, SKPaint paint) => canvas.DrawArc(place, 90 - 180 * Part, 360 * Part, useCenter: false, paint);
    }
}
