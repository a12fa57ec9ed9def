namespace Runa;

/// <summary>Does something when it is clicked.</summary>
public class Button : Control, IPointerClick
{
    public event Action? Clicked;

    /// <summary>Does what the player's click does, also while the button is switched off.</summary>
    public void Click() => Clicked?.Invoke();

    public void OnPointerClick(PointerEvent pointer)
    {
        if (IsOperable && pointer.Button == InputEvent.LeftButton)
        {
            Click();
        }
    }
}
