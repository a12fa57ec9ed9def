using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Light around something as wide as the picture: brightest at its edge, gone at the end of the bleed.</summary>
public sealed record SoftLight(Color Color, float Reach) : Picture
{
    public static readonly Color Gold = Color.Hex("#FFD84A");

    public override float Bleed => 2 * Reach;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var radius = Math.Min(size.X, size.Y) / 2;
        using var wide = Brush.Soft(Color.WithAlpha(Color.A * 0.7f), Reach * 0.7f);
        canvas.DrawRoundRect(0, 0, size.X, size.Y, radius, radius, wide);
        using var core = Brush.Soft(Color.Lighter(0.5f), Reach * 0.25f);
        canvas.DrawRoundRect(0, 0, size.X, size.Y, radius, radius, core);
    }
}
