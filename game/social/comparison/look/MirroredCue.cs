using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A cue that points to the other side, with its light still from above.</summary>
internal sealed record MirroredCue(CuePicture Cue, bool IsMirrored) : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        if (IsMirrored)
        {
            canvas.Translate(size.X, 0);
            canvas.Scale(-1, 1);
        }

        Cue.Paint(canvas, size);
    }
}
