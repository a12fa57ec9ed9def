/*
 * Pairs a kept answer with the events that end it. RegisterResetEvents must run after construction
 * or loading, as neither subscribes by itself; the first event then unsubscribes the answer and
 * removes it from the manager, so the next question is asked anew.
 */
namespace Korvelin.PromoSystem;

/// <summary>An answer that stays what it was until one of its events comes.</summary>
public sealed class PersistenceInfo : IRecord
{
    private readonly List<string> resetEvents = [];

    public PersistenceInfo(string key, IEnumerable<string> resetEvents, object? value)
    {
        (Key, Value) = (key, value);
        this.resetEvents.AddRange(resetEvents);
    }

    private PersistenceInfo()
    {
    }

    public string Key { get; private set; } = "";

    public object? Value { get; private set; }

    public void RegisterResetEvents()
    {
        foreach (var name in resetEvents)
        {
            // Passing this as the subscriber lets UnregisterResetEvents drop the subscriptions to
            // all the names in one call.
            PromoEventDispatcher.Instance.AddSubscriber(name, (_, _) => ResetEventReceived(), this, ThreadPreference.MainThread);
        }
    }

    public void UnregisterResetEvents() => PromoEventDispatcher.Instance.RemoveSubscriber(this);

    public void NameFields(RecordFields fields)
    {
        Key = fields.Value("key", Key);
        fields.List("resetEvents", resetEvents);
        Value = fields.Optional("value", Value);
    }

    private void ResetEventReceived()
    {
        // Must happen here: once the key is removed, ClearPersistenceKeys no longer finds this
        // answer to unsubscribe it.
        UnregisterResetEvents();
        PromoSystem.Instance.DataAccessPersistenceManager.RemovePersistenceKey(Key);
    }
}

internal sealed class PersistenceInfos : IRecord
{
    public List<PersistenceInfo> Infos { get; init; } = [];

    public void NameFields(RecordFields fields) => fields.List("PersistenceInfo", Infos);
}
