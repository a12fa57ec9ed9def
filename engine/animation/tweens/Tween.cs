namespace Runa;

/// <summary>
/// A change that takes its time: of one value, or a <see cref="Sequence"/> of other tweens. It starts by itself, moves
/// once a frame from the next frame on, and ends at its end or with the object it belongs to. A tween that has ended can
/// be restarted; a killed one never runs again.
/// </summary>
public abstract partial class Tween : IWaitInstruction
{
    /// <summary>Rounds without end.</summary>
    public const int Endless = 0;

    private State state = State.Playing;
    private long playedInFrame = Application.Time.FrameCount;
    private TaskCompletionSource? ending;

    private enum State
    {
        Playing,
        Paused,
        Ended,
        Killed,

        /// <summary>A sequence moves it.</summary>
        Owned,
    }

    /// <summary>The seconds of one round, without the delay.</summary>
    public abstract float Duration { get; }

    /// <summary>How much of the present round has passed, from 0 to 1.</summary>
    public float Elapsed => isComplete ? 1 : Duration > 0 ? (float)(Within / Duration) : 0;

    /// <summary>Neither ended nor killed; it may be paused or wait for its delay. Of those in a sequence, only the sequence is.</summary>
    public bool IsActive => IsPlaying || state == State.Paused;

    public bool IsPlaying => state == State.Playing;

    /// <summary>A routine that waits for a tween goes on when it has ended or was killed.</summary>
    public bool keepWaiting => IsActive;

    public void Pause()
    {
        if (IsPlaying)
        {
            state = State.Paused;
        }
    }

    /// <summary>Goes on.</summary>
    public void Play()
    {
        if (!isComplete && state is State.Paused or State.Ended)
        {
            state = State.Playing;
            playedInFrame = Application.Time.FrameCount;
            Application.Tweens.AddAgain(this);
        }
    }

    /// <summary>Plays from the beginning, the delay included.</summary>
    public void Restart()
    {
        Rewind();
        Play();
    }

    /// <summary>Plays from the beginning after this delay.</summary>
    public void Restart(float delay)
    {
        Delay = delay;
        Restart();
    }

    /// <summary>Puts everything back to where it began, and waits there.</summary>
    public void Rewind()
    {
        Reset();
        Pause();
    }

    /// <summary>Jumps to the end. All callbacks have run when this returns. One without an end goes on.</summary>
    public void Complete()
    {
        if (IsActive && Rounds != Endless)
        {
            MoveTo(TotalTime);
        }
    }

    /// <summary>Ends it for good, where it is; or completes it first.</summary>
    public void Kill(bool complete = false)
    {
        if (complete)
        {
            Complete();
        }

        walks++;
        End(State.Killed);
    }

    /// <summary>Done when the tween has ended or was killed.</summary>
    public Task AsTask()
    {
        if (!IsActive)
        {
            return Task.CompletedTask;
        }

        ending ??= new(TaskCreationOptions.RunContinuationsAsynchronously);
        return ending.Task;
    }

    public override string ToString() => $"tween of {(Target as Transform)?.Node.Path ?? Target ?? Id ?? "a value"}";

    /// <summary>Moves on by a frame, unless it was set going in this very one.</summary>
    internal void Advance(double seconds)
    {
        if (HasOutlivedItsObject)
        {
            Kill();
        }

        if (IsPlaying && playedInFrame != Application.Time.FrameCount)
        {
            MoveTo(time + seconds);
        }
    }

    /// <summary>From now on a sequence moves it.</summary>
    internal void GiveToSequence()
    {
        if (!IsActive || hasStarted)
        {
            throw new InvalidOperationException($"The {this} has run already: it can't become part of a sequence.");
        }

        if (Rounds == Endless)
        {
            throw new InvalidOperationException($"The {this} has no end: what follows it in a sequence would never come.");
        }

        state = State.Owned;
    }

    private void End(State how)
    {
        if (state is State.Playing or State.Paused || how == State.Killed)
        {
            state = how;
            ending?.TrySetResult();
            ending = null;
        }
    }
}
