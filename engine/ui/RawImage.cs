using System.Numerics;

namespace Runa;

/// <summary>Shows a texture as it is, stretched over the rectangle: what a camera draws into, say.</summary>
public class RawImage : Graphic
{
    public Texture2D? Texture { get; set; }

    protected internal override void Draw(DrawList list, in Matrix4x4 toPixels, Color tint) =>
        list.Quad(Texture, Node.Rect.Rect, toPixels, tint);
}
