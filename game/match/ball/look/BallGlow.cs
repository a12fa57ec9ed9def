using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A ring of light around a ball that the player should see.</summary>
public sealed record BallGlow : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var radius = size.X / 2;
        using var glow = Brush.SoftLine(Color.Hex("#FFF2A8").WithAlpha(0.9f), radius * 0.16f, radius * 0.12f);
        canvas.DrawCircle(radius, radius, radius * 0.7f, glow);
        using var ring = Brush.Line(Color.White, radius * 0.08f);
        canvas.DrawCircle(radius, radius, radius * 0.7f, ring);
    }
}
