using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A flash of light that the star bar pushes ahead.</summary>
public sealed record BarShine : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        canvas.Scale(1, size.Y / size.X);
        using var flash = Brush.Fill(Brush.Around(new(size.X / 2), size.X / 2, (0, Color.White.WithAlpha(0.95f)), (0.4f, Color.White.WithAlpha(0.4f)), (1, Color.White.WithAlpha(0))));
        canvas.DrawRect(0, 0, size.X, size.X, flash);
    }
}
