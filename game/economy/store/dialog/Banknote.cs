/*
 * Paints two overlapping notes, tilted together by 8 degrees. Paint places them, and PaintNote
 * draws each from the shadow up to the star. Nearly all measures are shares of the note's height,
 * so the picture keeps its proportions at other sizes.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A note of play money, with a star where real ones have a face.</summary>
internal sealed record Banknote : Picture
{
    public override float Bleed => 8;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        canvas.Save();
        canvas.RotateDegrees(-8, size.X / 2, size.Y / 2);
        // The darker note comes first and lies behind, up and to the right. At 104 by 76 both are
        // about 96 by 53: this one starts at (8.3, 1.5), the front one at (0, 18.2).
        PaintNote(canvas, SKRect.Create(size.X * 0.08f, size.Y * 0.02f, size.X * 0.92f, size.Y * 0.7f), Color.Hex("#2E9E3C"));
        PaintNote(canvas, SKRect.Create(0, size.Y * 0.24f, size.X * 0.92f, size.Y * 0.7f), ButtonColor.Green);
        canvas.Restore();
    }

    private static void PaintNote(SKCanvas canvas, SKRect note, Color color)
    {
        var radius = note.Height * 0.14f;
        using (var shadow = Brush.Soft(Color.Hex("#0A1233").WithAlpha(0.35f), 3))
        {
            canvas.DrawRoundRect(note.Lower(3), radius, radius, shadow);
        }

        // Fills the whole note; the smaller face drawn over it leaves only a border of this shade.
        using (var edge = Brush.Fill(color.Shade(6, 1.05f, 0.5f)))
        {
            canvas.DrawRoundRect(note, radius, radius, edge);
        }

        var inner = note.Shrink(note.Height * 0.06f);
        using (var face = Brush.Fill(Brush.Down(inner.Top, inner.Bottom, (0, color.Lighter(0.35f)), (1, color))))
        {
            canvas.DrawRoundRect(inner, radius * 0.7f, radius * 0.7f, face);
        }

        using (var frame = Brush.Line(Color.White.WithAlpha(0.6f), note.Height * 0.04f))
        {
            var line = inner.Shrink(note.Height * 0.08f);
            canvas.DrawRoundRect(line, radius * 0.5f, radius * 0.5f, frame);
        }

        using var medal = Brush.Fill(Color.Hex("#FFF6CF"));
        canvas.DrawCircle(note.MidX, note.MidY, note.Height * 0.25f, medal);
        using var star = Brush.Fill(Color.Hex("#F5A81B"));
        // The star's radius of 0.21 stays inside the medal's 0.25, so a ring of the medal remains
        // visible around it.
        using var shape = Shapes.Star(new(note.MidX, note.MidY), note.Height * 0.21f, 0.5f, 2);
        canvas.DrawPath(shape, star);
    }
}
