using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Where the cue ball will be when it touches something. Its dark edge stays dark in any tint.</summary>
public sealed record GhostBall : Picture
{
    public override float Bleed => 0.5f;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var radius = size.X / 2;
        var width = radius * 0.13f;
        using var glass = Brush.Fill(Color.White.WithAlpha(0.16f));
        canvas.DrawCircle(radius, radius, radius - width, glass);
        using var edge = Brush.Line(Color.Black.WithAlpha(0.4f), width * 2);
        canvas.DrawCircle(radius, radius, radius - width / 2, edge);
        using var ring = Brush.Line(Color.White.WithAlpha(0.95f), width);
        canvas.DrawCircle(radius, radius, radius - width / 2, ring);
    }
}
