/*
 * Paints a card as two rounded rectangles: the edge colour fills the whole place, and the shaded
 * face lies on it, inset by 2, so that a thin border is left.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A plain card that lies on a panel's paper.</summary>
public sealed record CardFace(Color Color, Color Edge) : Picture
{
    public static readonly CardFace Blue = new(Color.Hex("#BFD7F5"), Color.Hex("#93B6E6"));

    public static readonly CardFace White = new(Color.Hex("#FFFFFF"), Color.Hex("#B9CFEE"));

    public static readonly CardFace Gold = new(Color.Hex("#FFE9B0"), Color.Hex("#F3BE55"));

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        // Corners are 24 from a height of 72 on; a lower card takes a third, such as 16 at 48.
        var radius = Math.Min(24, size.Y / 3);
        var whole = new SKRect(0, 0, size.X, size.Y);
        using (var edge = Brush.Fill(Edge))
        {
            canvas.DrawRoundRect(whole, radius, radius, edge);
        }

        using var face = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Shade(0, 1, 0.97f)), (0.2f, Color), (1, Color.Lighter(0.12f))));
        canvas.DrawRoundRect(whole.Shrink(2), radius - 2, radius - 2, face);
    }
}
