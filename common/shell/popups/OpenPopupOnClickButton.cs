/*
 * Opens the given popup once the base class has handled the click.
 */
namespace Rackmoor;

public class OpenPopupOnClickButton(PopupBlueprint targetPopup) : ButtonBase
{
    protected override void OnButtonClicked()
    {
        base.OnButtonClicked();
        targetPopup.Open();
    }
}
