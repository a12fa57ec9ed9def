using System.Numerics;
using SkiaSharp;

namespace Runa;

/// <summary>Paints a picture into the pixels of a texture.</summary>
internal static class PicturePainter
{
    /// <param name="spare">A texture that nobody shows any more; it is painted over if it is as large, else freed.</param>
    public static Texture2D Paint(Picture picture, Vector2 size, float pixelsPerUnit, PixelMeasure measure, Texture2D? spare = null)
    {
        if (spare is not null && (spare.Width != measure.Width || spare.Height != measure.Height))
        {
            spare.Dispose();
            spare = null;
        }

        var pixels = spare?.Buffer ?? GC.AllocateUninitializedArray<byte>(measure.Width * measure.Height * 4);
        Fill(pixels, picture, size, pixelsPerUnit, measure);
        if (spare is null)
        {
            return new(measure.Width, measure.Height, pixels) { name = picture.GetType().Name };
        }

        spare.SetPixels(pixels);
        return spare;
    }

    private static unsafe void Fill(byte[] pixels, Picture picture, Vector2 size, float pixelsPerUnit, PixelMeasure measure)
    {
        fixed (byte* start = pixels)
        {
            var info = new SKImageInfo(measure.Width, measure.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var surface = SKSurface.Create(info, (IntPtr)start, info.RowBytes)
                ?? throw new InvalidOperationException($"A picture of {measure.Width} x {measure.Height} pixels cannot be painted.");
            var canvas = surface.Canvas;
            canvas.Clear(SKColors.Transparent);
            canvas.Translate(measure.Margin, measure.Margin);
            canvas.Scale(Scale(measure.Inner.X, size.X, pixelsPerUnit), Scale(measure.Inner.Y, size.Y, pixelsPerUnit));
            picture.Paint(canvas, size);
            canvas.Flush();
        }
    }

    /// <summary>The rectangle fills its whole pixels. Where it does so anyhow, letters are painted at one and the same scale.</summary>
    private static float Scale(float pixels, float units, float pixelsPerUnit) =>
        units <= 0 || MathF.Abs(units * pixelsPerUnit - pixels) < 0.01f ? pixelsPerUnit : pixels / units;
}
