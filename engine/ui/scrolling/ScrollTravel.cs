/*
 * Start sets a travel up, Advance adds time and returns the place, and FinishIfDone ends it once
 * that time reaches the duration.
 */
using System.Numerics;

namespace Runa;

/// <summary>A smooth way from one place to another, fast at first.</summary>
internal sealed class ScrollTravel
{
    private Vector2 from;
    private float duration;
    private float passed;
    private Action? done;

    public bool IsRunning { get; private set; }

    public Vector2 Goal { get; private set; }

    public void Start(Vector2 start, Vector2 goal, float seconds, Action? whenDone)
    {
        (from, Goal, duration, done, passed, IsRunning) = (start, goal, seconds, whenDone, 0, true);
    }

    public Vector2 Advance(float seconds)
    {
        passed += seconds;
        // Halfway, 0.5 cubed leaves 0.125 of the way; a duration of 0 lands on the goal at once.
        var left = duration > 0 ? Math.Max(0, 1 - passed / duration) : 0;
        return Vector2.Lerp(Goal, from, left * left * left);
    }

    public void Shift(Vector2 by)
    {
        from += by;
        Goal += by;
    }

    public void FinishIfDone()
    {
        if (IsRunning && passed >= duration)
        {
            Stop();
        }
    }

    public void Stop()
    {
        IsRunning = false;
        var finished = done;
        // Cleared before the call, so that the action runs once and can start another travel with
        // its own.
        done = null;
        finished?.Invoke();
    }
}
