using System.Numerics;

namespace Runa;

/// <summary>What lies below shows only inside this rectangle, which must not be turned.</summary>
public sealed class RectMask : SceneComponent
{
    internal Rect GetArea(in Matrix4x4 worldToPixels)
    {
        var area = Node.Rect.Rect;
        var toPixels = Transform.LocalToWorld * worldToPixels;
        return Rect.Between(Vector2.Transform(area.Min, toPixels), Vector2.Transform(area.Max, toPixels));
    }
}
