/*
 * Counts events and activates once enough have come. The MultiTriggerEvent passes each to
 * OnActivationEvent, which raises Count and asks CanActivate. The clock is merely noted, to give
 * the activation its time, and never activates anything itself.
 */
namespace Korvelin.PromoSystem;

/// <summary>Waits for events, which may have to come several times.</summary>
public sealed class TriggerOnEvent : Trigger
{
    private readonly MultiTriggerEvent activationEvent;

    public TriggerOnEvent(TriggerOnEventConfig config, TriggerCallback callback) : base(config, callback) =>
        activationEvent = new(config.ActivationEventInfo, OnActivationEvent);

    private TriggerOnEvent() => activationEvent = new();

    public int Count { get; private set; }

    public override long TimeOfNextActivation => -1;

    /// <summary>
    /// Gives back the caller's own time, so a parent trigger keeps its clock when this child
    /// activates.
    /// </summary>
    public override long GetLastActivationTimestamp(long defaultTimestamp) => defaultTimestamp;

    /// <summary>It keeps the time without having seen the events.</summary>
    public override void SetCurrentTimestamp(long timestamp)
    {
        // It asks the base, because its own CanActivate also wants the full count, and the time
        // would stand still until then.
        if (base.CanActivate() && currentTimestamp < timestamp)
        {
            currentTimestamp = timestamp;
        }
    }

    public override void ResetTrigger()
    {
        base.ResetTrigger();
        activationEvent.ResetTriggerEvents();
        Count = 0;
    }

    /// <summary>
    /// Drops the count but, unlike ResetTrigger, leaves the activation event as it is.
    /// </summary>
    public override void SoftResetTrigger()
    {
        base.SoftResetTrigger();
        Count = 0;
    }

    /// <summary>
    /// A trigger made by the private constructor has no callback on its event until this connects
    /// it.
    /// </summary>
    public override void SetConfigAfterLoad(TriggerConfig triggerConfig, TriggerCallback delegateMethod)
    {
        base.SetConfigAfterLoad(triggerConfig, delegateMethod);
        activationEvent.SetConfigAfterLoad(OnActivationEvent);
    }

    public override void NameFields(RecordFields fields)
    {
        base.NameFields(fields);
        Count = fields.Value("Count", Count);
        fields.Record("activationEvent", activationEvent);
    }

    protected override bool Fits(TriggerConfig triggerConfig) => triggerConfig is TriggerOnEventConfig;

    protected override void UpdateState()
    {
        activationEvent.SetEnabled(Enabled);
        base.UpdateState();
    }

    /// <summary>
    /// With MaxCount 3 the third event activates. A MaxCount of 0 acts like 1, as the count is
    /// raised before it is checked.
    /// </summary>
    protected override bool CanActivate() => Count >= ((TriggerOnEventConfig)Config).MaxCount && base.CanActivate();

    protected override void Activate(long timestamp)
    {
        // Cleared first, so events raised during the activation count towards the next round.
        Count = 0;
        base.Activate(timestamp);
    }

    private void OnActivationEvent(string eventName)
    {
        Count++;
        if (CanActivate())
        {
            Activate(currentTimestamp);
        }
    }
}
