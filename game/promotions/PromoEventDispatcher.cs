namespace Korvelin.PromoSystem;

/// <summary>
/// What happens to offers and in the game, told by name. Until the offers are there, events wait: see
/// <see cref="PublishQueuedEvents"/>.
/// </summary>
public static class PromoEventDispatcher
{
    /// <summary>Events that call each other would go on for ever.</summary>
    private const int DeepestNesting = 32;

    private static readonly PerGame<State> state = new(() => new());

    public static EventDispatcher<string, object?> Instance => state.Value.Dispatcher;

    public static void PublishPromoEvent(string eventName)
    {
        var now = state.Value;
        if (now.Nesting >= DeepestNesting)
        {
            Application.Log.Warning($"The event {eventName} is dropped: events of offers call each other.");
            return;
        }

        now.Nesting++;
        try
        {
            PromoSystem.Instance.UpdateIsEnabled();
            now.Dispatcher.Publish(eventName, null);
        }
        finally
        {
            now.Nesting--;
        }
    }

    public static void PublishPromoEvents(IEnumerable<string> eventNames)
    {
        foreach (var name in eventNames)
        {
            PublishPromoEvent(name);
        }
    }

    /// <returns>False when the offers are there: whoever asks publishes it at once.</returns>
    public static bool AddEventToQueue(string eventName)
    {
        if (state.Value.AddsEventsToQueue)
        {
            state.Value.Queue.Enqueue(eventName);
        }

        return state.Value.AddsEventsToQueue;
    }

    public static void PublishQueuedEvents()
    {
        while (state.Value.Queue.TryDequeue(out var eventName))
        {
            PublishPromoEvent(eventName);
        }

        state.Value.AddsEventsToQueue = false;
    }

    public static void CleanUp()
    {
        Instance.RemoveAllSubscribers();
        state.Value.Queue.Clear();
        state.Value.AddsEventsToQueue = true;
    }

    private sealed class State
    {
        public EventDispatcher<string, object?> Dispatcher { get; } = new();

        public Queue<string> Queue { get; } = [];

        public bool AddsEventsToQueue { get; set; } = true;

        public int Nesting { get; set; }
    }
}
