/*
 * Paints a violet veil over the whole area, clear at the top, 90 percent dense at 0.7 of the
 * height and solid at the bottom, so that what lies beneath fades out downwards.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Lets what the floor mirrors sink into it.</summary>
internal sealed record FloorDepth : Picture
{
    private static readonly Color Tone = Color.Hex("#2C1560");

    public override int Coarseness => 4;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var depth = Brush.Fill(Brush.Down(0, size.Y, (0, Tone.WithAlpha(0)), (0.7f, Tone.WithAlpha(0.9f)), (1, Tone)));
        canvas.DrawRect(0, 0, size.X, size.Y, depth);
    }
}
