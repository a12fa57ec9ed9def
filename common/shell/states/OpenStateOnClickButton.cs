/*
 * A click enters the given state after the base button's own handling.
 */
namespace Rackmoor;

public class OpenStateOnClickButton(StateIdentifier stateIdentifier) : ButtonBase
{
    protected override void OnButtonClicked()
    {
        base.OnButtonClicked();
        stateIdentifier.Enter();
    }
}
