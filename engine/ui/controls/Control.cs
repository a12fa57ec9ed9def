/*
 * Turns pointer events, selection and the groups above into one ControlState for the look to
 * follow. The handlers record what happened and call RefreshState, which works the state out
 * afresh through FindState and raises StateChanged only if it differs. Code that changes a group's
 * switches has to call RefreshState as well, since nothing here watches them.
 */
namespace Runa;

public enum ControlState
{
    Normal,
    Highlighted,
    Pressed,

    /// <summary>The player used it last.</summary>
    Selected,
    Disabled,
}

/// <summary>Something that the player operates with the pointer. Its look follows <see cref="State"/>.</summary>
public abstract class Control : SceneComponent, IPointerDown, IPointerUp, IPointerEnter, IPointerExit
{
    private bool isInteractable = true;
    private bool isUnderPointer;
    /// <summary>
    /// Kept when the pointer leaves: press, slide off, and the state is no longer Pressed; slide
    /// back with the button held and it is Pressed again.
    /// </summary>
    private bool isPressed;

    /// <summary>The control is in another state now.</summary>
    public event Action? StateChanged;

    /// <summary>The control's own switch. The groups above it can switch it off too: see <see cref="IsOperable"/>.</summary>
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
    public bool IsOperable => IsActiveAndEnabled && IsSwitchedOn && !IsLocked;

    public ControlState State { get; private set; }

    private bool IsSwitchedOn => isInteractable && !IsInGroup(static group => !group.Interactable);

    private bool IsLocked => IsInGroup(static group => group.LocksControls);

    public virtual void OnPointerDown(PointerEvent pointer) => SetPressed(pointer, true);

    public virtual void OnPointerUp(PointerEvent pointer) => SetPressed(pointer, false);

    public void OnPointerEnter(PointerEvent pointer)
    {
        isUnderPointer = true;
        RefreshState();
    }

    public void OnPointerExit(PointerEvent pointer)
    {
        isUnderPointer = false;
        RefreshState();
    }

    protected internal override void OnEnable()
    {
        isUnderPointer = EventSystem.Current?.IsOver(Node) ?? false;
        RefreshState();
    }

    /// <summary>
    /// A release can go unnoticed while disabled, and the control would come back still pressed.
    /// </summary>
    protected internal override void OnDisable() => isPressed = false;

    protected internal override void OnParentChanged() => RefreshState();

    protected internal virtual void OnSelect() => RefreshState();

    protected internal virtual void OnDeselect() => RefreshState();

    internal void RefreshState()
    {
        // An inactive control keeps its old State until OnEnable catches up. State is set before
        // the event, so listeners read the new one.
        if (IsActiveAndEnabled && FindState() is var now && now != State)
        {
            State = now;
            StateChanged?.Invoke();
        }
    }

    private void SetPressed(PointerEvent pointer, bool pressed)
    {
        if (pointer.Button == InputEvent.LeftButton)
        {
            isPressed = pressed;
            RefreshState();
        }
    }

    /// <summary>
    /// Walks from the control's own node up to the root. One enabled group that matches is enough,
    /// so an inner group can't undo an outer one.
    /// </summary>
    private bool IsInGroup(Func<CanvasGroup, bool> thatDoes)
    {
        for (var node = Node; node is not null; node = node.Parent)
        {
            if (node.GetComponent<CanvasGroup>() is { Enabled: true } group && thatDoes(group))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>
    /// The first match wins. A locked control skips the pointer's states but doesn't look Disabled:
    /// it stays Selected or Normal, though IsOperable is false.
    /// </summary>
    private ControlState FindState()
    {
        if (!IsSwitchedOn)
        {
            return ControlState.Disabled;
        }

        if (isUnderPointer && !IsLocked)
        {
            return isPressed ? ControlState.Pressed : ControlState.Highlighted;
        }

        return EventSystem.Current?.Selected == this ? ControlState.Selected : ControlState.Normal;
    }
}
