namespace Rackmoor;

/// <summary>Gives the control beside it, one that is no button, the sound of a click.</summary>
public sealed class ClickSound : SceneComponent, IPointerClick
{
    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == InputEvent.LeftButton && GetComponent<Control>() is { IsOperable: true })
        {
            AudioEvents.Button.Trigger(1);
        }
    }
}
