using System.Collections;

namespace Runa;

/// <summary>
/// States of which one is current. An animator's later layers lie over the earlier ones, as heavily as they weigh; one
/// without weight shows nothing and raises no events.
/// </summary>
public sealed class AnimationLayer(string name, float weight = 1) : IEnumerable
{
    private readonly List<AnimationState> states = [];
    private readonly List<Transition> transitions = [];
    private long enteredInFrame = -1;

    public string Name { get; } = name;

    public float Weight { get; internal set; } = weight;

    /// <summary>The first one is where the layer begins.</summary>
    public IReadOnlyList<AnimationState> States => states;

    public AnimationState? Current { get; private set; }

    /// <summary>The current state's clip.</summary>
    internal ClipRun? Run { get; private set; }

    public void Add(AnimationState state) => states.Add(state);

    public void Add(string stateName, AnimationClip clip) => states.Add(new(stateName, clip));

    public void Add(Transition transition) => transitions.Add(transition);

    IEnumerator IEnumerable.GetEnumerator() => states.GetEnumerator();

    internal AnimationState? Find(string stateName) => states.Find(state => state.Name == stateName);

    internal bool Uses(string trigger) => transitions.Exists(transition => transition.When == trigger);

    /// <summary>Goes to a state from outside: its first pose shows in this very frame.</summary>
    internal void Play(Animator animator, AnimationState state)
    {
        Enter(animator, state, blend: 0);
        enteredInFrame = Application.Time.FrameCount;
    }

    internal void Leave(Animator animator)
    {
        var left = Current;
        Current = null;
        Run = null;
        foreach (var behaviour in left?.Behaviours ?? [])
        {
            Guard.Run(behaviour, b => b.OnExit(animator));
        }
    }

    /// <summary>
    /// Goes through events, ends and transitions one by one, each at its own time. Any of them may change the speed, the
    /// state, or end it all; the rest of the time is then spent on what is there now.
    /// </summary>
    internal void Advance(Animator animator, double seconds)
    {
        var left = enteredInFrame == Application.Time.FrameCount ? 0 : seconds;
        Follow(animator, hasExitTime: false);
        while (animator.IsRunning && Run is { } run)
        {
            if (run.TakeDueEvent() is { } due)
            {
                if (Weight > 0)
                {
                    animator.Raise(due);
                }
            }
            else if (!Follow(animator, hasExitTime: true))
            {
                if (left <= 0 || animator.Speed <= 0 || run.HasEnded)
                {
                    return;
                }

                left = run.Advance(left, animator.Speed, NextExit(run));
                animator.MarkMoved();
            }
        }
    }

    private void Enter(Animator animator, AnimationState state, float blend)
    {
        Leave(animator);
        Current = state;
        Run = new(state.Clip);
        animator.FadeOver(blend);
        foreach (var behaviour in state.Behaviours)
        {
            Guard.Run(behaviour, b => b.OnEnter(animator));
        }
    }

    /// <summary>Takes the first transition whose time has come and whose conditions hold.</summary>
    private bool Follow(Animator animator, bool hasExitTime)
    {
        foreach (var transition in transitions)
        {
            if (Run is { } run
                && LeadsFrom(transition, Current!)
                && transition.ExitMoment(run.Clip) is var moment
                && moment.HasValue == hasExitTime
                && (moment is null || run.Time >= moment)
                && animator.Allows(transition, isRepeat: transition.From == Transition.AnyState && transition.To == Current!.Name))
            {
                var next = Find(transition.To) ?? throw new InvalidOperationException($"{animator} has no state named {transition.To}.");
                Enter(animator, next, transition.Blend);
                return true;
            }
        }

        return false;
    }

    private double NextExit(ClipRun run)
    {
        var next = double.PositiveInfinity;
        foreach (var transition in transitions)
        {
            if (LeadsFrom(transition, Current!) && transition.ExitMoment(run.Clip) is { } moment && moment > run.Time)
            {
                next = Math.Min(next, moment);
            }
        }

        return next;
    }

    private static bool LeadsFrom(Transition transition, AnimationState state) => transition.From == state.Name || transition.From == Transition.AnyState;
}
