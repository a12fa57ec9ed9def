using System.Numerics;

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

    /// <summary>It is switched on, and at least one of its corners is on the screen.</summary>
    /// <param name="camera">Null for a rectangle on an overlay.</param>
    public static bool IsVisibleFrom(this RectTransform rect, Camera? camera) => rect.Node.IsActiveInScene && rect.CountCornersVisibleFrom(camera) > 0;

    public static int CountCornersVisibleFrom(this RectTransform rect, Camera? camera)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        rect.GetWorldCorners(corners);
        var count = 0;
        foreach (var corner in corners)
        {
            var share = camera.Exists() ? camera.WorldToViewport(corner) : corner / new Vector3(Application.Screen.Size, 1);
            count += share is { X: >= 0 and <= 1, Y: >= 0 and <= 1 } ? 1 : 0;
        }

        return count;
    }
}
