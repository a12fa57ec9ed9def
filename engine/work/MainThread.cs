namespace Runa;

/// <summary>
/// The thread that steps the game, and the queue through which others reach it. Awaits that started on the main thread
/// go on here too.
/// </summary>
public sealed class MainThread : SynchronizationContext
{
    private readonly Lock queueLock = new();
    private readonly Queue<Action> actions = new();
    private readonly Queue<Action> arrivals = new();
    private readonly int threadId = Environment.CurrentManagedThreadId;
    private readonly bool holdsArrivals;
    private int waiters;

    /// <param name="holdsArrivals">
    /// What other threads post waits until it is admitted: whether a job ends a moment earlier or later then changes nothing.
    /// </param>
    internal MainThread(bool holdsArrivals) => this.holdsArrivals = holdsArrivals;

    public bool IsCurrent => Environment.CurrentManagedThreadId == threadId;

    /// <summary>Threads that stand still until the main thread has run something for them.</summary>
    internal int Waiters => Volatile.Read(ref waiters);

    internal bool IsEmpty
    {
        get
        {
            lock (queueLock)
            {
                return actions.Count + arrivals.Count == 0;
            }
        }
    }

    /// <summary>Raised, on any thread, when something was queued.</summary>
    internal event Action? Queued;

    /// <summary>Runs the action when the queue is next emptied.</summary>
    public void Post(Action action)
    {
        lock (queueLock)
        {
            (holdsArrivals && !IsCurrent ? arrivals : actions).Enqueue(action);
        }

        Queued?.Invoke();
    }

    /// <summary>Runs the action on the main thread and returns when it is done; what it throws reaches the caller.</summary>
    public void InvokeAndWait(Action action)
    {
        if (IsCurrent)
        {
            action();
            return;
        }

        var done = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        Interlocked.Increment(ref waiters);
        Post(() =>
        {
            Exception? failure = null;
            try
            {
                action();
            }
            catch (Exception e)
            {
                failure = e;
            }

            // Before the other thread goes on: what it posts next must not count as awaited.
            Interlocked.Decrement(ref waiters);
            if (failure is null)
            {
                done.SetResult();
            }
            else
            {
                done.SetException(failure);
            }
        });
        done.Task.GetAwaiter().GetResult();
    }

    public override void Post(SendOrPostCallback d, object? state) => Post(() => d(state));

    public override void Send(SendOrPostCallback d, object? state) => InvokeAndWait(() => d(state));

    public override SynchronizationContext CreateCopy() => this;

    internal void Admit()
    {
        lock (queueLock)
        {
            while (arrivals.TryDequeue(out var action))
            {
                actions.Enqueue(action);
            }
        }
    }

    /// <summary>
    /// Runs all that is queued, also what is queued meanwhile. An action that throws is reported and ends the run: the
    /// rest waits for the next one. False when there was nothing to do.
    /// </summary>
    internal bool RunQueued()
    {
        var hasRun = false;
        while (true)
        {
            Action? action;
            lock (queueLock)
            {
                if (!actions.TryDequeue(out action))
                {
                    return hasRun;
                }
            }

            hasRun = true;
            try
            {
                action();
            }
            catch (Exception e)
            {
                Application.Log.Exception(e, "main-thread queue");
                return true;
            }
        }
    }
}
