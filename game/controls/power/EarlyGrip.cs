namespace Rackmoor;

/// <summary>
/// Lies where the power bar stands. A press that comes while the bar still slides in aims nowhere, and draws the bar back
/// as soon as it is there.
/// </summary>
public sealed class EarlyGrip : SceneComponent, IPointerDown, IDrag, IEndDrag
{
    public required CueFrame bar;

    private readonly ControlVariables controls = ControlVariables.Instance;
    private bool isMeant;

    /// <summary>While balls roll, nobody knows yet what the next shot will be.</summary>
    public void OnPointerDown(PointerEvent pointer) => isMeant = bar.gameCue.IsPrepared && !TurnVariables.Instance.ongoingShot.Value;

    public void OnDrag(PointerEvent pointer)
    {
        if (isMeant && bar.collider.IsHitTarget && !controls.isDraggingCueFrame.Value)
        {
            bar.OnBeginDrag(pointer);
        }

        bar.OnDrag(pointer);
    }

    public void OnEndDrag(PointerEvent pointer) => bar.OnEndDrag(pointer);
}
