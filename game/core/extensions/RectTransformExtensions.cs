namespace Korvelin.Core;

public static class RectTransformExtensions
{
    /// <summary>Puts the right edge so far inside the anchor.</summary>
    public static void SetRight(this RectTransform rt, float right) => rt.OffsetMax = rt.OffsetMax with { X = -right };

    public static void DestroyAllChildren(this RectTransform rt)
    {
        foreach (var child in rt.Node.Children)
        {
            child.Destroy();
        }
    }
}
