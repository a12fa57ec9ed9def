/*
 * Activates when the clock reaches a stored date, then looks for the following one.
 * SetCurrentTimestamp drives this: it asks the subclass for a date when none is known, compares it
 * with the time and calls Activate once it is due. In dates, -1 stands for none, and both resets
 * return to it.
 */
namespace Korvelin.PromoSystem;

/// <summary>Waits for the next of its dates. Those that pass before anybody waits for them count for nothing.</summary>
public abstract class TriggerOnDateBase : Trigger
{
    private long timeOfNextActivation = -1;

    protected TriggerOnDateBase(TriggerConfig config, TriggerCallback callback) : base(config, callback)
    {
    }

    protected TriggerOnDateBase()
    {
    }

    public override long TimeOfNextActivation => timeOfNextActivation;

    public override void SetCurrentTimestamp(long timestamp)
    {
        if (!Enabled || ReachedMaxActivations())
        {
            return;
        }

        base.SetCurrentTimestamp(timestamp);
        // While there is no date ahead, this stays -1 and the search is repeated at each call.
        if (timeOfNextActivation == -1)
        {
            timeOfNextActivation = GetClosestActivationTimestamp(currentTimestamp);
        }

        if (timeOfNextActivation == -1 || currentTimestamp < timeOfNextActivation)
        {
            return;
        }

        // It reports the date that was due, not the present time. Dates passed in one leap count
        // once: with 100 and 200 and a leap to 250, it activates for 100, and 200 is skipped.
        Activate(timeOfNextActivation);
        // A search from -1 could find a date long past.
        if (currentTimestamp != -1)
        {
            timeOfNextActivation = GetClosestActivationTimestamp(currentTimestamp);
        }
    }

    public override void ResetTrigger()
    {
        base.ResetTrigger();
        timeOfNextActivation = -1;
    }

    public override void SoftResetTrigger()
    {
        base.SoftResetTrigger();
        timeOfNextActivation = -1;
    }

    public override void NameFields(RecordFields fields)
    {
        base.NameFields(fields);
        timeOfNextActivation = fields.Value("timeOfNextActivation", timeOfNextActivation);
    }

    /// <returns>The first date after this time; -1 when there is none.</returns>
    protected abstract long GetClosestActivationTimestamp(long timestamp);
}

public sealed class TriggerOnDate : TriggerOnDateBase
{
    public TriggerOnDate(TriggerOnDateConfig config, TriggerCallback callback) : base(config, callback)
    {
    }

    private TriggerOnDate()
    {
    }

    protected override bool Fits(TriggerConfig triggerConfig) => triggerConfig is TriggerOnDateConfig;

    /// <summary>
    /// Strictly later, so a date isn't found again at its own second: of 100 and 200, time 100
    /// gives 200, and time 200 gives -1.
    /// </summary>
    protected override long GetClosestActivationTimestamp(long timestamp) => ((TriggerOnDateConfig)Config).ActivationDates.Where(date => date > timestamp).DefaultIfEmpty(-1).Min();
}
