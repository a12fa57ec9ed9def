using System.Runtime.Serialization;

namespace Korvelin.PromoSystem;

public delegate void TriggerCallback();

/// <summary>
/// Waits for the moment in which something happens to an offer, while it is enabled. Times are in seconds, as the player's clock
/// shows them; they never go back. -1 stands for none.
/// </summary>
[KnownType(typeof(TriggerOnEvent))]
[KnownType(typeof(TriggerOnDate))]
[KnownType(typeof(TriggerOnRecurringDate))]
[KnownType(typeof(TriggerOnDeltaTime))]
[KnownType(typeof(TriggerOnNestedAndTriggers))]
[KnownType(typeof(TriggerOnNestedOrTriggers))]
[KnownType(typeof(TriggerOnNestedSequencedTriggers))]
public abstract class Trigger : IRecord
{
    protected long currentTimestamp = -1;

    private readonly MultiTriggerEvent resetTriggerEvent;
    private readonly MultiTriggerEvent enableTriggerEvent;
    private readonly MultiTriggerEvent disableTriggerEvent;
    private TriggerConfig? config;

    protected Trigger() => (resetTriggerEvent, enableTriggerEvent, disableTriggerEvent) = (new(), new(), new());

    protected Trigger(TriggerConfig config, TriggerCallback callback)
    {
        (this.config, Callback) = (config, callback);
        resetTriggerEvent = new(config.ResetEventInfo, _ => ResetTrigger());
        enableTriggerEvent = new(config.EnableEventInfo, _ => EnableTrigger());
        disableTriggerEvent = new(config.DisableEventInfo, _ => DisableTrigger());
    }

    public TriggerConfig Config => config ?? throw new InvalidOperationException($"A saved trigger waits for {nameof(SetConfigAfterLoad)}.");

    public int NumActivations { get; private set; }

    public bool Enabled { get; private set; }

    /// <summary>What its last activation was due, which may be before it was noticed.</summary>
    public long LastActivationTimestamp { get; private set; } = -1;

    /// <summary>When it is due, as far as that is known.</summary>
    public abstract long TimeOfNextActivation { get; }

    protected TriggerCallback? Callback { get; private set; }

    public bool ReachedMaxActivations() => Config.MaxActivations > 0 && NumActivations >= Config.MaxActivations;

    /// <summary>When it was due. Events just come.</summary>
    /// <param name="defaultTimestamp">The time of whoever asks.</param>
    public virtual long GetLastActivationTimestamp(long defaultTimestamp) => LastActivationTimestamp;

    public virtual void SetCurrentTimestamp(long timestamp)
    {
        if (CanActivate() && currentTimestamp < timestamp)
        {
            currentTimestamp = timestamp;
        }
    }

    public void EnableTrigger() => SetEnableAndUpdate(true);

    public void DisableTrigger() => SetEnableAndUpdate(false);

    public void SetEnableAndUpdate(bool value)
    {
        if (Enabled != value)
        {
            Enabled = value;
            UpdateState();
        }
    }

    /// <summary>Forgets all that has happened.</summary>
    public virtual void ResetTrigger()
    {
        resetTriggerEvent.ResetTriggerEvents();
        enableTriggerEvent.ResetTriggerEvents();
        disableTriggerEvent.ResetTriggerEvents();
        NumActivations = 0;
        currentTimestamp = -1;
        LastActivationTimestamp = -1;
    }

    /// <summary>Begins to wait anew. It still knows how often it was activated.</summary>
    public virtual void SoftResetTrigger() => currentTimestamp = -1;

    /// <summary>A saved trigger goes on where it was saved.</summary>
    /// <exception cref="FormatException">What was saved is of another kind than the file has now.</exception>
    public virtual void SetConfigAfterLoad(TriggerConfig triggerConfig, TriggerCallback delegateMethod)
    {
        if (config is not null)
        {
            Application.Log.Warning("Trying to set state to a trigger that already has a valid Config");
            return;
        }

        if (!Fits(triggerConfig))
        {
            throw new FormatException($"There is a {GetType().Name} where the file has another trigger.");
        }

        (config, Callback) = (triggerConfig, delegateMethod);
        resetTriggerEvent.SetConfigAfterLoad(_ => ResetTrigger());
        enableTriggerEvent.SetConfigAfterLoad(_ => EnableTrigger());
        disableTriggerEvent.SetConfigAfterLoad(_ => DisableTrigger());
    }

    public virtual void NameFields(RecordFields fields)
    {
        Enabled = fields.Value("Enabled", Enabled);
        LastActivationTimestamp = fields.Value("LastActivationTimestamp", LastActivationTimestamp);
        NumActivations = fields.Value("NumActivations", NumActivations);
        currentTimestamp = fields.Value("currentTimestamp", currentTimestamp);
        fields.Record("disableTriggerEvent", disableTriggerEvent);
        fields.Record("enableTriggerEvent", enableTriggerEvent);
        fields.Record("resetTriggerEvent", resetTriggerEvent);
    }

    /// <summary>It is what this configuration makes.</summary>
    protected abstract bool Fits(TriggerConfig triggerConfig);

    protected virtual void UpdateState()
    {
        enableTriggerEvent.SetEnabled(true);
        disableTriggerEvent.SetEnabled(Enabled);
        resetTriggerEvent.SetEnabled(Enabled || !Config.ResetOnDisable);
        if (!Enabled && Config.ResetOnDisable)
        {
            ResetTrigger();
        }
    }

    protected virtual bool CanActivate() => Enabled && !ReachedMaxActivations();

    protected virtual void Activate(long timestamp)
    {
        if (!Config.WillActivate.Process())
        {
            SoftResetTrigger();
            return;
        }

        LastActivationTimestamp = timestamp;
        if (Config.MaxActivations > 0)
        {
            NumActivations++;
        }

        Callback?.Invoke();
        PromoEventDispatcher.PublishPromoEvents(Config.OnActivateEvents.Process());
    }
}
