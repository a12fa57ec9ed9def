/*
 * A click exits the given state after the base button's own handling.
 */
namespace Rackmoor;

public class CloseStateIdentifierButton(StateIdentifier stateIdentifier) : ButtonBase
{
    protected override void OnButtonClicked()
    {
        base.OnButtonClicked();
        stateIdentifier.Exit();
    }
}
