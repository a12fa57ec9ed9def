using System.Numerics;

namespace Rackmoor;

/// <summary>Lets the pointer drag the ball that it lies on.</summary>
public sealed class RearrangeableBall : SceneComponent, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>Shows the table.</summary>
    public required Camera mainCamera;

    public void OnBeginDrag(PointerEvent pointer) => CueVariables.Instance.currentCue.Value?.MovingCueBallChanged(true);

    public void OnDrag(PointerEvent pointer) =>
        TableVariables.Instance.currentTable.Value!.RespotBall(GetComponent<Ball>()!, mainCamera.ScreenToWorld(pointer.Position).AsVector2(), RespotRule.FindBestFitConsiderBorder);

    public void OnEndDrag(PointerEvent pointer) => CueVariables.Instance.currentCue.Value?.MovingCueBallChanged(false);
}
