using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>
/// The shadow of a cue that hovers over the table. It lies away from the lamp however the cue is turned, so it is a picture of
/// its own: place it like the cue, moved by <see cref="Offset"/>.
/// </summary>
public sealed record CueShadow : Picture
{
    /// <summary>In ball radii, Y growing upwards.</summary>
    public static readonly Vector2 Offset = new(0.7f, -1.3f);

    public override float Bleed => 20;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var outline = CuePicture.CreateOutline(size);
        using var wide = Brush.Soft(Color.Black.WithAlpha(0.36f), 7);
        canvas.DrawPath(outline, wide);
        using var core = Brush.Soft(Color.Black.WithAlpha(0.1f), 3);
        canvas.DrawPath(outline, core);
    }
}
