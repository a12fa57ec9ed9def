using System.Numerics;

namespace Runa;

/// <summary>Something that cameras show. Higher layers and orders are drawn later; within one order the nearer comes later.</summary>
public abstract class Renderer : SceneComponent
{
    /// <summary>The name's place in <see cref="Drawing.SortingLayers"/> decides.</summary>
    public string SortingLayer { get; set; } = Drawing.DefaultLayer;

    public int SortingOrder { get; set; }

    /// <summary>Its place in the order in which this frame is drawn.</summary>
    internal SortingPlace SortingPlace { get; set; }

    /// <summary>Larger is further from the viewer.</summary>
    protected internal virtual float Depth => Transform.Position.Z;

    /// <summary>The camera that alone shows this; null shows it to all whose layers hold it.</summary>
    protected internal virtual Camera? OnlyCamera => null;

    /// <summary>Lies over everything that cameras show, in pixels of the window.</summary>
    protected internal virtual bool IsOverlay => false;

    protected internal abstract void Draw(DrawList list, in Matrix4x4 worldToPixels);

    protected internal override void OnEnable() => Application.Drawing.Add(this);

    protected internal override void OnDisable() => Application.Drawing.Remove(this);
}

internal readonly record struct SortingPlace(int Layer, int Order, float Depth) : IComparable<SortingPlace>
{
    public int CompareTo(SortingPlace other)
    {
        var byLayer = Layer.CompareTo(other.Layer);
        var byOrder = byLayer != 0 ? byLayer : Order.CompareTo(other.Order);
        return byOrder != 0 ? byOrder : other.Depth.CompareTo(Depth);
    }
}
