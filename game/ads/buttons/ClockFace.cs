using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A disc that fills like a clock's face, and then empties the same way.</summary>
/// <param name="Share">Of the round.</param>
/// <param name="IsFilling">Off: it empties.</param>
internal sealed record ClockFace(float Share, bool IsFilling) : Picture
{
    private const int Steps = 90;

    /// <summary>Finer than the eye sees would only be painted more often.</summary>
    public float Share { get; } = MathF.Round(Share * Steps) / Steps;

    public override bool IsFleeting => true;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var disc = new SKRect(0, 0, size.X, size.Y).Shrink(size.X * 0.06f);
        using (var rim = Brush.Line(Color.White, size.X * 0.1f))
        {
            canvas.DrawOval(disc, rim);
        }

        var (start, sweep) = IsFilling ? (0, Share) : (Share, 1 - Share);
        using var face = Brush.Fill(Color.White.WithAlpha(0.85f));
        canvas.DrawArc(disc.Shrink(size.X * 0.1f), -90 + 360 * start, 360 * Math.Min(sweep, 0.9999f), true, face);
    }
}
