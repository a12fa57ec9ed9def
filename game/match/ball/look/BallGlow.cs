using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A ring of light around a ball that the player should see.</summary>
public sealed record BallGlow : Picture
{
    private static readonly Color Gold = Color.Hex("#FFE66B");

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var radius = size.X / 2;
        using (var halo = Brush.Fill(Brush.Around(new(radius), radius, (0.5f, Gold.WithAlpha(0)), (0.54f, Gold.WithAlpha(0.9f)), (1, Gold.WithAlpha(0)))))
        {
            canvas.DrawCircle(radius, radius, radius, halo);
        }

        using var ring = Brush.Line(Color.White, radius * 0.07f);
        canvas.DrawCircle(radius, radius, radius * 0.54f, ring);
    }
}
