using System.Numerics;

namespace Rackmoor;

/// <summary>Puts an element of an overlay where something else shows on the screen.</summary>
public sealed class CopyRectPositionToCanvas(TransformVariable otherTransformVariable, CameraVariable mainCamera) : SceneComponent
{
    /// <summary>Follow it from then on.</summary>
    public bool doUpdate;

    /// <summary>Off: the other thing lies on an overlay too.</summary>
    public bool isOtherInWorldPosition = true;

    /// <summary>In pixels.</summary>
    public Vector2 offset;

    protected override void OnStart() => AdjustRect();

    protected override void OnLateUpdate()
    {
        if (doUpdate)
        {
            AdjustRect();
        }
    }

    private void AdjustRect()
    {
        if (otherTransformVariable.Value is { } other && other.Node.Exists() && mainCamera.Value is var camera && camera.Exists())
        {
            var point = isOtherInWorldPosition ? camera.WorldToScreen(other.Position) : other.Position;
            Transform.Position = new(point.X + offset.X, point.Y + offset.Y, 0);
        }
    }
}
