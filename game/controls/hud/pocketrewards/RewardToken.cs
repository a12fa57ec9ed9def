/*
 * Paints a token in layers from back to front: shadow, gold disc, glass disc and a pale shine. The
 * order matters, since each layer covers part of the one before.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A golden ring around blue glass: what lies on it can be won.</summary>
public sealed record RewardToken : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        // The shadow needs some room.
        var (middle, radius) = (size / 2, size.X * 0.44f);
        // At a width of 100 the radius is 44 and the shadow's edge reaches down to about 97, which
        // leaves 3 for its softness.
        using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.45f), radius * 0.08f))
        {
            canvas.DrawCircle(middle.X, middle.Y + radius * 0.07f, radius, shadow);
        }

        using (var gold = Brush.Fill(Brush.Down(middle.Y - radius, middle.Y + radius, (0, Color.Hex("#FFF0A0")), (0.45f, Color.Hex("#FFC42E")), (1, Color.Hex("#D9780C")))))
        {
            canvas.DrawCircle(middle.X, middle.Y, radius, gold);
        }

        // At 0.84 of the radius, the glass leaves the outer 16 percent of the gold as the ring.
        using (var glass = Brush.Fill(Brush.Down(middle.Y - radius, middle.Y + radius, (0, Color.Hex("#4FA8FF")), (1, Color.Hex("#1C3FA8")))))
        {
            canvas.DrawCircle(middle.X, middle.Y, radius * 0.84f, glass);
        }

        using var shine = Brush.Fill(Color.White.WithAlpha(0.22f));
        canvas.DrawOval(middle.X, middle.Y - radius * 0.45f, radius * 0.6f, radius * 0.3f, shine);
    }
}
