using System.Numerics;

namespace Runa;

/// <summary>
/// The place of an interface element: a rectangle held by two anchors in its parent's rectangle, each from (0, 0), the
/// lower left corner, to (1, 1), the upper right one.
/// </summary>
public class RectTransform : Transform
{
    private Vector2 anchorMin = new(0.5f);
    private Vector2 anchorMax = new(0.5f);
    private Vector2 pivot = new(0.5f);
    private Vector2 anchoredPosition;
    private Vector2 sizeDelta = new(100);
    private float depth;
    private Rect rect;
    private Vector3 place;

    public Vector2 AnchorMin
    {
        get => anchorMin;
        set => Change(ref anchorMin, value, nameof(AnchorMin));
    }

    public Vector2 AnchorMax
    {
        get => anchorMax;
        set => Change(ref anchorMax, value, nameof(AnchorMax));
    }

    /// <summary>The point of the rectangle, as a share of its size, that is placed, and about which it turns and grows.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set => Change(ref pivot, value, nameof(Pivot));
    }

    /// <summary>Where the pivot lies, seen from the anchors.</summary>
    public Vector2 AnchoredPosition
    {
        get => anchoredPosition;
        set => Change(ref anchoredPosition, value, nameof(AnchoredPosition));
    }

    /// <summary>How much larger than the space between the anchors the rectangle is; with anchors on one point, its size.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set => Change(ref sizeDelta, value, nameof(SizeDelta));
    }

    /// <summary>The lower left corner, seen from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - sizeDelta * pivot;
        set
        {
            var moved = value - OffsetMin;
            SizeDelta -= moved;
            AnchoredPosition += moved * (Vector2.One - pivot);
        }
    }

    /// <summary>The upper right corner, seen from the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + sizeDelta * (Vector2.One - pivot);
        set
        {
            var moved = value - OffsetMax;
            SizeDelta += moved;
            AnchoredPosition += moved * pivot;
        }
    }

    /// <summary>The rectangle in its own space, where the pivot is the origin.</summary>
    public Rect Rect
    {
        get
        {
            _ = LocalToWorld;
            return rect;
        }
    }

    public override Vector3 LocalPosition
    {
        get
        {
            _ = LocalToWorld;
            return place;
        }

        set
        {
            var moved = value - LocalPosition;
            if (depth != value.Z)
            {
                depth = value.Z;
                MarkStale();
            }

            AnchoredPosition += new Vector2(moved.X, moved.Y);
        }
    }

    /// <summary>The corners in the world: bottom left, top left, top right, bottom right.</summary>
    public void GetWorldCorners(Span<Vector3> corners)
    {
        var area = Rect;
        corners[0] = ToWorld(new(area.X, area.Y, 0));
        corners[1] = ToWorld(new(area.X, area.Top, 0));
        corners[2] = ToWorld(new(area.Right, area.Top, 0));
        corners[3] = ToWorld(new(area.Right, area.Y, 0));
    }

    /// <summary>From a pixel of the window, seen through the camera that shows the rectangle, to its own space.</summary>
    /// <param name="camera">Null for an overlay.</param>
    public Vector2 ScreenToLocal(Vector2 pixel, Camera? camera)
    {
        var point = ToLocal(camera.Exists() ? camera.ScreenToWorld(pixel) : new(pixel, 0));
        return new(point.X, point.Y);
    }

    /// <summary>Gives the rectangle this size whatever its anchors are.</summary>
    public void SetSize(Vector2 size) => SizeDelta += size - Rect.Size;

    /// <summary>Lays the rectangle so far from the upper left corner of its parent, and holds it there.</summary>
    public void PlaceFromTopLeft(Vector2 distance, Vector2 size)
    {
        AnchorMin = AnchorMax = new(0, 1);
        SizeDelta = size;
        AnchoredPosition = new(distance.X + size.X * Pivot.X, -distance.Y - size.Y * (1 - Pivot.Y));
    }

    private protected override void Refresh()
    {
        var space = (Parent as RectTransform)?.Rect ?? default;
        var size = space.Size * (anchorMax - anchorMin) + sizeDelta;
        rect = new(-size.X * pivot.X, -size.Y * pivot.Y, size.X, size.Y);
        var anchor = space.Min + space.Size * (anchorMin + (anchorMax - anchorMin) * pivot);
        place = new(anchor + anchoredPosition, depth);
    }

    private void Change(ref Vector2 field, Vector2 value, string what)
    {
        Finite.Require(value, what, this);
        if (field != value)
        {
            field = value;
            MarkStale();
        }
    }
}
