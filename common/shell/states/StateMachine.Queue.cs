using System.Text;

namespace Rackmoor;

/// <summary>The states that wait for their requirements, and what lets them go on: exits and scene changes.</summary>
public sealed partial class StateMachine
{
    /// <summary>Receives the lists that developers ask for.</summary>
    public StringVariable debugVariables = new() { name = "States" };

    private readonly List<StateIdentifier> stateQueue = [];
    private bool isChangingScene;

    public void Queue(StateIdentifier state)
    {
        if (!IsQueued(state))
        {
            stateQueue.Add(state);
            CheckQueuedStates();
        }
    }

    public void Dequeue(StateIdentifier state)
    {
        stateQueue.Remove(state);
        CheckQueuedStates();
    }

    public bool IsQueued(StateIdentifier state) => stateQueue.Contains(state);

    [DebuggableAction("Print States Queue")]
    public void PrintQueuedStates() =>
        Print(stateQueue.Select((state, place) => $"Queue Position: {place} - {state.name}"));

    [DebuggableAction("Print Open States")]
    public void PrintOpenStates() =>
        Print(openStates.Value.AsEnumerable().Reverse().Select((state, place) => $"State Order: {-1 - place} - {state.name}"));

    /// <summary>Lets the first one enter that may; its entry looks for the next.</summary>
    private void CheckQueuedStates()
    {
        if (isChangingScene)
        {
            return;
        }

        var next = stateQueue.OrderBy(StateIdentifier.Values.IndexOf).FirstOrDefault(MayEnter);
        if (next is not null)
        {
            stateQueue.Remove(next);
            Enter(next);
        }
    }

    private void OnSceneLoaded(Scene scene, LoadMode mode) => CheckQueuedStates();

    private void OnActiveSceneChanged(Scene? before, Scene now) => CheckQueuedStates();

    private void OnSceneUnloaded(Scene scene)
    {
        if (Application.Scenes.Open.Count > 0)
        {
            CheckQueuedStates();
        }
        else if (!ApplicationEvents.IsQuitting)
        {
            CloseAll();
        }
    }

    /// <summary>Another scene takes the place of all there were. It finds nothing open, and what waits enters only there.</summary>
    private void CloseAll()
    {
        isChangingScene = true;
        for (var i = openStates.Value.Count - 1; i >= 0; i--)
        {
            if (i < openStates.Value.Count)
            {
                Exit(openStates.Value[i], false);
            }
        }

        isChangingScene = false;
        openStates.Value.Clear();
        foreach (var handle in stateHandles.Values)
        {
            handle.Unload();
        }

        stateHandles.Clear();
    }

    private void Print(IEnumerable<string> lines)
    {
        var text = new StringBuilder();
        foreach (var line in lines)
        {
            text.Append(line).Append('\n');
        }

        debugVariables.Value = text.ToString();
    }
}
