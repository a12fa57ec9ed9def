namespace Runa;

public enum ControlState
{
    Normal,
    Highlighted,
    Pressed,
    Selected,
    Disabled,
}

/// <summary>Something that the player operates with the pointer. Its look follows <see cref="State"/>.</summary>
public abstract class Control : SceneComponent, IPointerDown, IPointerUp, IPointerEnter, IPointerExit
{
    private bool isInteractable = true;
    private bool isUnderPointer;
    private bool isPressed;

    /// <summary>The state is another one now, or must be shown anew.</summary>
    public event Action? StateChanged;

    /// <summary>The control's own switch. Groups above it can switch it off too: see <see cref="IsOperable"/>.</summary>
    public bool Interactable
    {
        get => isInteractable;
        set
        {
            isInteractable = value;
            RefreshState();
        }
    }

    /// <summary>The player can use it now.</summary>
    public bool IsOperable => isInteractable && IsActiveAndEnabled;

    public ControlState State { get; private set; }

    public virtual void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.Button == InputEvent.LeftButton)
        {
            isPressed = true;
            RefreshState();
        }
    }

    public virtual void OnPointerUp(PointerEvent pointer)
    {
        if (pointer.Button == InputEvent.LeftButton)
        {
            isPressed = false;
            RefreshState();
        }
    }

    public virtual void OnPointerEnter(PointerEvent pointer)
    {
        isUnderPointer = true;
        RefreshState();
    }

    public virtual void OnPointerExit(PointerEvent pointer)
    {
        isUnderPointer = false;
        RefreshState();
    }

    private void RefreshState()
    {
        var now = !isInteractable ? ControlState.Disabled
            : isPressed && isUnderPointer ? ControlState.Pressed
            : isUnderPointer ? ControlState.Highlighted
            : ControlState.Normal;
        if (now != State)
        {
            State = now;
            StateChanged?.Invoke();
        }
    }
}
