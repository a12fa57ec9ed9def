using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A spark or a flash: white in its core, then its colour, which fades to nothing. It is made to add its light.</summary>
/// <param name="Light">Around the core.</param>
/// <param name="Core">The share of its radius that is white.</param>
public sealed record GlowDot(Color Light, float Core = 0.2f) : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var middle = size / 2;
        using var glow = Brush.Fill(Brush.Around(
            middle, middle.X, (0, Color.White), (Core, Color.White), (Core + 0.16f, Light), (0.62f, Light.WithAlpha(0.32f)), (1, Light.WithAlpha(0))));
        canvas.DrawRect(0, 0, size.X, size.Y, glow);
    }
}
