/*
 * Derives one side of the rectangle from the other, or both from the parent's size, and hands the
 * result to Resize, whose answer tells the caller whether anything changed.
 */
using System.Numerics;

namespace Runa;

public enum AspectMode
{
    HeightFollowsWidth,
    WidthFollowsHeight,

    /// <summary>As large as the parent allows.</summary>
    FitInParent,

    /// <summary>As small as covers the parent: a background.</summary>
    CoverParent,
}

/// <summary>Keeps the proportions of the rectangle.</summary>
public sealed class AspectFitter : LayoutRule
{
    public AspectMode Mode { get; set; }

    /// <summary>The width divided by the height.</summary>
    public float AspectRatio { get; set; } = 1;

    protected internal override bool Apply()
    {
        var rect = Node.Rect;
        var size = rect.Rect.Size;
        return Mode switch
        {
            AspectMode.HeightFollowsWidth => Resize(rect, size with { Y = size.X / AspectRatio }),
            AspectMode.WidthFollowsHeight => Resize(rect, size with { X = size.Y * AspectRatio }),
            _ => FillParent(rect),
        };
    }

    private bool FillParent(RectTransform rect)
    {
        if (rect.Parent is not RectTransform parent)
        {
            return false;
        }

        var room = parent.Rect.Size;
        var isNarrow = room.X < room.Y * AspectRatio;
        // A 200 by 100 parent with ratio 1 is not narrow: fitting follows the height and gives 100
        // by 100, covering follows the width and gives 200 by 200.
        var followsWidth = isNarrow == (Mode == AspectMode.FitInParent);
        var size = followsWidth ? new Vector2(room.X, room.X / AspectRatio) : new Vector2(room.Y * AspectRatio, room.Y);
        rect.AnchorMin = rect.AnchorMax = new(0.5f);
        // The anchors meet at the parent's centre, so this offset makes up for the pivot and
        // centres the rectangle.
        rect.AnchoredPosition = size * (rect.Pivot - new Vector2(0.5f));
        return Resize(rect, size);
    }
}
