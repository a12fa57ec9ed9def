namespace Runa;

/// <summary>
/// Runs jobs, and what follows an "await" in them, on the thread pool in the order in which they came. One by one, it
/// holds them until the main thread waits for them: else they would end sooner or later as the machine pleases.
/// </summary>
/// <param name="gate">Guards all of the state here, and is pulsed when that changes.</param>
/// <param name="oneByOne">Every run gives the same order.</param>
internal sealed class JobScheduler(object gate, bool oneByOne) : TaskScheduler
{
    private readonly Queue<Task> queue = new();
    private int releases;
    private int returning;

    public override int MaximumConcurrencyLevel => oneByOne ? 1 : Environment.ProcessorCount;

    /// <summary>Jobs that have not ended, also those whose turn has not come.</summary>
    public int Unfinished { get; private set; }

    /// <summary>Threads whose turn it is.</summary>
    public int Running { get; private set; }

    private bool IsHeld => oneByOne && releases == 0;

    /// <summary>Lets the jobs run until <see cref="Hold"/> was called as often.</summary>
    public void Release()
    {
        lock (gate)
        {
            releases++;
            StartRunner();
        }
    }

    public void Hold()
    {
        lock (gate)
        {
            releases--;
        }
    }

    /// <summary>The calling job is about to wait for others: they run in its place.</summary>
    public void LendTurn()
    {
        lock (gate)
        {
            Running--;
            StartRunner();
            Monitor.PulseAll(gate);
        }
    }

    public void TakeTurnBack()
    {
        lock (gate)
        {
            returning++;
            while (Running >= MaximumConcurrencyLevel)
            {
                Monitor.Wait(gate);
            }

            returning--;
            Running++;
            StartRunner();
        }
    }

    protected override void QueueTask(Task task)
    {
        lock (gate)
        {
            Unfinished++;
            queue.Enqueue(task);
            StartRunner();
            Monitor.PulseAll(gate);
        }
    }

    /// <summary>A thread that blocks on a job that has not begun runs it itself.</summary>
    protected override bool TryExecuteTaskInline(Task task, bool taskWasPreviouslyQueued) =>
        taskWasPreviouslyQueued && TryExecuteTask(task);

    protected override IEnumerable<Task> GetScheduledTasks()
    {
        lock (gate)
        {
            return queue.ToArray();
        }
    }

    private void StartRunner()
    {
        if (!IsHeld && Running < MaximumConcurrencyLevel && queue.Count > 0)
        {
            Running++;
            ThreadPool.UnsafeQueueUserWorkItem(static scheduler => scheduler.RunQueue(), this, preferLocal: false);
        }
    }

    private void RunQueue()
    {
        while (TakeNext() is { } task)
        {
            TryExecuteTask(task);
            lock (gate)
            {
                Unfinished--;
                Monitor.PulseAll(gate);
            }
        }
    }

    /// <summary>Null when this thread's turn is over.</summary>
    private Task? TakeNext()
    {
        lock (gate)
        {
            // A job that goes on after lending its turn comes before those that have not begun.
            if (returning == 0 && !IsHeld && queue.TryDequeue(out var task))
            {
                return task;
            }

            Running--;
            Monitor.PulseAll(gate);
            return null;
        }
    }
}
