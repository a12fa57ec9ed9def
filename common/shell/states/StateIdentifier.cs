using System.Collections;

namespace Rackmoor;

/// <summary>
/// Names a screen, popup, overlay, animation or lesson that can be open. Two identifiers with one name are the same state.
/// </summary>
public partial class StateIdentifier : CollectionItem<StateIdentifier>
{
    /// <summary>Once it has entered, every other state is closed.</summary>
    public bool Root { get; init; }

    /// <summary>It covers all below it: managed states there are switched off meanwhile.</summary>
    public bool Fullscreen { get; init; }

    /// <summary>Makes the state's scene object when it enters. States whose object is part of a scene have none.</summary>
    public StateTemplate? FetchableAsset { get; set; }

    /// <summary>The popup that opens when the state is entered.</summary>
    public PopupBlueprint? PopupBlueprint
    {
        get;
        set
        {
            field = value;
            value?.StateIdentifier = this;
        }
    }

    /// <summary>The state machine switches the state's scene object on and off.</summary>
    public bool ManagedActiveState { get; init; }

    /// <summary>The controls of the states below it are switched off while it is open.</summary>
    public bool DisablesBackgroundInput { get; init; } = true;

    /// <summary>Enter after this state and exit before it.</summary>
    public StateIdentifier[] ChildStates { get; init; } = [];

    public StateRequirementData? requirements;

    /// <summary>Esc closes it when it is on top.</summary>
    public bool exitOnEscape;

    /// <summary>What the player sees of the state.</summary>
    public SceneNode? StateSceneNode { get; private set; }

    public bool HasRequirements => requirements is { IsValid: true };

    /// <summary>
    /// Opens what the player sees of the state. Returns at once; the state may still wait for its requirements or its template.
    /// </summary>
    public void Enter()
    {
        if (Popup.GetInstance<Popup>(this) is { } popup)
        {
            // It may be fading out: whoever asks for it wants to see it.
            popup.ShowAgain();
        }
        else
        {
            StateMachine.Instance.Enter(this);
        }
    }

    /// <param name="ignoreCustomExitCallback">Closes it now, without what else its exit would begin with: a popup's fade, say.</param>
    public void Exit(bool ignoreCustomExitCallback = false) => StateMachine.Instance.Exit(this, ignoreCustomExitCallback);

    public bool MayEnter() => StateMachine.Instance.MayEnter(this);

    public bool IsOpen() => StateMachine.Instance.IsOpen(this);

    /// <summary>It lies on top of all open states.</summary>
    public bool IsFocused() => StateMachine.Instance.OpenStates is [.., var last] && last.Equals(this);

    public void Queue() => StateMachine.Instance.Queue(this);

    public void Dequeue() => StateMachine.Instance.Dequeue(this);

    public bool IsQueued() => StateMachine.Instance.IsQueued(this);

    public void SetStateSceneNode(SceneNode? targetSceneNode)
    {
        if (targetSceneNode.Exists())
        {
            requirements?.Settle(targetSceneNode);
            targetSceneNode.IsActive |= ManagedActiveState;
        }

        StateSceneNode = targetSceneNode;
        StateMachine.Instance.UpdateOpenStateOrder();
    }

    public void ClearStateSceneNode() => SetStateSceneNode(null);

    public IEnumerator WaitBeOpenEnumerator()
    {
        while (!IsOpen())
        {
            yield return null;
        }
    }

    public IEnumerator WaitExitEnumerator()
    {
        while (IsOpen())
        {
            yield return null;
        }
    }

    public void RegisterCustomExitBehaviour(Action action) => StateMachine.RegisterCustomExitBehaviour(this, action);

    public void UnregisterCustomExitBehaviour(Action action) => StateMachine.UnregisterCustomExitBehaviour(this, action);

    public override bool Equals(object? obj) => obj is StateIdentifier other && other.name == name;

    public override int GetHashCode() => name.GetHashCode();
}
