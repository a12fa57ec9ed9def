/*
 * Subscribes to the events named in its configuration while enabled and marks those that have
 * come. When the first has come, or the whole set if the configuration asks for that, it calls
 * back with the name of the latest and clears the marks, so it can fire again. A new one starts
 * disabled; a loaded one gets its callback and subscriptions from SetConfigAfterLoad, which must
 * follow NameFields.
 */
namespace Korvelin.PromoSystem;

/// <summary>Listens to a set of events while it is enabled, and tells when the first one, or the last one of all, has come.</summary>
public sealed class MultiTriggerEvent : IRecord
{
    /// <summary>
    /// Null between loading and SetConfigAfterLoad.
    /// </summary>
    private Action<string>? callback;

    public MultiTriggerEvent()
    {
    }

    public MultiTriggerEvent(MultiTriggerEventInfo config, Action<string> callback)
    {
        (Config, this.callback) = (config, callback);
        Events.AddRange(config.EventsNames.Select(name => new TriggerEventInfo { EventName = name }));
    }

    public MultiTriggerEventInfo Config { get; private set; } = new();

    public List<TriggerEventInfo> Events { get; } = [];

    public bool Enabled { get; private set; }

    public void SetEnabled(bool value)
    {
        // Setting the same value twice must not subscribe a second time, or one event would be
        // received twice.
        if (Enabled != value)
        {
            Enabled = value;
            RegisterForEvents();
        }
    }

    public void ResetTriggerEvents() => Events.ForEach(entry => entry.WasTriggered = false);

    /// <summary>It goes on where it was saved.</summary>
    public void SetConfigAfterLoad(Action<string> delegateMethod)
    {
        callback = delegateMethod;
        // Enabled comes back from the save without any subscription, and SetEnabled(true) would
        // see no change and do nothing.
        RegisterForEvents();
    }

    public void NameFields(RecordFields fields)
    {
        fields.Record("Config", Config);
        Enabled = fields.Value("Enabled", Enabled);
        // The marks are saved too, so a set that was half complete needs only the rest after
        // loading.
        fields.List("Events", Events);
    }

    private void RegisterForEvents()
    {
        foreach (var entry in Events)
        {
            if (Enabled)
            {
                PromoEventDispatcher.Instance.AddSubscriber(entry.EventName, (_, _) => EventReceived(entry), this, ThreadPreference.MainThread);
            }
            else
            {
                PromoEventDispatcher.Instance.RemoveSubscriber(entry.EventName, this);
            }
        }
    }

    private void EventReceived(TriggerEventInfo entry)
    {
        // Whoever heard of this event before may have ended the waiting.
        if (!Enabled)
        {
            return;
        }

        entry.WasTriggered = true;
        // Waiting for all of A and B, A only leaves its mark; B completes the set and its name is
        // passed on. The order in which they come doesn't matter.
        if (callback is not null && (Config.ActivateOnFirstEvent || Events.TrueForAll(other => other.WasTriggered)))
        {
            callback(entry.EventName);
            // Comes after the callback, so the marks still stand while it runs.
            ResetTriggerEvents();
        }
    }
}

public sealed class TriggerEventInfo : IRecord
{
    public string EventName { get; set; } = "";

    public bool WasTriggered { get; set; }

    public void NameFields(RecordFields fields)
    {
        EventName = fields.Value("EventName", EventName);
        WasTriggered = fields.Value("WasTriggered", WasTriggered);
    }
}
