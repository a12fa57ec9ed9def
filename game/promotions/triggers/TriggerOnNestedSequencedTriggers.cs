namespace Korvelin.PromoSystem;

/// <summary>Waits for its triggers one after the other. Only one listens at a time.</summary>
public sealed class TriggerOnNestedSequencedTriggers : TriggerOnNestedTriggersBase
{
    public TriggerOnNestedSequencedTriggers(TriggerOnNestedSequencedTriggersConfig config, TriggerCallback callback) : base(config, callback)
    {
    }

    private TriggerOnNestedSequencedTriggers()
    {
    }

    public override long TimeOfNextActivation => TriggersStatus.Count > 0 && (TriggersStatus.Count == 1 || TriggersStatus[^2].Activated) ? TriggersStatus[^1].Trigger!.TimeOfNextActivation : -1;

    protected override bool Fits(TriggerConfig triggerConfig) => triggerConfig is TriggerOnNestedSequencedTriggersConfig;

    protected override bool IsComplete() => TriggersStatus.TrueForAll(child => child.Activated);

    protected override void UpdateChildren()
    {
        var next = TriggersStatus.Find(child => !child.Activated);
        foreach (var child in TriggersStatus.Where(child => child != next))
        {
            child.Trigger!.DisableTrigger();
        }

        if (next is not null)
        {
            Arm(next);
        }
    }

    /// <summary>The next one begins when this one was due, not when that was noticed.</summary>
    protected override void WaitForNext(int activatedIndex) => Arm(TriggersStatus[activatedIndex + 1]);
}
