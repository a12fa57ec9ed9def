using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The head of the line that says where a ball will go. It points to the right, and is tinted like the line.</summary>
public sealed record AimArrow : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var head = Shapes.Rounded(size.Y * 0.08f, new(0, 0), new(size.X, size.Y / 2), new(0, size.Y));
        using var paint = Brush.Fill(Color.White);
        canvas.DrawPath(head, paint);
    }
}
