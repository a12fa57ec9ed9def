/*
 * Paints either the dark groove of the bar or its glowing golden fill. Paint clips at each square
 * end and makes the band longer there, so that neighbouring stretches join without a seam, then
 * leaves the fill to PaintFill.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A stretch of the road's bar. It ends square where the next stretch goes on, and round where the bar ends.</summary>
internal sealed record RoadBand(bool IsFilled, bool HasLeftEnd = false, bool HasRightEnd = false) : Picture
{
    private static readonly Color Gold = Color.Hex("#FFC02B");

    /// <summary>
    /// The fill's glow spreads beyond the band; the groove stays within its own bounds.
    /// </summary>
    public override float Bleed => IsFilled ? 34 : 0;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        // What lies beyond a square end belongs to the next stretch.
        canvas.ClipRect(new(HasLeftEnd ? -Bleed : 0, -Bleed, size.X + (HasRightEnd ? Bleed : 0), size.Y + Bleed));
        var radius = size.Y / 2;
        // A square end is a round one pushed out of the clip: at a height of 38 the band goes on
        // for 38, twice the radius.
        var band = new SKRect(HasLeftEnd ? 0 : -2 * radius, 0, size.X + (HasRightEnd ? 0 : 2 * radius), size.Y);
        if (IsFilled)
        {
            PaintFill(canvas, band, radius);
        }
        else
        {
            using (var groove = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Hex("#070D30")), (0.5f, Color.Hex("#0C1546")))))
            {
                canvas.DrawRoundRect(band, radius, radius, groove);
            }

            using var rim = Brush.Line(Color.Hex("#B9A8FF"), 2.5f);
            // Moved in by half the line's width, so the line's outer side meets the band's edge.
            canvas.DrawRoundRect(band.Shrink(1.25f), radius - 1.25f, radius - 1.25f, rim);
        }
    }

    private static void PaintFill(SKCanvas canvas, SKRect band, float radius)
    {
        using (var glow = Brush.Soft(Color.Hex("#FFC93A").WithAlpha(0.7f), 13))
        {
            canvas.DrawRoundRect(band.Shrink(-5), radius + 5, radius + 5, glow);
        }

        using (var body = Brush.Fill(Brush.Down(0, band.Height, (0, Gold.Shade(8, 1, 1.28f)), (0.5f, Gold), (1, Gold.Shade(-10, 1, 0.85f)))))
        {
            canvas.DrawRoundRect(band, radius, radius, body);
        }

        using var gloss = Brush.Fill(Color.White.WithAlpha(0.35f));
        // At a square end it starts 1.3 radii outside the clip, so the gloss too runs on into the
        // next stretch.
        canvas.DrawRoundRect(band.Left + radius * 0.7f, band.Height * 0.16f, band.Width - radius * 1.4f, band.Height * 0.22f, radius * 0.2f, radius * 0.2f, gloss);
    }
}
