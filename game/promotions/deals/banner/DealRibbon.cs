/*
 * Paints one outline several times, from back to front: soft shadow, dark edge shifted down,
 * shaded cloth, then two seams.
 */
using System.Numerics;
using Rackmoor;
using SkiaSharp;

namespace Korvelin.Rackmoor.Promos;

/// <summary>A short ribbon whose right end is cut like a swallow's tail.</summary>
internal sealed record DealRibbon(Color Color) : Picture
{
    /// <summary>
    /// Room for the shadow, which is blurred and shifted down past the picture's size.
    /// </summary>
    public override float Bleed => 12;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        // At a height of 40 the tail is cut 12 deep, at half height.
        var notch = size.Y * 0.3f;
        using var band = Shapes.Rounded(4, new(0, 0), new(size.X, 0), new(size.X - notch, size.Y / 2), new(size.X, size.Y), new(0, size.Y));
        using (var shadow = Brush.Soft(Color.Hex("#0A1040").WithAlpha(0.45f), 4))
        {
            canvas.DrawPath(band, shadow, 0, 4);
        }

        using (var edge = Brush.Fill(Color.Shade(-4, 1, 0.62f)))
        {
            canvas.DrawPath(band, edge, 0, 2.5f);
        }

        using (var cloth = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Shade(2, 0.95f, 1.18f)), (0.5f, Color), (1, Color.Shade(-3, 1.05f, 0.82f)))))
        {
            canvas.DrawPath(band, cloth);
        }

        using var seam = Brush.Line(Color.Hex("#FFE3A8").WithAlpha(0.75f), 1.5f);
        // The seams stop short of the slanting cut: at height 40 they end 12 before the right
        // edge.
        canvas.DrawLine(5, 4.5f, size.X - notch * 0.5f - 6, 4.5f, seam);
        canvas.DrawLine(5, size.Y - 4.5f, size.X - notch * 0.5f - 6, size.Y - 4.5f, seam);
    }
}
