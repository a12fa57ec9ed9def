/*
 * Paints a dark band with a bright line on one edge and a row of evenly spaced holes, centred on
 * the picture's width.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A strip of film along the hall's upper or lower edge. It is sharp, as the hall isn't.</summary>
internal sealed record FilmStrip(bool IsUpper) : Picture
{
    public const float Height = 44;

    private const float HoleDistance = 50;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using (var band = Brush.Fill(Brush.Down(0, Height, (0, Color.Hex("#07061F")), (1, Color.Hex("#0C0A2E")))))
        {
            canvas.DrawRect(0, 0, size.X, Height, band);
        }

        using (var line = Brush.Fill(Color.Hex("#5B59C8").WithAlpha(0.55f)))
        {
            // The line runs along the inner edge, towards the hall: the bottom of the upper strip,
            // the top of the lower.
            canvas.DrawRect(0, IsUpper ? Height - 2 : 0, size.X, 2, line);
        }

        using var hole = Brush.Fill(Brush.Down(12, Height - 12, (0, Color.Hex("#2E2B86")), (1, Color.Hex("#4744AE"))));
        using var shade = Brush.Line(Color.Hex("#03021A").WithAlpha(0.8f), 2);
        // Starts left of the picture so that one hole falls on its middle and cut ones fill both
        // ends. At a width of 1280, 640 % 50 - 50 = -10, and the holes follow at 40, 90 and so on
        // through 640.
        for (var x = size.X / 2 % HoleDistance - HoleDistance; x < size.X + HoleDistance; x += HoleDistance)
        {
            canvas.DrawRoundRect(x - 14, 12, 28, Height - 24, 6, 6, hole);
            canvas.DrawRoundRect(x - 14, 11, 28, Height - 24, 6, 6, shade);
        }
    }
}
