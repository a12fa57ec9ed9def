using System.Numerics;

namespace Rackmoor;

/// <summary>Lets the pointer drag the ball that it lies on.</summary>
public sealed class RearrangeableBall : SceneComponent, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>Shows the table.</summary>
    public required Camera mainCamera;

    private static MatchVariables Match => MatchVariables.Instance;

    public void OnBeginDrag(PointerEvent pointer) => Match.currentCue.Value?.MovingCueBallChanged(true);

    public void OnDrag(PointerEvent pointer) =>
        Match.currentTable.Value!.RespotBall(GetComponent<Ball>()!, mainCamera.ScreenToWorld(pointer.Position).AsVector2(), RespotRule.FindBestFitConsiderBorder);

    public void OnEndDrag(PointerEvent pointer) => Match.currentCue.Value?.MovingCueBallChanged(false);
}
