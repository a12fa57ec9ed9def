using System.Numerics;
using SkiaSharp;

namespace Runa;

/// <summary>Paints a picture into the pixels of a texture.</summary>
internal static class PicturePainter
{
    public static Texture2D Paint(Picture picture, Vector2 size, PixelMeasure measure)
    {
        var texture = FindTexture(picture, measure, spare: null);
        Fill(texture.Buffer, picture, size, measure);
        return texture;
    }

    /// <summary>Paints over what the picture's texture holds.</summary>
    public static void Paint(PaintedPicture painted)
    {
        var texture = painted.Texture!;
        try
        {
            Fill(texture.Buffer, painted.Picture, painted.Size, painted.Measure);
        }
        catch
        {
            texture.Buffer.Clear();
            throw;
        }
        finally
        {
            texture.TellChange();
        }
    }

    /// <summary>A texture as large as the picture, to be painted.</summary>
    /// <param name="picture">Names it.</param>
    /// <param name="measure">Its size.</param>
    /// <param name="spare">One that nobody shows any more; it is taken if it is as large, else freed.</param>
    public static Texture2D FindTexture(Picture picture, PixelMeasure measure, Texture2D? spare)
    {
        if (spare is not null && (spare.Width != measure.Width || spare.Height != measure.Height))
        {
            spare.Dispose();
            spare = null;
        }

        return spare ?? new(measure.Width, measure.Height) { name = picture.GetType().Name, IsFinal = !picture.IsFleeting };
    }

    private static unsafe void Fill(Span<byte> pixels, Picture picture, Vector2 size, PixelMeasure measure)
    {
        fixed (byte* start = pixels)
        {
            var info = new SKImageInfo(measure.Width, measure.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var surface = SKSurface.Create(info, (IntPtr)start, info.RowBytes)
                ?? throw new InvalidOperationException($"A picture of {measure.Width} x {measure.Height} pixels cannot be painted.");
            var canvas = surface.Canvas;
            canvas.Clear(SKColors.Transparent);
            canvas.Translate(measure.Margin, measure.Margin);
            canvas.Scale(Scale(measure.Inner.X, size.X, measure.PixelsPerUnit), Scale(measure.Inner.Y, size.Y, measure.PixelsPerUnit));
            picture.Paint(canvas, size);
            canvas.Flush();
        }
    }

    /// <summary>The rectangle fills its whole pixels. Where it does so anyhow, letters are painted at one and the same scale.</summary>
    private static float Scale(float pixels, float units, float pixelsPerUnit) =>
        units <= 0 || MathF.Abs(units * pixelsPerUnit - pixels) < 0.01f ? pixelsPerUnit : pixels / units;
}
