using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Pictures from files, for the small things of the map.</summary>
internal static class MapImage
{
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    public static bool Exists(string name) => Application.Content.Exists(FileOf(name));

    /// <summary>Stands on the ground with its foot, and throws a shadow.</summary>
    public static void Stand(SKCanvas canvas, string name, Vector2 foot, float size)
    {
        using (var shadow = Brush.Soft(Color.Hex("#0F3A32").WithAlpha(0.42f), 4))
        {
            canvas.DrawOval(foot.X + size * 0.08f, foot.Y - size * 0.03f, size * 0.4f, size * 0.09f, shadow);
        }

        Draw(canvas, name, SKRect.Create(foot.X - size / 2, foot.Y - size * 0.96f, size, size));
    }

    public static void Draw(SKCanvas canvas, string name, SKRect area)
    {
        var file = FileOf(name);
        using var encoded = SKImage.FromEncodedData(Application.Content.ReadBytes(file)) ?? throw new ContentException(
            file, "it is no picture that can be read");
        using var image = encoded.ToRasterImage(true);
        canvas.DrawImage(image, area, Smooth);
    }

    private static string FileOf(string name) => $"map/things/{name}.webp";
}
