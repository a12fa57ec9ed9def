using System.Numerics;

namespace Rackmoor;

public static class CanvasUtils
{
    /// <summary>Makes a copy of a template at a place of a canvas, in its full size whatever the canvas does.</summary>
    /// <param name="angle">In degrees.</param>
    public static SceneNode InstantiateOnCanvas(Blueprint original, SceneNode parentCanvas, Vector2 position, float angle = 0)
    {
        var copy = original.Create(parentCanvas);
        copy.Rect.AnchoredPosition = position;
        copy.Transform.LocalScale = Vector3.One;
        copy.Transform.LocalAngle = angle;
        return copy;
    }
}
