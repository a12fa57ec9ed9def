using System.Numerics;
using SkiaSharp;

namespace Runa;

/// <summary>A WebP or PNG file of the content folder, as large as its rectangle allows.</summary>
public sealed record ImageFile(string Address) : Picture
{
    private static readonly SKSamplingOptions Smooth = new(SKCubicResampler.Mitchell);

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var image = SKImage.FromEncodedData(Application.Content.ReadBytes(Address)) ?? throw new ContentException(Address, "it is no picture that can be read");
        var scale = Math.Min(size.X / image.Width, size.Y / image.Height);
        var shown = new Vector2(image.Width, image.Height) * scale;
        var corner = (size - shown) / 2;
        using var near = Shrink(image, shown.X * canvas.TotalMatrix.ScaleX);
        canvas.DrawImage(near, SKRect.Create(corner.X, corner.Y, shown.X, shown.Y), Smooth);
    }

    /// <summary>Halves the image until the last step is less than a half: each pixel then counts, and nothing flickers.</summary>
    private static SKImage Shrink(SKImage image, float width)
    {
        while (image.Width >= 2 * width && image is { Width: > 1, Height: > 1 })
        {
            using var large = image;
            using var half = SKSurface.Create(new SKImageInfo((large.Width + 1) / 2, (large.Height + 1) / 2, SKColorType.Rgba8888, SKAlphaType.Premul));
            half.Canvas.DrawImage(large, SKRect.Create(half.Canvas.DeviceClipBounds.Width, half.Canvas.DeviceClipBounds.Height), new SKSamplingOptions(SKFilterMode.Linear));
            image = half.Snapshot();
        }

        return image;
    }
}
