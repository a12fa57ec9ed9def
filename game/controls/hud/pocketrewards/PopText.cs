/*
 * Paints its text in the middle of the picture, first the outline and then the letters, whose fill
 * covers the inner half of that line.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A short text that rises over the table, as high as the picture is.</summary>
public sealed record PopText(string Text) : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var font = new SKFont(Application.Fonts["heading"].Faces[0].Typeface, size.Y * 0.8f) { Subpixel = true };
        font.MeasureText(Text, out var bounds);
        // DrawText starts at the baseline, so the middle of the measured bounds is subtracted to
        // centre what is really seen.
        var (x, y) = (size.X / 2 - bounds.MidX, size.Y / 2 - bounds.MidY);
        using (var outline = Brush.Line(Color.Hex("#7A2E00"), size.Y * 0.16f))
        {
            canvas.DrawText(Text, x, y, SKTextAlign.Left, font, outline);
        }

        using var letters = Brush.Fill(Brush.Down(0, size.Y, (0.2f, Color.White), (0.9f, Color.Hex("#FFD84A"))));
        canvas.DrawText(Text, x, y, SKTextAlign.Left, font, letters);
    }
}
