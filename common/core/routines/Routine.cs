using System.Collections;

namespace Korvelin.Core;

/// <summary>A routine that <see cref="ResumableSurrogate"/> runs. Another routine can yield it to wait for its end.</summary>
public sealed class Routine(IEnumerator enumerator, SceneComponent owner, bool usingSceneNodeLifetime) : IWaitInstruction
{
    private readonly Stack<IEnumerator> bodies = new([enumerator]);
    private bool isRunning;
    internal RunningRoutine? driver;

    /// <summary>Raised when the body has ended or its owner is gone, not when the routine was stopped.</summary>
    public event Action? OnRoutineFinishedEvent;

    public IEnumerator Enumerator { get; } = enumerator;

    /// <summary>A body that threw has ended its driver: the routine then counts as stopped, so that nobody waits for ever.</summary>
    public bool IsRunning => isRunning && driver is null or { IsRunning: true };

    public bool IsPaused => false;

    public bool IsStopped => !IsRunning;

    public bool IsCompleted { get; private set; }

    public bool keepWaiting => IsRunning;

    public void Start() => isRunning = true;

    /// <summary>Lets go of all that its body holds, whatever that waits for.</summary>
    public void Stop()
    {
        isRunning = false;
        driver?.Stop();
    }

    public void Finished()
    {
        isRunning = false;
        IsCompleted = true;
        OnRoutineFinishedEvent?.Invoke();
    }

    public bool IsValid() => !usingSceneNodeLifetime || owner.Exists() && owner.Node.Exists();

    internal IEnumerator Drive()
    {
        Start();
        try
        {
            while (isRunning)
            {
                if (!IsValid())
                {
                    EndBodies();
                    Finished();
                }
                else if (!bodies.Peek().MoveNext())
                {
                    bodies.Pop();
                    if (bodies.Count == 0)
                    {
                        Finished();
                    }
                }
                else if (bodies.Peek().Current is IEnumerator inner)
                {
                    // Run here, not by the engine: an inner body must end with the owner too.
                    bodies.Push(inner);
                }
                else
                {
                    yield return bodies.Peek().Current;
                }
            }
        }
        finally
        {
            // With the game they just go: what they would still do needs one that runs.
            if (!ApplicationEvents.IsQuitting)
            {
                EndBodies();
            }
        }
    }

    private void EndBodies() => bodies.EndAll(owner);
}
