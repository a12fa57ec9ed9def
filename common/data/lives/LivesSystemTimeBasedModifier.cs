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
    private TimeSpan? clockAtStart;

    public virtual ModifierType Modifier => ModifierType.DontSubtractLives;

    public virtual CombineOperation Operation => CombineOperation.Add;

    /// <summary>Seconds.</summary>
    public float Duration { get; private set; }

    public DateTime StartTime { get; private set; }

    /// <summary>Below zero once it is over.</summary>
    public TimeSpan RemainingDuration => StartTime + TimeSpan.FromSeconds(Duration) - TimeService.Instance.GetCurrentTime().UtcNow;

    public bool IsActive => RemainingDuration > TimeSpan.Zero;

    /// <summary>Changes only when somebody, or a server, sets the clock.</summary>
    private static TimeSpan ClockError => TimeService.Instance.GetCurrentTime().UtcNow - Application.Clock.SteadyNow.UtcDateTime;

    /// <summary>The start moves along when the clock was put right since: nobody loses or wins time by that.</summary>
    /// <returns>False when there was nothing to move, or when it began before the game was last started.</returns>
    public bool FollowClock()
    {
        if (clockAtStart is not { } before || ClockError - before is var set && set.Duration() < TimeSpan.FromMinutes(1))
        {
            return false;
        }

        StartTime += set;
        clockAtStart = ClockError;
        return true;
    }

    public virtual void NameFields(RecordFields fields)
    {
        Duration = fields.Value("duration", Duration);
        StartTime = fields.Value("startTime", StartTime);
    }

    public void AddDuration(float seconds) => Duration += seconds;

    public void OverrideDuration(float seconds) => Duration = seconds;

    public void OverrideStartTime(DateTime dateTime) => StartTime = dateTime;

    /// <summary>From now on <see cref="FollowClock"/> knows how far the clock is set.</summary>
    public void Begin() => clockAtStart = ClockError;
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
