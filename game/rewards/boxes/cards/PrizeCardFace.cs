/*
 * Paints the background of a prize card in shades of one colour, from back to front: shadow, lower
 * edge, glossy body, highlight, then a pale inner field with a darker band across its top. The
 * measures are fixed except for the size passed in, so cards of different sizes keep the same
 * border and corners.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A thick, glossy card: it has to shine on a dark ground.</summary>
public sealed record PrizeCardFace(Color Color) : Picture
{
    public static readonly PrizeCardFace Blue = new(Color.Hex("#3E8CF0"));

    /// <summary>One that can still be won.</summary>
    public static readonly PrizeCardFace Purple = new(Color.Hex("#8A4BE6"));

    private const float Radius = 30;
    private const float Border = 9;

    /// <summary>
    /// Paint goes beyond the given size: the lower edge by 7, and the shadow is moved down by 12
    /// and blurred.
    /// </summary>
    public override float Bleed => 40;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = new SKRect(0, 0, size.X, size.Y);
        canvas.DrawRound(whole.Lower(12), Radius, Brush.Soft(Color.Hex("#060A24").WithAlpha(0.5f), 11));
        canvas.DrawRound(new(0, 0, size.X, size.Y + 7), Radius, Brush.Fill(Color.Shade(4, 0.95f, 0.55f)));
        canvas.DrawRound(whole, Radius, Brush.Fill(Brush.Down(0, size.Y, (0, Color.Shade(-6, 1.1f, 1.3f)), (0.5f, Color), (1, Color.Shade(3, 1, 0.84f)))));
        canvas.DrawRound(whole.Shrink(1.5f), Radius - 1.5f, Brush.Line(Color.White.WithAlpha(0.6f), 2));

        // Each inset takes as much off the radius, which keeps the corners concentric: 30 - 9 = 21
        // here, and 23 for the rim, which is 2 larger on each side.
        var inside = whole.Shrink(Border);
        canvas.DrawRound(inside.Shrink(-2), Radius - Border + 2, Brush.Fill(Color.Shade(3, 0.95f, 0.7f)));
        canvas.DrawRound(inside, Radius - Border, Brush.Fill(Brush.Down(inside.Top, inside.Bottom, (0, Color.Lighter(0.62f)), (0.55f, Color.Lighter(0.78f)), (1, Color.Lighter(0.66f)))));

        // The title's band.
        canvas.Save();
        // The band is a plain rectangle, so without this clip its upper corners would stick out of
        // the rounded field. Restore below lifts the clip again.
        using (var round = Shapes.Build(path => path.AddRoundRect(inside, Radius - Border, Radius - Border)))
        {
            canvas.ClipPath(round, SKClipOperation.Intersect, true);
        }

        using (var band = Brush.Fill(Brush.Down(inside.Top, inside.Top + 50, (0, Color.Shade(-4, 1.1f, 1.12f)), (1, Color.Shade(2, 1, 0.94f)))))
        {
            canvas.DrawRect(inside.Left, inside.Top, inside.Width, 50, band);
        }

        // A short shadow under the band: on a card 260 high the field starts at 9, the band ends
        // at 59 and this fades out at 69.
        using (var shade = Brush.Fill(Brush.Down(inside.Top + 50, inside.Top + 60, (0, Color.Shade(2, 1, 0.7f).WithAlpha(0.35f)), (1, Color.WithAlpha(0)))))
        {
            canvas.DrawRect(inside.Left, inside.Top + 50, inside.Width, 10, shade);
        }

        canvas.Restore();
    }
}
