using System.Numerics;

namespace Runa;

/// <summary>
/// Finds objects of the world under the pointer, which are no interface. It sits on the camera that shows them; switched
/// off, it finds nothing.
/// </summary>
public abstract class PointerCaster : SceneComponent
{
    /// <summary>A bit for each layer that it finds.</summary>
    public uint EventMask { get; set; } = uint.MaxValue;

    /// <summary>The topmost object at this pixel, as the camera on the same object sees it.</summary>
    protected internal abstract PointerHit? Cast(Vector2 pixel);
}

/// <summary>Something under the pointer, and how high it lies: the interface and the world are told apart by this.</summary>
public readonly record struct PointerHit(SceneNode Node, string SortingLayer = Drawing.DefaultLayer, int SortingOrder = 0)
{
    /// <summary>The camera that showed it; null on an overlay.</summary>
    public Camera? Camera { get; init; }
}
