using System.Numerics;

namespace Runa;

/// <summary>Where the content of a scroll view meets the view's edges.</summary>
internal static class ScrollEdges
{
    /// <summary>How far the content, moved by so much, would lie inside an edge that it should reach.</summary>
    public static Vector2 FindExcess(RectTransform viewport, RectTransform content, Vector2 moved)
    {
        var view = viewport.Rect;
        var min = viewport.ToLocal(content.ToWorld(new(content.Rect.Min, 0))).AsVector2() + moved;
        var max = viewport.ToLocal(content.ToWorld(new(content.Rect.Max, 0))).AsVector2() + moved;

        // Content smaller than the view stays at the side of its pivot, as if it filled the view.
        var missing = Vector2.Max(Vector2.Zero, view.Size - (max - min));
        var low = min - missing * content.Pivot - view.Min;
        var high = max + missing * (Vector2.One - content.Pivot) - view.Max;
        var excess = Vector2.Max(low, Vector2.Zero) + Vector2.Min(high, Vector2.Zero);
        return new(Round(excess.X, max.X - min.X), Round(excess.Y, max.Y - min.Y));

        // The longer the content, the less exact its places are: at rest it must stay at rest.
        static float Round(float value, float length) => Math.Abs(value) < 0.01f + length * 3e-7f ? 0 : value;
    }

    /// <summary>The pull of a band that gives way less and less, up to the size of the view.</summary>
    public static Vector2 Stretch(Vector2 excess, Vector2 viewSize)
    {
        return new(Stretch(excess.X, viewSize.X), Stretch(excess.Y, viewSize.Y));

        static float Stretch(float excess, float viewSize) =>
            viewSize <= 0 ? 0 : (1 - 1 / (Math.Abs(excess) * 0.55f / viewSize + 1)) * viewSize * Math.Sign(excess);
    }
}
