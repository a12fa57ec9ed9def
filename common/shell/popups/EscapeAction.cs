namespace Rackmoor;

/// <summary>What Esc does on a screen that leads on and cannot just be closed.</summary>
/// <param name="state">The screen's own.</param>
/// <param name="action">The way back.</param>
public sealed class EscapeAction(StateIdentifier state, Action action) : SceneComponent
{
    protected override void OnEnable() => StateMachine.SubscribeToStateEvent(state, StateEventType.OnUserPressedEscape, Run);

    protected override void OnDisable() => StateMachine.UnsubscribeToStateEvent(state, StateEventType.OnUserPressedEscape, Run);

    private void Run(StateIdentifier pressedOn) => action();
}
