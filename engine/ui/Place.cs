using System.Numerics;

namespace Runa;

/// <summary>Short ways to say where an interface element lies, for composing screens.</summary>
public static class Place
{
    /// <summary>As large as the parent, less the margins.</summary>
    public static RectTransform Fill(float left = 0, float bottom = 0, float right = 0, float top = 0) => new()
    {
        AnchorMin = Vector2.Zero,
        AnchorMax = Vector2.One,
        SizeDelta = new(-left - right, -bottom - top),
        AnchoredPosition = new((left - right) / 2, (bottom - top) / 2),
    };

    public static RectTransform Centre(float width, float height, float x = 0, float y = 0) => At(0.5f, 0.5f, width, height, x, y);

    /// <summary>Held by one point of the parent, (0, 0) being its lower left corner; the same point of the element is placed there.</summary>
    public static RectTransform At(float anchorX, float anchorY, float width, float height, float x = 0, float y = 0) => new()
    {
        AnchorMin = new(anchorX, anchorY),
        AnchorMax = new(anchorX, anchorY),
        Pivot = new(anchorX, anchorY),
        SizeDelta = new(width, height),
        AnchoredPosition = new(x, y),
    };

    /// <summary>As wide as the parent, hanging from its top edge.</summary>
    public static RectTransform Top(float height, float y = 0) => new()
    {
        AnchorMin = new(0, 1),
        AnchorMax = Vector2.One,
        Pivot = new(0.5f, 1),
        SizeDelta = new(0, height),
        AnchoredPosition = new(0, y),
    };

    /// <summary>As wide as the parent, at half its height.</summary>
    public static RectTransform Middle(float height, float y = 0) => new()
    {
        AnchorMin = new(0, 0.5f),
        AnchorMax = new(1, 0.5f),
        SizeDelta = new(0, height),
        AnchoredPosition = new(0, y),
    };

    /// <summary>As wide as the parent, standing on its bottom edge.</summary>
    public static RectTransform Bottom(float height, float y = 0) => new()
    {
        AnchorMin = Vector2.Zero,
        AnchorMax = new(1, 0),
        Pivot = new(0.5f, 0),
        SizeDelta = new(0, height),
        AnchoredPosition = new(0, y),
    };
}
