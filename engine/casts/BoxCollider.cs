using System.Numerics;

namespace Runa;

/// <summary>A rectangle that marks a place. Casts don't find it.</summary>
public sealed class BoxCollider : SceneComponent
{
    public Vector2 Offset { get; set; }

    public Vector2 Size { get; set; } = Vector2.One;
}
