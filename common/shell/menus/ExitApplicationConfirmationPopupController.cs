namespace Rackmoor;

/// <summary>Asks before the game ends, when the player wants to go back from its outermost screen.</summary>
public sealed class ExitApplicationConfirmationPopupController(StateIdentifier stateIdentifier) : SceneComponent
{
    protected override void OnWake() =>
        StateMachine.SubscribeToStateEvent(stateIdentifier, StateEventType.OnUserPressedEscape, ShowConfirmationPopup);

    protected override void OnDestroy() =>
        StateMachine.UnsubscribeToStateEvent(stateIdentifier, StateEventType.OnUserPressedEscape, ShowConfirmationPopup);

    private void ShowConfirmationPopup(StateIdentifier state) => StateIdentifier.ExitApplicationConfirmationState.Enter();
}
