namespace Rackmoor;

/// <summary>The area around the table on which the player aims. It lies beside a <see cref="NonDrawingGraphic"/>.</summary>
public sealed class CueInputReceiver : SceneComponent, IPointerDown, IPointerUp, IBeginDrag, IDrag, IEndDrag, IScroll
{
    public required Cue cue;

    /// <summary>The mouse's wheel turns it from anywhere: the player looks at the balls, not at the controls.</summary>
    public required InGameAimWheelController aimWheel;

    /// <summary>Taps aim too.</summary>
    public bool sendTapEvent = true;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (sendTapEvent)
        {
            cue.OnPointerDown(pointer);
        }
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (sendTapEvent)
        {
            cue.OnPointerUp(pointer);
        }
    }

    public void OnBeginDrag(PointerEvent pointer) => cue.OnBeginDrag(pointer);

    public void OnDrag(PointerEvent pointer) => cue.OnDrag(pointer);

    public void OnEndDrag(PointerEvent pointer) => cue.OnEndDrag(pointer);

    public void OnScroll(PointerEvent pointer) => aimWheel.OnScroll(pointer);
}
