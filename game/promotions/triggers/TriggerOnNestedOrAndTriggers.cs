/*
 * Lets all waiting children listen at the same time. UpdateChildren arms those that haven't been
 * activated and disables the rest, and the base class asks IsComplete after each child's
 * activation. The two kinds differ in that answer, and neither needs WaitForNext, since the other
 * children are already listening.
 */
namespace Korvelin.PromoSystem;

/// <summary>Waits for its triggers side by side.</summary>
public abstract class TriggerOnNestedOrAndTriggersBase : TriggerOnNestedTriggersBase
{
    protected TriggerOnNestedOrAndTriggersBase(TriggerOnNestedTriggersConfig config, TriggerCallback callback) : base(config, callback)
    {
    }

    protected TriggerOnNestedOrAndTriggersBase()
    {
    }

    protected sealed override void UpdateChildren()
    {
        // Arm passes on the known time, so a child may activate within this loop. That changes
        // flags, not the list, so the loop can go on.
        foreach (var child in TriggersStatus)
        {
            if (child.Activated)
            {
                // It stays off until the whole trigger activates or is reset, which clears the
                // flag.
                child.Trigger!.DisableTrigger();
            }
            else
            {
                Arm(child);
            }
        }
    }
}

/// <summary>Until all have been activated.</summary>
public sealed class TriggerOnNestedAndTriggers : TriggerOnNestedOrAndTriggersBase
{
    public TriggerOnNestedAndTriggers(TriggerOnNestedAndTriggersConfig config, TriggerCallback callback) : base(config, callback)
    {
    }

    private TriggerOnNestedAndTriggers()
    {
    }

    protected override bool Fits(TriggerConfig triggerConfig) => triggerConfig is TriggerOnNestedAndTriggersConfig;

    /// <summary>
    /// True for an empty list too, but it is asked only after a child has activated, so a trigger
    /// without children never activates.
    /// </summary>
    protected override bool IsComplete() => TriggersStatus.TrueForAll(child => child.Activated);
}

/// <summary>Until one has been activated.</summary>
public sealed class TriggerOnNestedOrTriggers : TriggerOnNestedOrAndTriggersBase
{
    public TriggerOnNestedOrTriggers(TriggerOnNestedOrTriggersConfig config, TriggerCallback callback) : base(config, callback)
    {
    }

    private TriggerOnNestedOrTriggers()
    {
    }

    /// <summary>The nearest of those that are known.</summary>
    public override long TimeOfNextActivation => TriggersStatus.Select(child => child.Trigger!.TimeOfNextActivation).Where(static time => time >= 0).DefaultIfEmpty(-1).Min();

    protected override bool Fits(TriggerConfig triggerConfig) => triggerConfig is TriggerOnNestedOrTriggersConfig;

    /// <summary>
    /// The activation that follows soft-resets the other children too: one that had counted 2 of 3
    /// events starts again at 0.
    /// </summary>
    protected override bool IsComplete() => TriggersStatus.Exists(child => child.Activated);
}
