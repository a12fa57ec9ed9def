/*
 * Joins a rounded box and a small triangle into one outline, then paints its shadow, glass and
 * rim. With a single outline the rim runs around the point and doesn't cross it where the two
 * shapes meet.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Dark glass with a small point in the middle of its lower edge.</summary>
public sealed record TooltipFace : Picture
{
    private const float Point = 12;

    /// <summary>
    /// Room for the point, which hangs below the rectangle, and for the shadow beneath it.
    /// </summary>
    public override float Bleed => 24;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var body = Shapes.Build(path => path.AddRoundRect(new(0, 0, size.X, size.Y), 16, 16));
        // The base lies 4 inside the box, so the shapes overlap and merge: at 200 by 60 the
        // corners are (88, 56), (112, 56) and (100, 72), before rounding.
        using var tip = Shapes.Rounded(
            3, new(size.X / 2 - Point, size.Y - 4), new(size.X / 2 + Point, size.Y - 4), new(size.X / 2, size.Y + Point));
        using var whole = body.Op(tip, SKPathOp.Union);
        using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.4f), 5))
        {
            canvas.DrawPath(whole, shadow, 0, 5);
        }

        using (var glass = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Hex("#24377F")), (1, Color.Hex("#101C52")))))
        {
            canvas.DrawPath(whole, glass);
        }

        using var rim = Brush.Line(Color.Hex("#8FB4FF").WithAlpha(0.6f), 2);
        canvas.DrawPath(whole, rim);
    }
}
