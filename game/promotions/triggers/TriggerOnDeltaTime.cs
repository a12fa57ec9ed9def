/*
 * Activates each time a span of seconds has passed since a stored start. SetCurrentTimestamp
 * counts the whole spans and moves the start on by one span per activation, so the begun part of
 * the next span isn't lost.
 */
namespace Korvelin.PromoSystem;

/// <summary>Waits for a span of time. It begins when it first hears of the time.</summary>
public sealed class TriggerOnDeltaTime : Trigger
{
    private long startTimestamp = -1;

    /// <summary>A saved trigger keeps the span that it began with.</summary>
    private int deltaTime;

    public TriggerOnDeltaTime(TriggerOnDeltaTimeConfig config, TriggerCallback callback) : base(config, callback) => deltaTime = config.DeltaTime;

    private TriggerOnDeltaTime()
    {
    }

    /// <summary>
    /// With start 100, span 60 and time 130 this is 160. A moment already behind the known time
    /// gives -1.
    /// </summary>
    public override long TimeOfNextActivation => currentTimestamp >= 0 && startTimestamp + deltaTime is var next && next >= currentTimestamp ? next : -1;

    public override void SetCurrentTimestamp(long timestamp)
    {
        if (!Enabled || ReachedMaxActivations() || timestamp < currentTimestamp)
        {
            return;
        }

        if (currentTimestamp < 0)
        {
            startTimestamp = timestamp;
        }

        base.SetCurrentTimestamp(timestamp);
        // Without this a span of 0 would divide by zero below.
        if (deltaTime <= 0)
        {
            return;
        }

        // With start 100, span 60 and time 290 there are 3 rounds, due at 160, 220 and 280. When
        // only one is allowed per update, 160 comes now and the others at later calls.
        var rounds = (currentTimestamp - startTimestamp) / deltaTime;
        rounds = ((TriggerOnDeltaTimeConfig)Config).AllowTriggerMoreThanOnceOnUpdate ? rounds : Math.Min(rounds, 1);
        for (; rounds > 0 && !ReachedMaxActivations(); rounds--)
        {
            // The start moves before activating, so a new start set by the callback isn't
            // overwritten.
            var due = startTimestamp += deltaTime;
            Activate(due);
            if (startTimestamp != due)
            {
                // Whoever was told has begun another span.
                return;
            }
        }
    }

    public override void ResetTrigger()
    {
        base.ResetTrigger();
        startTimestamp = -1;
    }

    public override void SoftResetTrigger()
    {
        base.SoftResetTrigger();
        startTimestamp = -1;
    }

    public override void NameFields(RecordFields fields)
    {
        base.NameFields(fields);
        deltaTime = fields.Value("deltaTime", deltaTime);
        startTimestamp = fields.Value("startTimestamp", startTimestamp);
    }

    protected override bool Fits(TriggerConfig triggerConfig) => triggerConfig is TriggerOnDeltaTimeConfig;
}
