/*
 * Paints a shadow, a white rim and a coloured face over one another; the corners take half the
 * height, so a wider place gives a pill instead of a disc.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The small red disc that tells of something new.</summary>
public sealed record BadgeDot(Color Color) : Picture
{
    public override float Bleed => 8;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = new SKRect(0, 0, size.X, size.Y);
        var radius = size.Y / 2;
        using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.4f), 2))
        {
            canvas.DrawRoundRect(whole.Lower(2), radius, radius, shadow);
        }

        using (var rim = Brush.Fill(Color.White))
        {
            canvas.DrawRoundRect(whole, radius, radius, rim);
        }

        using var face = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Lighter(0.25f)), (0.5f, Color), (1, Color.Shade(-4, 1, 0.85f))));
        // The radius shrinks with the rectangle, which keeps the rim evenly wide around the
        // corners.
        canvas.DrawRoundRect(whole.Shrink(2.5f), radius - 2.5f, radius - 2.5f, face);
    }
}
