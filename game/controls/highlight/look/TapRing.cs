/*
 * Strokes a white circle set in by half its width, so that it just touches the bounds: a size of
 * 100 gives a stroke of 9 and a radius of 45.5.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A ring to be tinted.</summary>
public sealed record TapRing : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var width = size.X * 0.09f;
        using var ring = Brush.Line(Color.White, width);
        canvas.DrawCircle(size.X / 2, size.Y / 2, (size.X - width) / 2, ring);
    }
}
