/*
 * Paints one of the four layers of a frame, chosen by Part. The layers are separate pictures, but
 * each derives its shape from the same size, border and radius, so they fit when laid over one
 * another. Paint handles the three inner parts itself and leaves the frame, with its shadow, to
 * PaintFrame. A change to the border or the radius therefore moves every layer alike.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

public enum ColorFramePart
{
    Background,

    /// <summary>Comes up from the lower edge.</summary>
    Gradient,

    /// <summary>Light along the inside of the frame, most at the top.</summary>
    Bevel,

    Frame,
}

/// <summary>One layer of a <see cref="ColorFrame"/>, all in white.</summary>
public sealed record ColorFrameLayer(ColorFramePart Part) : Picture
{
    private const float Border = 7;

    /// <summary>
    /// Only the frame paints beyond its rectangle, because of its shadow; the other parts stay
    /// within it.
    /// </summary>
    public override float Bleed => Part == ColorFramePart.Frame ? 24 : 0;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = new SKRect(0, 0, size.X, size.Y);
        // At most 26, and a third of the height on low plates: 60 high gives 20, while 78 and more
        // give 26.
        var radius = Math.Min(26, size.Y / 3);
        // The frame's line covers the outer 7 units, so the inner rectangle begins where that line
        // ends. A radius of 26 becomes 22.5 here.
        var (inner, innerRadius) = (whole.Shrink(Border), radius - Border / 2);
        switch (Part)
        {
            case ColorFramePart.Background:
                using (var fill = Brush.Fill(Color.White))
                {
                    // Drawn 1 further in, so that its edge ends under the frame's line and does
                    // not show around it.
                    canvas.DrawRoundRect(whole.Shrink(1), radius, radius, fill);
                }

                break;
            case ColorFramePart.Gradient:
                using (var fill = Brush.Fill(Brush.Down(inner.Top, inner.Bottom, (0, Color.White.WithAlpha(0)), (1, Color.White))))
                {
                    canvas.DrawRoundRect(inner, innerRadius, innerRadius, fill);
                }

                break;
            case ColorFramePart.Bevel:
                using (var light = Brush.Line(Brush.Down(inner.Top, inner.Bottom, (0, Color.White.WithAlpha(0.95f)), (0.5f, Color.White.WithAlpha(0.25f)), (1, Color.White.WithAlpha(0.5f))), 3))
                {
                    // The line is 3 wide; moved in by half of that, it touches the inner
                    // rectangle's edge from within.
                    canvas.DrawRoundRect(inner.Shrink(1.5f), innerRadius - 1, innerRadius - 1, light);
                }

                break;
            default:
                PaintFrame(canvas, whole, radius);
                break;
        }
    }

    private static void PaintFrame(SKCanvas canvas, SKRect whole, float radius)
    {
        // The shadow lies outside only: what is inside shows through the frame.
        canvas.Save();
        using (var inside = Shapes.Build(path => path.AddRoundRect(whole, radius, radius)))
        {
            // Difference cuts the plate's own shape out of the drawing area, so only what falls
            // outside it is painted until the Restore.
            canvas.ClipPath(inside, SKClipOperation.Difference, true);
        }

        using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.3f), 5))
        {
            canvas.DrawRoundRect(whole.Lower(5), radius, radius, shadow);
        }

        // The clip has to go before the line is drawn: the line lies wholly inside the shape that
        // was cut out and would vanish.
        canvas.Restore();
        using var line = Brush.Line(Brush.Down(whole.Top, whole.Bottom, (0, Color.White), (1, Color.Hex("#C9CCDA"))), Border);
        canvas.DrawRoundRect(whole.Shrink(Border / 2), radius - Border / 2, radius - Border / 2, line);
    }
}
