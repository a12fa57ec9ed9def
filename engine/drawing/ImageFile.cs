using System.Numerics;
using SkiaSharp;

namespace Runa;

/// <summary>The edges of an image that keep their width when the rest is stretched, in pixels of the file.</summary>
public readonly record struct ImageBorder(int Left, int Right, int Top, int Bottom);

/// <summary>
/// A WebP or PNG file of the content folder, as large as its rectangle allows. With a border it fills all of the rectangle.
/// </summary>
public sealed record ImageFile(string Address) : Picture
{
    private static readonly SKSamplingOptions Smooth = new(SKCubicResampler.Mitchell);

    public ImageBorder? Border { get; init; }

    /// <summary>The units that one pixel of the border takes.</summary>
    public float BorderScale { get; init; } = 1;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var image = SKImage.FromEncodedData(Application.Content.ReadBytes(Address)) ?? throw new ContentException(Address, "it is no picture that can be read");
        if (Border is { } border)
        {
            using (image)
            {
                var middle = new SKRectI(border.Left, border.Top, image.Width - border.Right, image.Height - border.Bottom);
                canvas.Scale(BorderScale);
                canvas.DrawImageNinePatch(image, middle, SKRect.Create(size.X / BorderScale, size.Y / BorderScale), SKFilterMode.Linear);
            }

            return;
        }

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
