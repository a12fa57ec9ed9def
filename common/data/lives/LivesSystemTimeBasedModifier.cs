using System.Runtime.Serialization;
using Korvelin.Rackmoor.TimeManagement;

namespace Korvelin.Economy.Lives;

public enum ModifierType
{
    DontSubtractLives = 0,
}

/// <summary>What becomes of a modifier when another one of its kind runs already.</summary>
public enum CombineOperation
{
    Add = 0,
    Replace = 1,
    Ignore = 2,
}

/// <summary>A rule for lives that holds for a while.</summary>
[KnownType(typeof(InfiniteLivesModifier))]
public class LivesSystemTimeBasedModifier : IRecord
{
    public virtual ModifierType Modifier => ModifierType.DontSubtractLives;

    public virtual CombineOperation Operation => CombineOperation.Add;

    /// <summary>Seconds.</summary>
    public float Duration { get; private set; }

    public DateTime StartTime { get; private set; }

    /// <summary>Below zero once it is over.</summary>
    public TimeSpan RemainingDuration => StartTime + TimeSpan.FromSeconds(Duration) - TimeService.Instance.GetCurrentTime().UtcNow;

    public bool IsActive => RemainingDuration > TimeSpan.Zero;

    public virtual void NameFields(RecordFields fields)
    {
        Duration = fields.Value("duration", Duration);
        StartTime = fields.Value("startTime", StartTime);
    }

    public void AddDuration(float seconds) => Duration += seconds;

    public void OverrideDuration(float seconds) => Duration = seconds;

    public void OverrideStartTime(DateTime dateTime) => StartTime = dateTime;
}

/// <summary>While it runs, lost matches cost no life.</summary>
public sealed class InfiniteLivesModifier : LivesSystemTimeBasedModifier
{
    private CombineOperation combineOperation;

    public InfiniteLivesModifier(float seconds, DateTime activationTime, CombineOperation operation)
    {
        OverrideDuration(seconds);
        OverrideStartTime(activationTime);
        combineOperation = operation;
    }

    private InfiniteLivesModifier()
    {
    }

    public override CombineOperation Operation => combineOperation;

    public override void NameFields(RecordFields fields)
    {
        base.NameFields(fields);
        combineOperation = fields.Value("combineOperation", combineOperation);
    }
}
