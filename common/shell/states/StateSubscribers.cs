namespace Rackmoor;

/// <summary>Callbacks, each with what it waits for.</summary>
internal sealed class StateSubscribers<TEvent>
{
    private readonly List<(TEvent Event, Action<StateIdentifier> Callback)> entries = [];

    public void Add(TEvent awaited, Action<StateIdentifier> callback)
    {
        if (!entries.Contains((awaited, callback)))
        {
            entries.Add((awaited, callback));
        }
    }

    public void Remove(TEvent awaited, Action<StateIdentifier> callback) => entries.Remove((awaited, callback));

    /// <summary>
    /// Callbacks may come and go meanwhile. One that fails is reported and stops nothing: a screen that is half open
    /// would lock the game.
    /// </summary>
    public void Tell(TEvent happened, StateIdentifier state)
    {
        foreach (var entry in entries.ToArray())
        {
            if (EqualityComparer<TEvent>.Default.Equals(entry.Event, happened) && entries.Contains(entry))
            {
                try
                {
                    entry.Callback(state);
                }
                catch (Exception e)
                {
                    Application.Log.Exception(e, state);
                }
            }
        }
    }
}
