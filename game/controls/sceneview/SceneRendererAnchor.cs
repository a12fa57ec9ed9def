using System.Numerics;

namespace Rackmoor;

/// <summary>Keeps an object of a <see cref="SceneRenderer"/>'s scene at a place of the canvas, whatever its size.</summary>
public sealed class SceneRendererAnchor : SceneComponent
{
    public required Canvas canvas;

    /// <summary>From (0, 0), the canvas's lower left corner, to (1, 1), its upper right one.</summary>
    public Vector2 anchor = new(0.5f);
    public Vector2 anchoredPosition;

    private Vector2 canvasSize;

    public void AnchorToLocalPosition()
    {
        canvasSize = canvas.Node.Rect.Rect.Size;
        Transform.LocalPosition = new(anchoredPosition + canvasSize * (anchor - new Vector2(0.5f)), 0);
    }

    protected override void OnLateUpdate()
    {
        if (canvasSize != canvas.Node.Rect.Rect.Size)
        {
            AnchorToLocalPosition();
        }
    }
}
