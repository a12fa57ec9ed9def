/*
 * Paints a white disc as wide as the picture, strongest in the middle and falling through two
 * steps to nothing at the rim.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A soft dot of light.</summary>
public sealed record PocketSpark : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var radius = size.X / 2;
        using var light = Brush.Fill(Brush.Around(new(radius), radius, (0, Color.White), (0.25f, Color.White.WithAlpha(0.6f)), (0.6f, Color.White.WithAlpha(0.12f)), (1, Color.White.WithAlpha(0))));
        canvas.DrawCircle(radius, radius, radius, light);
    }
}
