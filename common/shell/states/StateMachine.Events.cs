/*
 * Connects the rest of the game to the life of states: callbacks are registered through static
 * methods on the one Instance, and the machine reports back through Tell and TellTransition as
 * states enter, leave or change place. Exit asks RunCustomExits first and closes the state itself
 * only when that returns false or is bypassed. Esc arrives through OnUpdate, which depends on the
 * update loop subscription made in Initialize.
 */
namespace Rackmoor;

/// <summary>Who listens to the states, and what else an exit does.</summary>
public sealed partial class StateMachine
{
    private readonly StateSubscribers<StateEventType> anyStateEvents = new();
    /// <summary>
    /// Keyed by name, so another StateIdentifier with the same name reaches the same callbacks,
    /// whether or not the state is open.
    /// </summary>
    private readonly StateSubscribers<(string State, StateEventType Event)> stateEvents = new();
    private readonly StateSubscribers<(string From, string To)> transitionsEvents = new();
    private readonly Dictionary<StateIdentifier, List<Action>> stateToCustomExitBehaviour = [];

    /// <summary>
    /// Add ignores a pair it already holds, so subscribing twice calls back once and one
    /// unsubscribe ends it.
    /// </summary>
    public static void SubscribeToAnyStateEnter(Action<StateIdentifier> callback) => Instance.anyStateEvents.Add(StateEventType.OnEntered, callback);

    public static void UnsubscribeToAnyStateEnter(Action<StateIdentifier> callback) => Instance.anyStateEvents.Remove(StateEventType.OnEntered, callback);

    public static void SubscribeToAnyStateExit(Action<StateIdentifier> callback) => Instance.anyStateEvents.Add(StateEventType.OnExited, callback);

    public static void UnsubscribeToAnyStateExit(Action<StateIdentifier> callback) => Instance.anyStateEvents.Remove(StateEventType.OnExited, callback);

    /// <summary>
    /// Arrive tells this last, once the template has loaded and the children were asked to enter. A
    /// state left before that point isn't told.
    /// </summary>
    public static void SubscribeToStateEntered(StateIdentifier state, Action<StateIdentifier> callback) =>
        SubscribeToStateEvent(state, StateEventType.OnEntered, callback);

    public static void UnsubscribeToStateEnter(StateIdentifier state, Action<StateIdentifier> callback) =>
        UnsubscribeToStateEvent(state, StateEventType.OnEntered, callback);

    /// <summary>
    /// Leave tells this after checking the queue, so another state may already be entering. It is
    /// also told after custom exit actions ran, when the state may still be open.
    /// </summary>
    public static void SubscribeToStateExit(StateIdentifier state, Action<StateIdentifier> callback) =>
        SubscribeToStateEvent(state, StateEventType.OnExited, callback);

    public static void UnsubscribeToStateExit(StateIdentifier state, Action<StateIdentifier> callback) =>
        UnsubscribeToStateEvent(state, StateEventType.OnExited, callback);

    /// <summary>
    /// Leave tells this to the entered states that remain, from the top down to the first
    /// Fullscreen one, that one included.
    /// </summary>
    public static void SubscribeToStateEnterForeground(StateIdentifier state, Action<StateIdentifier> callback) =>
        SubscribeToStateEvent(state, StateEventType.OnEnteredForeground, callback);

    public static void UnsubscribeToStateEnterForeground(StateIdentifier state, Action<StateIdentifier> callback) =>
        UnsubscribeToStateEvent(state, StateEventType.OnEnteredForeground, callback);

    /// <summary>
    /// Told to the other open states when one without Root arrives, even to those that were covered
    /// before.
    /// </summary>
    public static void SubscribeToStateEnterBackground(StateIdentifier state, Action<StateIdentifier> callback) =>
        SubscribeToStateEvent(state, StateEventType.OnEnteredBackground, callback);

    public static void UnsubscribeToStateEnterBackground(StateIdentifier state, Action<StateIdentifier> callback) =>
        UnsubscribeToStateEvent(state, StateEventType.OnEnteredBackground, callback);

    public static void SubscribeToStateEvent(StateIdentifier state, StateEventType eventType, Action<StateIdentifier> callback) =>
        Instance.stateEvents.Add((state.name, eventType), callback);

    public static void UnsubscribeToStateEvent(StateIdentifier state, StateEventType eventType, Action<StateIdentifier> callback) =>
        Instance.stateEvents.Remove((state.name, eventType), callback);

    /// <summary>The callback gets the state that goes, when the other one comes to the front in its place.</summary>
    public static void SubscribeToTransition(StateIdentifier fromState, StateIdentifier toState, Action<StateIdentifier> callback) =>
        Instance.transitionsEvents.Add((fromState.name, toState.name), callback);

    public static void UnsubscribeToTransition(StateIdentifier fromState, StateIdentifier toState, Action<StateIdentifier> callback) =>
        Instance.transitionsEvents.Remove((fromState.name, toState.name), callback);

    /// <summary>The state's exit runs this instead of closing it. Whoever registers it closes the state in the end.</summary>
    public static void RegisterCustomExitBehaviour(StateIdentifier state, Action action)
    {
        if (!Instance.stateToCustomExitBehaviour.TryGetValue(state, out var actions))
        {
            Instance.stateToCustomExitBehaviour[state] = actions = [];
        }

        if (!actions.Contains(action))
        {
            actions.Add(action);
        }
    }

    /// <summary>
    /// An emptied list stays in the dictionary; RunCustomExits treats it like a missing one.
    /// </summary>
    public static void UnregisterCustomExitBehaviour(StateIdentifier state, Action action) =>
        Instance.stateToCustomExitBehaviour.GetValueOrDefault(state)?.Remove(action);

    /// <summary>The player asked to go back one step.</summary>
    public static void OnUserPressEscape()
    {
        if (Instance.OpenStates is [.., var top])
        {
            // Told even when exitOnEscape is off, so such a state can answer Esc in its own way.
            Instance.Tell(StateEventType.OnUserPressedEscape, top);
            if (top.exitOnEscape)
            {
                // Passing false lets custom exits run. If a listener has just closed the state,
                // Exit only tries to dequeue it.
                Instance.Exit(top, false);
            }
        }
    }

    void IOnUpdate.OnUpdate()
    {
        // Nobody sees what Esc would do behind a black screen.
        if (Application.Input.WentBack && BlackOverlayService.Instance is not { IsBlockingInput: true })
        {
            OnUserPressEscape();
        }
    }

    /// <summary>False when there is none: then the state just closes.</summary>
    private bool RunCustomExits(StateIdentifier state)
    {
        if (stateToCustomExitBehaviour.GetValueOrDefault(state) is not { Count: > 0 } actions)
        {
            return false;
        }

        // Goes by index because an action may register or unregister others, which would make a
        // foreach throw.
        for (var i = 0; i < actions.Count; i++)
        {
            actions[i]();
        }

        return true;
    }

    private void Tell(StateEventType eventType, StateIdentifier state)
    {
        // Listeners of this one state hear it before those of any state.
        stateEvents.Tell((state.name, eventType), state);
        anyStateEvents.Tell(eventType, state);
    }

    /// <summary>
    /// With RatePopupState closing over SagaMapState, the key is that pair in that order, and
    /// callbacks receive RatePopupState.
    /// </summary>
    private void TellTransition(StateIdentifier exiting, StateIdentifier entering) =>
        transitionsEvents.Tell((exiting.name, entering.name), exiting);
}
