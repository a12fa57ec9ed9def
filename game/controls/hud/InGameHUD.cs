/*
 * Handles Esc in the gameplay state, subscribed from waking until destruction. The spin picker is
 * known only through the shared isChoosingSpin variable, which is read and cleared here.
 */
namespace Rackmoor;

/// <summary>Esc closes the spin picker, or else opens the menu of the match.</summary>
public sealed class InGameHUD : SceneComponent
{
    protected override void OnWake() =>
        StateMachine.SubscribeToStateEvent(StateIdentifier.GameplayState, StateEventType.OnUserPressedEscape, OnUserPressEscapeOnGameplay);

    protected override void OnDestroy() =>
        StateMachine.UnsubscribeToStateEvent(StateIdentifier.GameplayState, StateEventType.OnUserPressedEscape, OnUserPressEscapeOnGameplay);

    private void OnUserPressEscapeOnGameplay(StateIdentifier state)
    {
        var isChoosingSpin = ControlVariables.Instance.isChoosingSpin;
        // One press does one thing: with the picker open, it takes a second press to reach the
        // menu.
        if (isChoosingSpin.Value)
        {
            isChoosingSpin.Value = false;
        }
        else
        {
            StateIdentifier.InGameMenuState.Enter();
        }
    }
}
