using System.Numerics;

namespace Runa;

/// <summary>A picture painted for one size on the screen.</summary>
public sealed class PaintedPicture
{
    internal PaintedPicture(Picture picture, Vector2 size, float pixelsPerUnit)
    {
        Picture = picture;
        Size = size;
        PixelsPerUnit = pixelsPerUnit;
        Measure = new(picture, size, pixelsPerUnit);
    }

    public Picture Picture { get; }

    public Vector2 Size { get; }

    public float PixelsPerUnit { get; }

    /// <summary>Null until the painting is ready.</summary>
    public Texture2D? Texture { get; internal set; }

    internal PixelMeasure Measure { get; }

    /// <summary>Ends when there is something to show.</summary>
    internal Task Painting { get; set; } = Task.CompletedTask;

    internal double FirstUse { get; init; }

    /// <summary>When it was last asked for.</summary>
    internal double LastUse { get; set; }

    /// <summary>Of files that others have replaced since.</summary>
    internal bool IsOutdated { get; set; }

    /// <summary>How many places have taken it into use; one alone may recycle it.</summary>
    internal int Takers { get; set; }

    /// <summary>The part of the space that the whole texture covers when the picture's rectangle is this one.</summary>
    public Rect Cover(Rect area)
    {
        var margin = Measure.Margin * area.Size / Measure.Inner;
        return new(area.X - margin.X, area.Y - margin.Y, area.Width + 2 * margin.X, area.Height + 2 * margin.Y);
    }

    internal bool Fits(Picture picture, Vector2 size, float pixelsPerUnit) =>
        Picture.Equals(picture) && Size == size && PixelsPerUnit == pixelsPerUnit;
}
