using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The light around a cue that aims better than usual.</summary>
/// <param name="Width">The cue's.</param>
public sealed record CueGlow(float Width) : Picture
{
    public override float Bleed => Width * 1.2f;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var outline = CuePicture.CreateOutline(size);
        using var wide = Brush.SoftLine(Color.Hex("#5FE9FF").WithAlpha(0.9f), Width * 0.5f, Width * 0.4f);
        canvas.DrawPath(outline, wide);
    }
}
