using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>What a tree throws on the grass to its right.</summary>
public sealed record TreeShadow : Picture
{
    public override float Bleed => 24;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var shadow = Brush.Soft(Color.Hex("#0F5A32").WithAlpha(0.5f), size.X * 0.05f);
        canvas.DrawOval(size.X * 0.64f, size.Y * 0.95f, size.X * 0.36f, size.Y * 0.1f, shadow);
    }
}
