/*
 * Makes one trigger out of several. Each child's callback leads to ActivatedTrigger, which marks
 * the child, takes over the time at which it was due and asks IsComplete. If that is enough,
 * Activate clears the children and starts another round; if not, WaitForNext may arm a further
 * child. Children are known by their place in TriggersStatus, which must match the order in the
 * settings.
 */
namespace Korvelin.PromoSystem;

/// <summary>Waits for other triggers.</summary>
public abstract class TriggerOnNestedTriggersBase : Trigger
{
    protected TriggerOnNestedTriggersBase(TriggerOnNestedTriggersConfig config, TriggerCallback callback) : base(config, callback)
    {
        TriggersStatus.AddRange(config.TriggerConfigs.Select((child, index) => new TriggerActivation { Trigger = child.InstantiateTrigger(() => ActivatedTrigger(index)) }));
        // Only now, since the children must be in the list before they can be enabled.
        UpdateState();
    }

    protected TriggerOnNestedTriggersBase()
    {
    }

    public override long TimeOfNextActivation => -1;

    protected List<TriggerActivation> TriggersStatus { get; } = [];

    public override void SetCurrentTimestamp(long timestamp)
    {
        if (!Enabled || ReachedMaxActivations())
        {
            return;
        }

        // Not afterwards: a child that is due may end the wait, and with it the time that is known.
        currentTimestamp = timestamp;
        // The copy fixes who is told before any flag changes. In a sequence whose first child was
        // due at 100, a call with 250 arms the second at 100 and then, in the same pass, gives it
        // 250.
        foreach (var child in TriggersStatus.Where(child => !child.Activated).ToArray())
        {
            child.Trigger!.SetCurrentTimestamp(timestamp);
        }
    }

    public override void ResetTrigger()
    {
        base.ResetTrigger();
        Rearm(static trigger => trigger.ResetTrigger());
    }

    public override void SoftResetTrigger()
    {
        base.SoftResetTrigger();
        Rearm(static trigger => trigger.SoftResetTrigger());
    }

    public override void SetConfigAfterLoad(TriggerConfig triggerConfig, TriggerCallback delegateMethod)
    {
        var children = (triggerConfig as TriggerOnNestedTriggersConfig)?.TriggerConfigs ?? [];
        // Saved children and settings are paired by place, so a different number is refused.
        if (children.Length != TriggersStatus.Count)
        {
            throw new FormatException($"There are {TriggersStatus.Count} triggers where the file has {children.Length}.");
        }

        for (var i = 0; i < children.Length; i++)
        {
            // A for variable is shared by all lambdas made in the loop. Without this copy, each
            // callback would pass the final value of i, which is past the end of the list.
            var index = i;
            (TriggersStatus[i].Trigger ?? throw new FormatException("A trigger is missing.")).SetConfigAfterLoad(children[i], () => ActivatedTrigger(index));
        }

        base.SetConfigAfterLoad(triggerConfig, delegateMethod);
    }

    public override void NameFields(RecordFields fields)
    {
        base.NameFields(fields);
        fields.List("triggersStatus", TriggersStatus);
    }

    /// <summary>Lets those listen that it waits for now.</summary>
    protected abstract void UpdateChildren();

    protected abstract bool IsComplete();

    /// <summary>One of them has been activated, and that isn't enough.</summary>
    protected virtual void WaitForNext(int activatedIndex)
    {
    }

    protected sealed override void UpdateState()
    {
        if (Enabled)
        {
            UpdateChildren();
        }
        else
        {
            TriggersStatus.ForEach(child => child.Trigger!.DisableTrigger());
        }

        base.UpdateState();
    }

    protected void Arm(TriggerActivation child)
    {
        // Enabled first, because a disabled trigger ignores the time it is given.
        child.Trigger!.EnableTrigger();
        child.Trigger.SetCurrentTimestamp(currentTimestamp);
    }

    protected override void Activate(long timestamp)
    {
        base.Activate(timestamp);
        // All start afresh, also those that hadn't activated, and UpdateState then arms them for
        // the next round.
        foreach (var child in TriggersStatus)
        {
            child.Trigger!.SoftResetTrigger();
            child.Activated = false;
        }

        UpdateState();
    }

    private void ActivatedTrigger(int triggerIndex)
    {
        if (!Enabled || ReachedMaxActivations())
        {
            return;
        }

        var child = TriggersStatus[triggerIndex];
        child.Activated = true;
        // The time steps back to when the child was due, so what follows counts from there. A
        // negative answer keeps the present time.
        currentTimestamp = child.Trigger!.GetLastActivationTimestamp(currentTimestamp) is >= 0 and var due ? due : currentTimestamp;
        // Off at once, so that it can't activate again while the others are awaited.
        child.Trigger.DisableTrigger();
        if (IsComplete())
        {
            Activate(currentTimestamp);
        }
        else
        {
            WaitForNext(triggerIndex);
        }
    }

    private void Rearm(Action<Trigger> reset)
    {
        foreach (var child in TriggersStatus)
        {
            reset(child.Trigger!);
            child.Activated = false;
        }

        // A disabled trigger clears its children but doesn't arm them.
        if (Enabled)
        {
            UpdateState();
        }
    }
}

public sealed class TriggerActivation : IRecord
{
    public bool Activated { get; set; }

    /// <summary>
    /// A loaded record may lack it. SetConfigAfterLoad then throws, and the other methods rely on
    /// its being there.
    /// </summary>
    public Trigger? Trigger { get; set; }

    public void NameFields(RecordFields fields)
    {
        Activated = fields.Value("Activated", Activated);
        Trigger = fields.Optional("Trigger", Trigger);
    }
}
