using System.Numerics;

namespace Runa;

/// <summary>
/// A place that shows a picture. At rest the picture lies on whole pixels, so that it is sharp; while it moves, turns or
/// grows it is only stretched, and once it has kept another size for a while it is painted for that.
/// </summary>
public sealed class PictureView
{
    /// <summary>Pixels by which sums of many lengths may be wrong.</summary>
    private const float Rounding = 0.005f;

    /// <summary>Growing by less, as a button does under the pointer, is not worth painting.</summary>
    private const float WorthPainting = 1.1f;

    private PaintedPicture? painted;
    private Vector2? corner;
    private float paintedScale;
    private float wantedScale;
    private double wantedSince;

    /// <summary>What the whole texture, with the picture's bleed, covered when it was last drawn, in the same space as its area.</summary>
    public Rect Cover { get; private set; }

    /// <param name="list">Takes the drawing.</param>
    /// <param name="picture">What to show.</param>
    /// <param name="area">Where, in the space that the matrix takes to pixels.</param>
    /// <param name="pixelsPerUnit">The pixels of one unit while nothing is tweened or zoomed.</param>
    /// <param name="toPixels">From that space to pixels.</param>
    /// <param name="tint">Multiplied into the picture.</param>
    /// <param name="material">A shader of its own.</param>
    public void Draw(
        DrawList list, Picture picture, Rect area, float pixelsPerUnit, in Matrix4x4 toPixels, Color tint, Material? material = null)
    {
        if (IsFar(area, toPixels))
        {
            return;
        }

        painted = Application.Pictures.Get(painted, picture, area.Size, Settle(pixelsPerUnit, toPixels));
        if (painted.Texture is not { } texture)
        {
            return;
        }

        var cover = Cover = painted.Cover(area);
        var upperLeft = Vector2.Transform(new Vector2(cover.X, cover.Top), toPixels);
        var hasMoved = corner is { } before && !IsWhole(upperLeft - before);
        corner = upperLeft;
        if (!hasMoved && IsTrueToSize(painted, area.Size, toPixels))
        {
            // Halves are common: all of them must go the same way, or parts of a list would tremble while it scrolls.
            var place = Vector2.Round(upperLeft + new Vector2(2 * Rounding));
            list.Quad(texture, new(place.X, place.Y - texture.Height, texture.Width, texture.Height), Matrix4x4.Identity, tint, material);
        }
        else
        {
            list.Quad(texture, cover, toPixels, tint, material);
        }
    }

    /// <summary>
    /// The pixels of one unit that the picture is painted for. What stays smaller is left alone: it may be waiting to pop up.
    /// </summary>
    public float Settle(float pixelsPerUnit, in Matrix4x4 toPixels)
    {
        var now = Application.Time.RealNow;
        var scale = new Vector2(toPixels.M11, toPixels.M12).Length();
        var wanted = scale > pixelsPerUnit * WorthPainting ? scale : pixelsPerUnit;
        if (wanted != wantedScale)
        {
            wantedScale = wanted;
            wantedSince = now;
        }

        if (paintedScale == 0)
        {
            paintedScale = pixelsPerUnit;
        }
        else if (wanted != paintedScale && now - wantedSince >= Pictures.StillTime)
        {
            paintedScale = wanted;
        }

        return paintedScale;
    }

    /// <summary>A screen or more away. What comes nearer is painted before it comes into view.</summary>
    private static bool IsFar(Rect area, in Matrix4x4 toPixels)
    {
        var (min, max) = (new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));
        foreach (var corner in (ReadOnlySpan<Vector2>)[area.Min, area.Max, new(area.X, area.Top), new(area.Right, area.Y)])
        {
            var pixel = Vector2.Transform(corner, toPixels);
            (min, max) = (Vector2.Min(min, pixel), Vector2.Max(max, pixel));
        }

        var screen = Application.Screen.Size;
        return max.X < -screen.X || max.Y < -screen.Y || min.X > 2 * screen.X || min.Y > 2 * screen.Y;
    }

    /// <summary>A list moves by whole pixels, and what it shows stays as sharp as at rest.</summary>
    private static bool IsWhole(Vector2 way) => Vector2.DistanceSquared(way, Vector2.Round(way)) < Rounding * Rounding;

    private static bool IsTrueToSize(PaintedPicture painted, Vector2 size, in Matrix4x4 toPixels) =>
        MathF.Abs(toPixels.M12) + MathF.Abs(toPixels.M21) < 1e-4f
        && MathF.Abs(size.X * toPixels.M11 - painted.Measure.Inner.X) < 1
        && MathF.Abs(size.Y * toPixels.M22 - painted.Measure.Inner.Y) < 1;
}
