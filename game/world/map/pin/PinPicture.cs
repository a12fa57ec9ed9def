/*
 * Paints the pin in layers from back to front: shadow, dark drop, slightly smaller bright drop,
 * gloss, and the round window. The head is a circle as wide as the picture, set at its top, and
 * the rest of the height tapers to the tip. Positions follow from the width, so the picture must
 * be taller than it is wide.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A red drop that stands on its tip, with a bit of sky for the player's picture.</summary>
public sealed record PinPicture : Picture
{
    private static readonly Color Dark = Color.Hex("#8E0C30");

    public override float Bleed => 24;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var radius = size.X / 2;
        using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.4f), 5))
        {
            canvas.DrawOval(radius + 4, size.Y + 3, radius * 0.42f, 7, shadow);
        }

        using (var edge = Brush.Fill(Dark))
        using (var drop = Drop(size, 0))
        {
            canvas.DrawPath(drop, edge);
        }

        var light = new Vector2(radius * 0.6f, radius * 0.45f);
        // The smaller drop leaves the dark one visible as an edge. At 96 × 124, a grow of -3 cuts
        // the reach from 48 to 45 and lifts the tip from 124 to 120.1.
        using (var face = Brush.Fill(Brush.Around(light, radius * 2.6f, (0, Color.Hex("#FF8A92")), (0.35f, Color.Hex("#F5314F")), (1, Color.Hex("#B4123A")))))
        using (var drop = Drop(size, -3))
        {
            canvas.DrawPath(drop, face);
        }

        using (var gloss = Brush.Line(Brush.Down(0, radius, (0, Color.White.WithAlpha(0.9f)), (1, Color.White.WithAlpha(0))), 3))
        {
            canvas.DrawArc(new(6, 6, size.X - 6, size.X - 6), 190, 160, false, gloss);
        }

        using var hollow = Brush.Fill(Dark.WithAlpha(0.6f));
        canvas.DrawCircle(radius, radius + 2, radius * 0.72f, hollow);
        using var rim = Brush.Fill(Color.White);
        // White shows only as a ring, since the sky covers all but the outer 0.08 of the radius,
        // about 3.8 at a width of 96.
        canvas.DrawCircle(radius, radius, radius * 0.71f, rim);
        using var sky = Brush.Fill(Brush.Down(0, size.X, (0, Color.Hex("#C4ECFF")), (1, Color.Hex("#62B4F5"))));
        canvas.DrawCircle(radius, radius, radius * 0.63f, sky);
    }

    private static SKPath Drop(Vector2 size, float grow) => Shapes.Build(path =>
    {
        // Here middle serves as both x and y of the head's centre.
        var (middle, reach, tip) = (size.X / 2, size.X / 2 + grow, size.Y + grow * 1.3f);
        path.MoveTo(middle, tip);
        path.CubicTo(middle - reach * 0.3f, size.Y - 24, middle - reach, middle + reach * 0.72f, middle - reach, middle);
        // Begins at 180 degrees, the left side where the first curve ended, and sweeps over the
        // top to the right.
        path.ArcTo(new(middle - reach, middle - reach, middle + reach, middle + reach), 180, 180, false);
        path.CubicTo(middle + reach, middle + reach * 0.72f, middle + reach * 0.3f, size.Y - 24, middle, tip);
        path.Close();
    });
}
