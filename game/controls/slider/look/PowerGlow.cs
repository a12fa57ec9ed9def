/*
 * Draws a wide, faint light and a narrow, brighter line round a track, both white so that a tint
 * can colour them.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Light round a track, to be tinted.</summary>
public sealed record PowerGlow : Picture
{
    public override float Bleed => 40;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var track = new SKRect(0, 0, size.X, size.Y);
        var radius = Math.Min(size.X, size.Y) / 2;
        using (var far = Brush.Soft(Color.White.WithAlpha(0.75f), 13))
        {
            // A negative shrink widens the track, and the radius grows as much to keep the ends
            // round: 72 wide with radius 36 becomes 82 with 41.
            canvas.DrawRoundRect(track.Shrink(-5), radius + 5, radius + 5, far);
        }

        using var near = Brush.SoftLine(Color.White, 7, 2.5f);
        canvas.DrawRoundRect(track.Shrink(-1), radius + 1, radius + 1, near);
    }
}
