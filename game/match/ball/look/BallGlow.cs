using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A ring of light around a ball that the player should see.</summary>
public sealed record BallGlow : Picture
{
    private static readonly Color Gold = Color.Hex("#FFDC3C");

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var radius = size.X / 2;

        // Thin gold looks grey on violet cloth: further out the light is white.
        var light = Brush.Around(
            new(radius), radius, (0.5f, Gold.WithAlpha(0)), (0.54f, Gold), (0.66f, Gold.Lighter(0.35f).WithAlpha(0.75f)), (0.8f, Color.White.WithAlpha(0.26f)), (1, Color.White.WithAlpha(0)));
        using (var halo = Brush.Fill(light))
        {
            canvas.DrawCircle(radius, radius, radius, halo);
        }

        using var ring = Brush.Line(Color.White, radius * 0.07f);
        canvas.DrawCircle(radius, radius, radius * 0.54f, ring);
    }
}
