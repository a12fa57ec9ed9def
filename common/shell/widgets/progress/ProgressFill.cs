/*
 * Paints a rounded bar, lighter at the top and darker at the bottom, and lays a pale streak over
 * its upper part once the bar is longer than it is high.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The glossy bar that grows in a groove.</summary>
public sealed record ProgressFill(Color Color) : Picture
{
    public static readonly ProgressFill Gold = new(Color.Hex("#FFC02B"));

    public static readonly ProgressFill Green = new(Color.Hex("#4FD05B"));

    public static readonly ProgressFill Blue = new(Color.Hex("#3FA2FF"));

    /// <summary>Turned on the screen, its edges stay smooth.</summary>
    public override float Bleed => 1;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        // Taken from the shorter side, so a bar that has barely begun still gets round ends: 10 by
        // 17 gives 5.
        var radius = Math.Min(size.X, size.Y) / 2;
        using (var body = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Shade(8, 1, 1.28f)), (0.5f, Color), (1, Color.Shade(-10, 1, 0.85f)))))
        {
            canvas.DrawRoundRect(0, 0, size.X, size.Y, radius, radius, body);
        }

        if (size.X > size.Y)
        {
            using var gloss = Brush.Fill(Color.White.WithAlpha(0.35f));
            // For a bar of 100 by 20 the radius is 10, and the streak starts at 7, is 86 long, and
            // lies from 3.2 to 8 down, clear of the round ends.
            canvas.DrawRoundRect(radius * 0.7f, size.Y * 0.16f, size.X - radius * 1.4f, size.Y * 0.24f, size.Y * 0.12f, size.Y * 0.12f, gloss);
        }
    }
}
