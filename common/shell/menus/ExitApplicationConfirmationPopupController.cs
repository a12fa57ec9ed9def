namespace Rackmoor;

/// <summary>Asks before the game ends, when the player wants to go back from its outermost screen.</summary>
/// <param name="stateIdentifier">Of that screen.</param>
/// <param name="mayAsk">Off while Esc means something else there.</param>
public sealed class ExitApplicationConfirmationPopupController(StateIdentifier stateIdentifier, Func<bool> mayAsk) : SceneComponent
{
    protected override void OnWake() =>
        StateMachine.SubscribeToStateEvent(stateIdentifier, StateEventType.OnUserPressedEscape, ShowConfirmationPopup);

    protected override void OnDestroy() =>
        StateMachine.UnsubscribeToStateEvent(stateIdentifier, StateEventType.OnUserPressedEscape, ShowConfirmationPopup);

    private void ShowConfirmationPopup(StateIdentifier state)
    {
        if (mayAsk())
        {
            StateIdentifier.ExitApplicationConfirmationState.Enter();
        }
    }
}
