using SkiaSharp;

namespace Tests;

/// <summary>A picture that takes so long to paint that the game shows it from a file. The file must hold what the painter paints.</summary>
public static class BakedPicture
{
    /// <param name="address">The file's, in the content folder.</param>
    /// <param name="width">In pixels.</param>
    /// <param name="height">In pixels.</param>
    /// <param name="paint">The painter.</param>
    public static void Check(string address, int width, int height, Action<SKCanvas> paint)
    {
        using var painted = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(painted))
        {
            canvas.Clear(SKColors.Transparent);
            paint(canvas);
        }

        // Strong colours lose so much in the file that only what comes out of it again can be compared.
        using var packed = painted.Encode(SKEncodedImageFormat.Webp, 97);
        using var held = SKBitmap.Decode(packed);
        using var kept = SKBitmap.Decode(Path.Combine(AppContext.BaseDirectory, "content", address));
        if (kept is not null && Difference(held, kept) < 2)
        {
            return;
        }

        var fresh = Path.Combine(AppContext.BaseDirectory, Path.GetFileName(address));
        using (var file = File.Create(fresh))
        {
            packed.SaveTo(file);
        }

        Assert.Fail($"The painter of this picture has changed. If the new one is right, copy {fresh} to content/{address}.");
    }

    /// <summary>The mean difference of a colour channel, from 0 to 255.</summary>
    private static double Difference(SKBitmap a, SKBitmap b)
    {
        if (b.Width != a.Width || b.Height != a.Height)
        {
            return 255;
        }

        using var same = b.Copy(a.ColorType);
        var (left, right) = (a.GetPixelSpan().ToArray(), same.GetPixelSpan().ToArray());
        return left.Zip(right, (x, y) => Math.Abs(x - y)).Average();
    }
}
