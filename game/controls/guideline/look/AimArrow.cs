using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The head of the line that says where a ball will go. It points to the right, and is tinted like the line; its edge stays dark.</summary>
public sealed record AimArrow : Picture
{
    public override float Bleed => 0.5f;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var head = Shapes.Rounded(size.Y * 0.08f, new(0, 0), new(size.X, size.Y / 2), new(0, size.Y));
        using var edge = Brush.Line(Color.Black.WithAlpha(0.45f), size.Y * 0.19f);
        canvas.DrawPath(head, edge);
        using var paint = Brush.Fill(Color.White);
        canvas.DrawPath(head, paint);
    }
}
