using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A picture from a file below content/icons, as large as its rectangle allows. <see cref="Icons"/> names them.</summary>
public sealed record Icon(string Name) : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var image = SKImage.FromEncodedData(Application.Content.ReadBytes($"icons/{Name}.webp"))
            ?? throw new ContentException($"icons/{Name}.webp", "it is no picture");
        var scale = Math.Min(size.X / image.Width, size.Y / image.Height);
        var shown = new Vector2(image.Width, image.Height) * scale;
        var corner = (size - shown) / 2;
        canvas.DrawImage(image, SKRect.Create(corner.X, corner.Y, shown.X, shown.Y), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }
}
