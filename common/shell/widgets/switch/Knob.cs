/*
 * Paints four circles over each other: shadow, edge, face and dent. The radius comes from the
 * height alone, so the knob stays round in a wider rectangle.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A round white knob, pressed or pulled by the player.</summary>
public sealed record Knob : Picture
{
    public override float Bleed => 12;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var (centre, radius) = (size / 2, size.Y / 2);
        using (var shadow = Brush.Soft(Color.Hex("#0A1A4A").WithAlpha(0.5f), 3))
        {
            canvas.DrawCircle(centre.X, centre.Y + 3.5f, radius, shadow);
        }

        using (var edge = Brush.Fill(Color.Hex("#9FB0D2")))
        {
            canvas.DrawCircle(centre.X, centre.Y, radius, edge);
        }

        using (var face = Brush.Fill(Brush.Down(0, size.Y, (0, Color.White), (0.5f, Color.Hex("#F4F7FF")), (1, Color.Hex("#CFDBF2")))))
        {
            // Smaller and 1 higher than the edge, so the rim looks thicker below: at a height of
            // 44 it shows 0.5 at the top and 2.5 at the bottom.
            canvas.DrawCircle(centre.X, centre.Y - 1, radius - 1.5f, face);
        }

        // Darker at the top, against the face's own shading, which makes it look hollow.
        using var dent = Brush.Fill(Brush.Down(centre.Y - radius / 2, centre.Y + radius / 2, (0, Color.Hex("#D5DFF3")), (1, Color.White)));
        canvas.DrawCircle(centre.X, centre.Y - 1, radius * 0.45f, dent);
    }
}
