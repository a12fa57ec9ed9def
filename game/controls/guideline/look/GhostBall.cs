using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Where the cue ball will be when it touches something.</summary>
public sealed record GhostBall : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var radius = size.X / 2;
        var width = radius * 0.13f;
        using var glass = Brush.Fill(Color.White.WithAlpha(0.16f));
        canvas.DrawCircle(radius, radius, radius - width, glass);
        using var ring = Brush.Line(Color.White.WithAlpha(0.95f), width);
        canvas.DrawCircle(radius, radius, radius - width / 2, ring);
    }
}
