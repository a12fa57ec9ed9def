namespace Rackmoor;

/// <summary>
/// Knows which screens, popups and other states are open, and in which order they lie. Features show themselves only by
/// entering a state, and learn of others only through the events of states.
/// </summary>
[DebuggableClass("StateMachine")]
public sealed partial class StateMachine : BootstrapServiceBase<StateMachine>, IOnUpdate
{
    /// <summary>The lowest first; the last one is on top.</summary>
    public StateIdentifierListVariable openStates = new() { name = "Open States" };

    private readonly Dictionary<StateIdentifier, StateHandle> stateHandles = [];
    private readonly HashSet<(StateIdentifier State, RunaObject Reason)> busyStates = [];
    private readonly List<StateIdentifier> history = [];

    public IReadOnlyList<StateIdentifier> OpenStates => openStates.Value;

    public static bool HasStateOnHistory(string stateName) => Instance.history.Exists(state => state.name == stateName);

    public static bool HasStateOnHistory(StateIdentifier[] states) => states.All(Instance.history.Contains);

    public override void Initialize()
    {
        DebugMenu.RegisterDebuggableObject(this);
        Application.Scenes.Loaded += OnSceneLoaded;
        Application.Scenes.Unloaded += OnSceneUnloaded;
        Application.Scenes.ActiveChanged += OnActiveSceneChanged;
        SceneComponentEvents.Instance?.SubscribeToUpdateLoop(this);
    }

    public bool IsOpen(StateIdentifier state) => openStates.Value.Contains(state);

    /// <summary>Something happens there that the player is to see.</summary>
    public bool IsBusy(StateIdentifier state) => busyStates.Any(busy => busy.State.Equals(state) && busy.Reason.Exists());

    /// <summary>What waits until nothing lies over this state waits until it is no longer busy, too.</summary>
    /// <param name="state">It isn't when it has been left, either.</param>
    /// <param name="reason">Several can keep it busy, each as long as it is there.</param>
    /// <param name="isBusy">Off: this one does no longer.</param>
    public void SetBusy(StateIdentifier state, RunaObject reason, bool isBusy)
    {
        if (isBusy)
        {
            busyStates.Add((state, reason));
        }
        else if (busyStates.Remove((state, reason)))
        {
            CheckQueuedStates();
        }
    }

    public bool MayEnter(StateIdentifier? state) =>
        state is not null && !IsOpen(state) && (!state.HasRequirements || state.requirements!.MeetRequirements(this));

    /// <summary>A state that may not enter yet waits in the queue. One with a template enters once that is ready.</summary>
    public void Enter(StateIdentifier target) => EnterWhenReady(target).ReportErrors(target);

    private async Task EnterWhenReady(StateIdentifier target)
    {
        if (!MayEnter(target))
        {
            if (target.HasRequirements)
            {
                Queue(target);
            }

            return;
        }

        Tell(StateEventType.OnWillEnter, target);
        var handle = stateHandles[target] = new(target);
        openStates.Add(target);
        history.Add(target);
        var isLoaded = await handle.Load();
        if (!IsStill(target, handle))
        {
            // It was left while its template loaded.
            handle.Release();
        }
        else if (isLoaded)
        {
            Arrive(target, handle);
        }
        else
        {
            openStates.Remove(target);
            stateHandles.Remove(target);
            history.Remove(target);
            CheckQueuedStates();
        }
    }

    /// <param name="state">One that only waits leaves the queue.</param>
    /// <param name="ignoreCustomExit">Closes it now, whatever is registered for its exit.</param>
    public void Exit(StateIdentifier? state, bool ignoreCustomExit)
    {
        if (state is null)
        {
            return;
        }

        if (!IsOpen(state))
        {
            Dequeue(state);
        }
        else if (!ignoreCustomExit && RunCustomExits(state))
        {
            Tell(StateEventType.OnExited, state);
        }
        else
        {
            Leave(state, ignoreCustomExit);
        }
    }

