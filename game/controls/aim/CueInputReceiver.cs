namespace Rackmoor;

/// <summary>The area around the table on which the player aims. It lies beside a <see cref="NonDrawingGraphic"/>.</summary>
public sealed class CueInputReceiver : SceneComponent, IPointerDown, IPointerUp, IBeginDrag, IDrag, IEndDrag
{
    public required Cue cue;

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
}
