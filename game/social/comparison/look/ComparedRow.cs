/*
 * Paints a rounded strip in two layers, a rim and a face shaded from left to right, with IsWon
 * choosing green or bluish grey.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The strip behind a number: green for the better one.</summary>
internal sealed record ComparedRow(bool IsWon) : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var (whole, radius) = (new SKRect(0, 0, size.X, size.Y), size.Y * 0.36f);
        var (edge, left, right) = IsWon ? ("#9BDCAA", "#F1FBF2", "#C2EFCB") : ("#D3DDEE", "#F4F7FC", "#E6ECF6");
        using (var rim = Brush.Fill(Color.Hex(edge)))
        {
            canvas.DrawRoundRect(whole, radius, radius, rim);
        }

        using var face = Brush.Fill(Brush.Along(Vector2.Zero, new(size.X, 0), (0, Color.Hex(left)), (1, Color.Hex(right))));
        // The radius shrinks with the inset, which keeps the rim equally wide around the corners.
        canvas.DrawRoundRect(whole.Shrink(2), radius - 2, radius - 2, face);
    }
}
