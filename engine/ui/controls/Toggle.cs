/*
 * Keeps one on-off value and, with its group, sees that choosing one toggle switches the others
 * off. Clicks and IsOn go through Set, which obeys the group's rule; the group answers through
 * SwitchOff, which doesn't ask it.
 */
namespace Runa;

/// <summary>Is on or off, and changes with a click. In a group it switches the others off.</summary>
public class Toggle : Control, IPointerClick
{
    private bool isOn;

    public event Action<bool>? Changed;

    public ToggleGroup? Group
    {
        get;
        set
        {
            field?.Remove(this);
            field = value;
            field?.Add(this);
        }
    }

    public bool IsOn
    {
        get => isOn;
        set => Set(value, notify: true);
    }

    /// <summary>As <see cref="IsOn"/>, but the listeners are not told.</summary>
    public void SetWithoutNotify(bool value) => Set(value, notify: false);

    public void OnPointerClick(PointerEvent pointer)
    {
        if (IsOperable && pointer.Button == InputEvent.LeftButton)
        {
            IsOn = !IsOn;
        }
    }

    protected internal override void OnDestroy() => Group = null;

    private void Set(bool value, bool notify)
    {
        // Unless the group allows none, its selected toggle can't be switched off directly, only
        // by choosing another.
        if (value == isOn || (!value && Group is { AllowsNone: false } && Group.Selected == this))
        {
            return;
        }

        isOn = value;
        if (value)
        {
            // Comes before this toggle's own event, so listeners hear of the one going off first.
            Group?.SwitchOffOthers(this, notify);
        }

        if (notify)
        {
            Changed?.Invoke(value);
        }
    }

    internal void SwitchOff(bool notify)
    {
        if (isOn)
        {
            isOn = false;
            if (notify)
            {
                Changed?.Invoke(false);
            }
        }
    }
}
