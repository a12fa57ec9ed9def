using System.Numerics;
using SkiaSharp;

namespace Tests;

/// <summary>The game's own icons take long to paint, so it shows them from files. These must be what the painters paint.</summary>
public sealed class BakedIconTests
{
    private const int Side = 384;

    public static TheoryData<string> Icons => [.. ReliefIcons.ByName.Keys];

    [Theory]
    [MemberData(nameof(Icons))]
    public void TheFileShowsWhatThePainterPaints(string name)
    {
        using var painted = Paint(ReliefIcons.ByName[name]);
        using var kept = SKBitmap.Decode(Path.Combine(AppContext.BaseDirectory, "content", "icons", name + ".webp"));
        if (kept is not null && Difference(painted, kept) < 2)
        {
            return;
        }

        var fresh = Path.Combine(AppContext.BaseDirectory, name + ".webp");
        using (var file = File.Create(fresh))
        {
            painted.Encode(file, SKEncodedImageFormat.Webp, 92);
        }

        Assert.Fail($"The painter of this icon has changed. If the new picture is right, copy {fresh} to content/icons.");
    }

    private static SKBitmap Paint(Picture picture)
    {
        var bitmap = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        picture.Paint(canvas, new Vector2(Side));
        return bitmap;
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
