namespace Korvelin.Core;

/// <summary>
/// Tells subscribers of an event by its key. Any thread may subscribe and publish, also from inside a callback; a change
/// of the subscriptions counts from the next publishing on.
/// </summary>
/// <typeparam name="E">The event's key.</typeparam>
/// <typeparam name="C">The callback.</typeparam>
public abstract class BaseEventDispatcher<E, C> where E : notnull where C : Delegate
{
    private readonly Lock subscriptions = new();
    private readonly Dictionary<E, OrderedDictionary<object, (ThreadPreference, C)>> eventsToSubscribers = [];
    private readonly Dictionary<object, HashSet<E>> subscribersToEvents = [];
    private List<(ThreadPreference, C)>? publishAuxCallbacks = [];

    /// <param name="evt">The event.</param>
    /// <param name="callback">Replaces the one that this subscriber has for the event.</param>
    /// <param name="subscriber">By this it is removed again; without one, by the callback itself.</param>
    /// <param name="threadPreference">Where to call it.</param>
    public void AddSubscriber(E evt, C callback, object? subscriber = null, ThreadPreference threadPreference = ThreadPreference.None)
    {
        var key = subscriber ?? callback;
        lock (subscriptions)
        {
            if (!eventsToSubscribers.TryGetValue(evt, out var subscribers))
            {
                eventsToSubscribers[evt] = subscribers = [];
            }

            subscribers[key] = (threadPreference, callback);
            if (!subscribersToEvents.TryGetValue(key, out var events))
            {
                subscribersToEvents[key] = events = [];
            }

            events.Add(evt);
        }
    }

    /// <summary>Ends all its subscriptions.</summary>
    public void RemoveSubscriber(object subscriber)
    {
        lock (subscriptions)
        {
            if (subscribersToEvents.Remove(subscriber, out var events))
            {
                foreach (var evt in events)
                {
                    eventsToSubscribers[evt].Remove(subscriber);
                }
            }
        }
    }

    public void RemoveSubscriber(E evt, object subscriber)
    {
        lock (subscriptions)
        {
            if (eventsToSubscribers.TryGetValue(evt, out var subscribers))
            {
                subscribers.Remove(subscriber);
            }

            if (subscribersToEvents.TryGetValue(subscriber, out var events) && events.Remove(evt) && events.Count == 0)
            {
                subscribersToEvents.Remove(subscriber);
            }
        }
    }

    public void RemoveAllSubscribers()
    {
        lock (subscriptions)
        {
            eventsToSubscribers.Clear();
            subscribersToEvents.Clear();
        }
    }

    /// <param name="evt">The event.</param>
    /// <param name="publishAction">Calls one callback with what is published.</param>
    protected void PublishImpl(E evt, Action<C> publishAction)
    {
        List<(ThreadPreference, C)> callbacks;
        lock (subscriptions)
        {
            if (!eventsToSubscribers.TryGetValue(evt, out var subscribers) || subscribers.Count == 0)
            {
                return;
            }

            // Another publishing may be under way, on another thread or further up on this one.
            callbacks = publishAuxCallbacks ?? [];
            publishAuxCallbacks = null;
            callbacks.AddRange(subscribers.Values);
        }

        foreach (var (preference, callback) in callbacks)
        {
            try
            {
                Call(preference, () => publishAction(callback));
            }
            catch (Exception e)
            {
                Application.Log.Exception(e);
            }
        }

        callbacks.Clear();
        lock (subscriptions)
        {
            publishAuxCallbacks = callbacks;
        }
    }

    private static void Call(ThreadPreference preference, Action call)
    {
        switch (preference)
        {
            case ThreadPreference.None or ThreadPreference.MainThread:
                RunaThreadDispatcher.Invoke(call, true);
                break;
            case ThreadPreference.CurrentThread:
                call();
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(preference), $"Unexpected ThreadPreference value: {preference}");
        }
    }
}
