/*
 * Paints a popup's sheet from the back to the front: shadow, thickness, frame, hairline, and then
 * the paper with its own edge and inner shade. Paint sends PaintAll through Strips, and PaintAll
 * ends with PaintPaper. Most tones are shaded from the one Color, so a new variant needs only
 * another colour. The order matters, since each pass covers part of the one before.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The sheet that popups lie on: bright paper in a thick coloured frame.</summary>
public sealed record PanelFrame(Color Color) : Picture
{
    /// <summary>From the panel's edge to its paper.</summary>
    public const float Border = 17;

    public static readonly PanelFrame Blue = new(Color.Hex("#2F7FEA"));

    public static readonly PanelFrame Purple = new(Color.Hex("#8A4BE6"));

    public static readonly PanelFrame Orange = new(Color.Hex("#F5921B"));

    public override float Bleed => 80;

    public override void Paint(SKCanvas canvas, Vector2 size) => Strips.Paint(canvas, strip => PaintAll(strip, size));

    private void PaintAll(SKCanvas canvas, Vector2 size)
    {
        const float Radius = 46;
        var whole = new SKRect(0, 0, size.X, size.Y);
        using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.5f), 22))
        {
            canvas.DrawRoundRect(whole.Lower(18), Radius, Radius, shadow);
        }

        using (var thickness = Brush.Fill(Color.Shade(4, 0.95f, 0.58f)))
        {
            // The same shape made 9 taller; the frame then covers all but a strip along the lower
            // edge.
            canvas.DrawRoundRect(new(0, 0, size.X, size.Y + 9), Radius, Radius, thickness);
        }

        using (var frame = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Shade(-8, 1.2f, 1.3f)), (0.5f, Color), (1, Color.Shade(3, 0.95f, 0.82f)))))
        {
            canvas.DrawRoundRect(whole, Radius, Radius, frame);
        }

        using (var hairline = Brush.Line(Color.White.WithAlpha(0.55f), 2.5f))
        {
            canvas.DrawRoundRect(whole.Shrink(3), Radius - 3, Radius - 3, hairline);
        }

        // The top border is 8 wider than the others: in a panel of 400 by 300 the paper spans 17
        // to 383 across and 25 to 283 down. Panel.Create insets its content by the same Border and
        // Border + 8, so change them together.
        PaintPaper(canvas, new(Border, Border + 8, size.X - Border, size.Y - Border));
    }

    private void PaintPaper(SKCanvas canvas, SKRect paper)
    {
        const float Radius = 30;
        using (var edge = Brush.Fill(Color.Shade(4, 0.95f, 0.71f)))
        {
            // A negative shrink grows the shape, which leaves a darker edge 3 wide around the
            // paper.
            canvas.DrawRoundRect(paper.Shrink(-3), Radius + 3, Radius + 3, edge);
        }

        using (var light = Brush.Fill(Brush.Down(paper.Top, paper.Bottom, (0, Color.Hex("#FFFDF5")), (1, Color.Lerp(Color.Hex("#F2F6FC"), Color, 0.09f)))))
        {
            canvas.DrawRoundRect(paper, Radius, Radius, light);
        }

        // The frame throws a shadow onto the paper.
        var shade = Color.Shade(2, 0.55f, 1.05f);
        using var inner = Brush.Fill(Brush.Down(paper.Top, paper.Top + 26, (0, shade.WithAlpha(0.5f)), (1, shade.WithAlpha(0))));
        // The shade fades out within 26 units of the top, but is drawn with the paper's whole
        // shape so that it follows the rounded corners.
        canvas.DrawRoundRect(paper, Radius, Radius, inner);
    }
}
