using System.Numerics;

namespace Runa;

/// <summary>Shows a texture as it is, stretched over the rectangle: what a camera draws into, say.</summary>
public class RawImage : Graphic
{
    public Texture2D? Texture { get; set; }

    /// <summary>The part of the texture that shows; (0, 0) is its upper left corner, and Y grows downwards.</summary>
    public Rect Part { get; set; } = new(0, 0, 1, 1);

    protected internal override void Draw(DrawList list, in Matrix4x4 toPixels, Color tint) =>
        list.Quad(Texture, Node.Rect.Rect, toPixels, tint, Material, Part);
}
