namespace Runa;

/// <summary>A component through which clips and timelines call the game's code: each call has a name, and runs what was given under it.</summary>
public abstract class EventReceiver : SceneComponent
{
    private readonly Dictionary<string, Action> actions = [];

    /// <summary>Runs the action at every event of this name, after those that were given before.</summary>
    public void On(string eventName, Action action) =>
        actions[eventName] = actions.TryGetValue(eventName, out var others) ? others + action : action;

    /// <summary>An event that nobody hears is an error: what waits for it would wait for ever.</summary>
    internal void Raise(string eventName)
    {
        if (!actions.TryGetValue(eventName, out var action))
        {
            Application.Log.Error($"Nothing was given for the event {eventName}.", this);
            return;
        }

        Guard.Run(this, _ => action());
    }
}
