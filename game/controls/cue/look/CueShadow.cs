using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>
/// The shadow of a cue that hovers over the table. It lies away from the lamp however the cue is turned, so it is a picture of
/// its own: place it like the cue, moved by <see cref="Offset"/>.
/// </summary>
/// <param name="Width">The cue's.</param>
public sealed record CueShadow(float Width) : Picture
{
    /// <summary>In ball radii, Y growing upwards.</summary>
    public static readonly Vector2 Offset = new(0.7f, -1.3f);

    public override float Bleed => Width * 1.1f;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var outline = CuePicture.CreateOutline(size);
        using var wide = Brush.Soft(Color.Black.WithAlpha(0.36f), Width * 0.39f);
        canvas.DrawPath(outline, wide);
        using var core = Brush.Soft(Color.Black.WithAlpha(0.1f), Width * 0.17f);
        canvas.DrawPath(outline, core);
    }
}
