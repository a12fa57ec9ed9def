namespace Rackmoor;

/// <summary>Closes the popup that the button lies on.</summary>
public class CloseParentPopupOnClickButton : ButtonBase
{
    protected override void OnButtonClicked()
    {
        base.OnButtonClicked();
        Node.GetComponentInParent<Popup>()?.ClosePopup();
    }
}
