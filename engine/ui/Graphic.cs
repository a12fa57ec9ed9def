using System.Numerics;

namespace Runa;

/// <summary>Something that shows in the interface, in its rectangle.</summary>
public abstract class Graphic : SceneComponent, IColored
{
    private Canvas? canvas;

    public virtual Color Color { get; set; } = Color.White;

    public Material? Material { get; set; }

    /// <summary>The pointer can hit it.</summary>
    public bool IsHitTarget { get; set; } = true;

    /// <summary>The canvas that draws this.</summary>
    public Canvas? Canvas => canvas.Exists() ? canvas : canvas = Node.GetComponentInParent<Canvas>();

    /// <summary>Pixels that one unit takes at rest. Tweens and zooms only stretch what was painted for it.</summary>
    protected float PixelsPerUnit => Canvas?.PixelsPerUnit ?? 1;

    protected internal override void OnParentChanged() => canvas = null;

    /// <summary>The pointer meets it at this point of its own space.</summary>
    protected internal virtual bool IsHitAt(Vector2 point) => Node.Rect.Rect.Contains(point);

    /// <param name="list">Takes the drawing.</param>
    /// <param name="toPixels">From the graphic's own space, where its pivot is the origin, to the target's pixels.</param>
    /// <param name="tint">Its colour, faded by the groups around it.</param>
    protected internal abstract void Draw(DrawList list, in Matrix4x4 toPixels, Color tint);
}
