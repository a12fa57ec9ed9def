using SkiaSharp;

namespace Rackmoor;

/// <summary>Lighter, darker and deeper tones of a colour.</summary>
public static class Tones
{
    public static Color Lighter(this Color color, float share) => Color.Lerp(color, Color.White.WithAlpha(color.A), share);

    public static Color Darker(this Color color, float share) => Color.Lerp(color, Color.Black.WithAlpha(color.A), share);

    /// <summary>
    /// Turns the hue by some degrees and multiplies saturation and lightness. Shadows made this way keep their colour,
    /// where black would make them grey.
    /// </summary>
    public static Color Shade(this Color color, float degrees, float saturation, float lightness)
    {
        color.ToSkia().ToHsl(out var h, out var s, out var l);
        var shaded = SKColor.FromHsl((h + degrees + 360) % 360, Math.Clamp(s * saturation, 0, 100), Math.Clamp(l * lightness, 0, 100));
        return new(shaded.Red / 255f, shaded.Green / 255f, shaded.Blue / 255f, color.A);
    }
}
