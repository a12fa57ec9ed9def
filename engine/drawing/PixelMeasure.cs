using System.Numerics;

namespace Runa;

/// <summary>
/// The whole pixels that a picture takes: its rectangle, and around it as many as its bleed needs, so that the
/// rectangle's own edges are sharp.
/// </summary>
internal readonly record struct PixelMeasure
{
    public PixelMeasure(Picture picture, Vector2 size, float pixelsPerUnit)
    {
        PixelsPerUnit = pixelsPerUnit / picture.Coarseness;
        Inner = Vector2.Max(Vector2.One, Vector2.Round(size * PixelsPerUnit));
        Margin = MathF.Ceiling(picture.Bleed * PixelsPerUnit);
    }

    /// <summary>The picture's own pixels.</summary>
    public float PixelsPerUnit { get; }

    public Vector2 Inner { get; }

    public float Margin { get; }

    public int Width => (int)(Inner.X + 2 * Margin);

    public int Height => (int)(Inner.Y + 2 * Margin);
}
