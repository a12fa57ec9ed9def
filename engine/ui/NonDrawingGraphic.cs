using System.Numerics;

namespace Runa;

/// <summary>Takes the pointer and shows nothing: a larger target for a small button, or a lid over a whole screen.</summary>
public class NonDrawingGraphic : Graphic
{
    protected internal override void Draw(DrawList list, in Matrix4x4 toPixels, Color tint)
    {
    }
}
