/*
 * Draws the two layers of the shop's tab strip: the bar, and the faint face of a tab that is not
 * lit. Both take their round ends as 0.38 of their own height, so the shapes scale with the strip.
 * Neither keeps state beyond its record values.
 */
using System.Numerics;
using Rackmoor;
using SkiaSharp;

namespace Korvelin.Rackmoor.Shop;

/// <summary>A tab that isn't lit: a little lighter than the bar on which it lies.</summary>
internal sealed record TabFace(bool IsFirst, bool IsLast) : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var shape = new SKRoundRect();
        // Only the outer ends of the row are round: at a height of 100 the first tab gets 38 on
        // its left and 6 on its right. A single tab is both first and last, and gets 38 on both
        // sides.
        var (left, right) = (IsFirst ? size.Y * 0.38f : 6, IsLast ? size.Y * 0.38f : 6);
        // Skia takes the radii clockwise from the top left, hence left, right, right, left.
        shape.SetRectRadii(new(0, 0, size.X, size.Y), [new(left, left), new(right, right), new(right, right), new(left, left)]);
        using var face = Brush.Fill(Brush.Down(0, size.Y, (0, Color.White.WithAlpha(0.12f)), (1, Color.White.WithAlpha(0.03f))));
        canvas.DrawRoundRect(shape, face);
    }
}

/// <summary>The bar that holds the tabs.</summary>
internal sealed record TabBar(Color Color) : Picture
{
    public override float Bleed => 30;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = new SKRect(0, 0, size.X, size.Y);
        var radius = size.Y * 0.38f;
        using (var shadow = Brush.Soft(Color.Hex("#1A1450").WithAlpha(0.45f), 8))
        {
            canvas.DrawRoundRect(whole.Lower(7), radius, radius, shadow);
        }

        using (var glass = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Darker(0.25f)), (1, Color))))
        {
            canvas.DrawRoundRect(whole, radius, radius, glass);
        }

        // Drawn after the body, which would otherwise cover it.
        using var rim = Brush.Line(Color.White.WithAlpha(0.4f), 2.5f);
        canvas.DrawRoundRect(whole.Shrink(1.5f), radius - 1.5f, radius - 1.5f, rim);
    }
}
