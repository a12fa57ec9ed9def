namespace Rackmoor;

/// <summary>An area that the player taps without seeing it: to skip an animation, say. It lies beside a <see cref="NonDrawingGraphic"/>.</summary>
public class NonDrawingButton : SceneComponent, IPointerClick
{
    public event Action<PointerEvent>? onClicked;

    /// <summary>Switched off, it takes no taps from what lies behind it either.</summary>
    public void SetEnabled(bool enable)
    {
        Enabled = enable;
        GetComponent<NonDrawingGraphic>()?.Enabled = enable;
    }

    public void OnPointerClick(PointerEvent pointer) => onClicked?.Invoke(pointer);
}