    /// <summary>Tells every open state what lies above it, and its place.</summary>
    public void UpdateOpenStateOrder()
    {
        var open = openStates.Value.ToArray();
        var (isCovered, isInputTaken) = (false, false);
        for (var i = open.Length - 1; i >= 0; i--)
        {
            if (stateHandles.TryGetValue(open[i], out var handle))
            {
                handle.Cover(isCovered, isInputTaken);
                isCovered |= handle.HasEntered && open[i].Fullscreen;
                isInputTaken |= handle.HasEntered && open[i].DisablesBackgroundInput;
            }
        }

        for (var i = 0; i < open.Length; i++)
        {
            if (open[i].StateSceneNode is var node && node.Exists())
            {
                node.GetComponentsInChildren<IOnStateHandleOrderChanged>().ForEach(part => part.OnOrderChanged(i));
            }
        }
    }

    protected override void OnWake()
    {
        Load(openStates);
        Load(debugVariables);
    }

    protected override void OnDestroy()
    {
        DebugMenu.UnregisterDebuggableObject(this);
        Application.Scenes.Loaded -= OnSceneLoaded;
        Application.Scenes.Unloaded -= OnSceneUnloaded;
        Application.Scenes.ActiveChanged -= OnActiveSceneChanged;
        if (!ApplicationEvents.IsQuitting)
        {
            SceneComponentEvents.Instance?.UnsubscribeToUpdateLoop(this);
        }
    }

    /// <summary>The same entry goes on: the state was not left, nor left and entered anew.</summary>
    private bool IsStill(StateIdentifier state, StateHandle handle) => stateHandles.GetValueOrDefault(state) == handle;

    private void Arrive(StateIdentifier target, StateHandle handle)
    {
        handle.HasEntered = true;
        handle.Bind();
        if (target.Root)
        {
            CloseAllBut(target);
        }

        UpdateOpenStateOrder();
        foreach (var state in openStates.Value.ToArray())
        {
            if (!target.Root && !state.Equals(target) && IsOpen(state))
            {
                Tell(StateEventType.OnEnteredBackground, state);
            }
        }

        CheckQueuedStates();
        foreach (var child in target.ChildStates)
        {
            if (IsStill(target, handle))
            {
                Enter(child);
            }
        }

        if (IsStill(target, handle))
        {
            Tell(StateEventType.OnEntered, target);
        }
    }

    private void CloseAllBut(StateIdentifier root)
    {
        var closed = new List<StateIdentifier>();
        for (var i = openStates.Value.Count - 1; i >= 0; i--)
        {
            // Children leave with their parent: the list may have shrunk by more than one.
            if (i < openStates.Value.Count && openStates.Value[i] is var state && !state.Equals(root))
            {
                Exit(state, true);
                closed.Add(state);
            }
        }

        closed.ForEach(state => TellTransition(state, root));
    }

    private void Leave(StateIdentifier state, bool ignoreCustomExit)
    {
        foreach (var child in state.ChildStates.Reverse())
        {
            Exit(child, ignoreCustomExit);
        }

        Tell(StateEventType.OnWillExit, state);
        if (!stateHandles.Remove(state, out var handle))
        {
            // Somebody who was told closed it already.
            return;
        }

        openStates.Remove(state);
        busyStates.RemoveWhere(busy => busy.State.Equals(state));
        UpdateOpenStateOrder();
        TellUncovered(state);
        handle.Unload();
        CheckQueuedStates();
        Tell(StateEventType.OnExited, state);
    }

    private void TellUncovered(StateIdentifier exiting)
    {
        for (var i = openStates.Value.Count - 1; i >= 0; i--)
        {
            if (i >= openStates.Value.Count || !stateHandles.TryGetValue(openStates.Value[i], out var handle) || !handle.HasEntered)
            {
                continue;
            }

            var state = openStates.Value[i];
            Tell(StateEventType.OnEnteredForeground, state);
            TellTransition(exiting, state);
            if (state.Fullscreen)
            {
                return;
            }
        }
    }
}
