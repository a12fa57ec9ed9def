/*
 * Paints overlapping balls in rows, each row over the one before, until the area and a margin are
 * covered. Paint chooses places and sizes from a seeded sequence, and PaintBall shades a single
 * ball. GateClouds calls PaintBall too, with radii of its own.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Clouds seen from above, row upon row down to the lower edge.</summary>
/// <param name="Light">Where the lamp meets them.</param>
/// <param name="Shade">At their rims.</param>
/// <param name="Ball">The size of one.</param>
internal sealed record CloudFloor(Color Light, Color Shade, float Ball) : Picture
{
    public static readonly CloudFloor Far = new(Color.Hex("#C9A6FF"), Color.Hex("#7446C8"), 84);
    public static readonly CloudFloor Near = new(Color.Hex("#F6E9FF"), Color.Hex("#A97CEB"), 100);

    public override float Bleed => Ball;

    public override void Paint(SKCanvas canvas, Vector2 size) => Strips.Paint(canvas, strip =>
    {
        // The fixed seed gives the same clouds at each call, so strips of one picture fit
        // together.
        var random = new Random((int)Ball);
        for (var row = 0; row * Ball * 0.62f < size.Y + Ball; row++)
        {
            for (var x = -Ball + row % 2 * Ball * 0.5f; x < size.X + Ball; x += Ball * (0.8f + random.NextSingle() * 0.4f))
            {
                var wave = row == 0 ? Ball * 0.35f * MathF.Sin(x / 130 + Ball) : 0;
                PaintBall(strip, new(x, Ball * 0.6f + row * Ball * 0.62f + wave + random.Next(-16, 16)), Ball * (0.62f + random.NextSingle() * 0.6f));
            }
        }
    });

    public void PaintBall(SKCanvas canvas, Vector2 at, float radius)
    {
        // Rejected only here, after the random numbers are drawn; skipping a ball earlier would
        // shift all that follow in this strip.
        if (canvas.QuickReject(SKRect.Create(at.X - radius, at.Y - radius, 2 * radius, 2 * radius)))
        {
            return;
        }

        using var ball = Brush.Fill(Brush.Around(
            at - new Vector2(0.36f, 0.5f) * radius, radius * 1.62f, (0, Light), (0.42f, Color.Lerp(Light, Shade, 0.16f)), (0.8f, Color.Lerp(Light, Shade, 0.72f)), (1, Shade)));
        canvas.DrawCircle(at.X, at.Y, radius, ball);
    }
}
