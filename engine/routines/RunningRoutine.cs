using System.Collections;

namespace Runa;

/// <summary>
/// A routine in progress: a body that runs a step, waits, and goes on. It may yield null, any wait of Waits.cs, another
/// routine, a body of its own kind, or a task, whose error it then throws.
/// </summary>
public sealed class RunningRoutine : IWaitInstruction
{
    private readonly Stack<IEnumerator> bodies = new();
    private object? awaited;
    private double wakeTime;
    private long waitsSinceFrame = -1;
    private bool isInBody;

    internal RunningRoutine(IEnumerator body, SceneComponent? owner)
    {
        bodies.Push(body);
        Owner = owner;
    }

    public bool IsRunning { get; private set; } = true;

    public bool keepWaiting => IsRunning;

    internal SceneComponent? Owner { get; }

    internal RoutinePhase Phase => awaited switch
    {
        WaitForFixedStep => RoutinePhase.FixedStep,
        WaitForEndOfFrame => RoutinePhase.EndOfFrame,
        _ => RoutinePhase.Update,
    };

    /// <summary>The body is never advanced again, and what it would do in the end ("finally") happens now.</summary>
    public void Stop()
    {
        IsRunning = false;
        awaited = null;
        // Called by a body of its own, it must first leave that.
        if (!isInBody)
        {
            isInBody = true;
            bodies.EndAll(Context);
            isInBody = false;
        }
    }

    /// <summary>Goes on if what it waits for is over.</summary>
    internal void Resume()
    {
        try
        {
            if (IsRunning && !IsStillWaiting())
            {
                Advance();
            }
        }
        catch (Exception e)
        {
            Stop();
            Application.Log.Exception(e, Context);
        }
    }

    private object Context => Owner is null ? "routine" : Owner;

    /// <summary>It began to wait earlier in this very frame: in an update, say, or at a click.</summary>
    private bool IsSameFrame => Application.Time.FrameCount == waitsSinceFrame;

    private bool IsStillWaiting() => awaited switch
    {
        null => IsSameFrame,
        WaitForSeconds => IsSameFrame || Application.Time.Now < wakeTime,
        WaitForRealSeconds => IsSameFrame || Application.Time.RealNow < wakeTime,
        IWaitInstruction instruction => instruction.keepWaiting,
        Task task => !task.IsCompleted,
        _ => false,
    };

    private void Advance()
    {
        if (awaited is Task { IsCompletedSuccessfully: false } failed)
        {
            awaited = null;
            failed.GetAwaiter().GetResult();
        }

        while (IsRunning)
        {
            var body = bodies.Peek();
            if (!MoveNext(body))
            {
                bodies.Pop();
                IsRunning &= bodies.Count > 0;
            }
            else if (body.Current is IEnumerator inner)
            {
                bodies.Push(inner);
            }
            else if (IsRunning)
            {
                Await(body.Current);
                return;
            }
        }

        // It may have been stopped from inside its own step.
        Stop();
    }

    private bool MoveNext(IEnumerator body)
    {
        isInBody = true;
        try
        {
            return body.MoveNext();
        }
        finally
        {
            isInBody = false;
        }
    }

    private void Await(object? instruction)
    {
        awaited = instruction;
        waitsSinceFrame = Application.Time.FrameCount;
        wakeTime = instruction switch
        {
            null or IWaitInstruction or WaitForFixedStep or WaitForEndOfFrame or Task => 0,
            WaitForSeconds wait => Application.Time.Now + wait.Seconds,
            WaitForRealSeconds wait => Application.Time.RealNow + wait.Seconds,
            _ => throw new InvalidOperationException($"A routine can't wait for {instruction.GetType().Name}."),
        };
    }
}

internal enum RoutinePhase
{
    Update,
    FixedStep,
    EndOfFrame,
}
