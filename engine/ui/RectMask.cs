using System.Numerics;

namespace Runa;

/// <summary>What lies below shows only inside this rectangle, which can be turned by right angles only.</summary>
public sealed class RectMask : SceneComponent
{
    internal Rect GetArea(in Matrix4x4 worldToPixels)
    {
        var area = Node.Rect.Rect;
        var toPixels = Transform.LocalToWorld * worldToPixels;
        var (corner, opposite) = (Vector2.Transform(area.Min, toPixels), Vector2.Transform(area.Max, toPixels));
        return Rect.Between(Vector2.Min(corner, opposite), Vector2.Max(corner, opposite));
    }
}
