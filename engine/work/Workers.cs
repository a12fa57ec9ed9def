namespace Runa;

/// <summary>
/// The one place where work on other threads starts. Without a window the jobs run one after another and a frame waits
/// for them, so that every run gives the same frames. A job may await a delay of the game's clock, another job or the main
/// thread: that wait is no work, and the job goes on in the frame in which it ends. "ConfigureAwait(false)" would take it out
/// of the frames.
/// </summary>
public sealed class Workers
{
    // Not a Lock: threads wait for its pulse.
    private readonly object gate = new();
    private readonly MainThread mainThread;
    private readonly JobScheduler scheduler;
    private readonly bool oneByOne;
    private int outside;
    private int awaitedByFrames;
    private bool isOutsideSilent;

    internal Workers(MainThread mainThread, bool oneByOne)
    {
        this.mainThread = mainThread;
        this.oneByOne = oneByOne;
        scheduler = new(gate, oneByOne);
        mainThread.Queued += Signal;
    }

    /// <summary>For so long a frame waits for an outside from which nothing comes.</summary>
    public TimeSpan Patience { get; set; } = TimeSpan.FromSeconds(5);

    private int Expected => isOutsideSilent ? 0 : awaitedByFrames;

    public Task Run(Action job) => Start(() =>
    {
        job();
        return true;
    });

    public Task<T> Run<T>(Func<T> job) => Start(job);

    public Task Run(Func<Task> job) => Start(job).Unwrap();

    public Task<T> Run<T>(Func<Task<T>> job) => Start(job).Unwrap();

    /// <summary>
    /// For what the system does for us, a network request say: no frame would know of it otherwise. The game's end waits for
    /// it in any case.
    /// </summary>
    /// <param name="outside">It must end some time.</param>
    /// <param name="framesWait">Frames without a window wait too, unless nothing comes for seconds.</param>
    public Task<T> Await<T>(Task<T> outside, bool framesWait = true)
    {
        if (outside.IsCompleted)
        {
            return outside;
        }

        Count(1);
        var told = new TaskCompletionSource<T>();
        _ = outside.ContinueWith(
            done =>
            {
                // First whoever waits for it is queued to go on, then the frame may end.
                told.SetFromTask(done);
                Count(-1);
            },
            CancellationToken.None,
            TaskContinuationOptions.ExecuteSynchronously,
            TaskScheduler.Default);
        return told.Task;

        void Count(int change)
        {
            lock (gate)
            {
                this.outside += change;
                awaitedByFrames += framesWait && oneByOne ? change : 0;
                isOutsideSilent &= !outside.IsCompletedSuccessfully;
                Monitor.PulseAll(gate);
            }
        }
    }

    /// <summary>
    /// A thread calls this before it blocks on jobs, and <see cref="EndBlocking"/> after it: without a window they would wait
    /// for it in turn.
    /// </summary>
    public void BeginBlocking()
    {
        if (mainThread.IsCurrent)
        {
            scheduler.Release();
        }
        else if (TaskScheduler.Current == scheduler)
        {
            scheduler.LendTurn();
        }
    }

    public void EndBlocking()
    {
        if (mainThread.IsCurrent)
        {
            if (oneByOne)
            {
                // Else it would be chance which of the other jobs have ended too.
                Settle();
            }

            scheduler.Hold();
        }
        else if (TaskScheduler.Current == scheduler)
        {
            scheduler.TakeTurnBack();
        }
    }

    /// <summary>Returns when no job runs any more. What a job asks of the main thread is done meanwhile.</summary>
    internal void WaitUntilIdle()
    {
        scheduler.Release();
        while (Settle())
        {
            mainThread.Admit();
            mainThread.RunQueued();
        }

        scheduler.Hold();
        mainThread.Admit();
    }

    /// <summary>Returns when there is something to do again; false when nothing more can come.</summary>
    internal bool WaitForOutside()
    {
        lock (gate)
        {
            while (outside > 0 && scheduler.Unfinished == 0 && mainThread.IsEmpty)
            {
                Monitor.Wait(gate);
            }

            return outside > 0 || scheduler.Unfinished > 0 || !mainThread.IsEmpty;
        }
    }

    private Task<T> Start<T>(Func<T> job) => Task.Factory.StartNew(job, CancellationToken.None, TaskCreationOptions.DenyChildAttach, scheduler);

    /// <summary>Waits until nothing can go on without the main thread. False when nothing wants to.</summary>
    private bool Settle()
    {
        lock (gate)
        {
            while (scheduler.Unfinished > 0 || Expected > 0)
            {
                var waiters = mainThread.Waiters;
                if (waiters > 0 && waiters >= scheduler.Running + Expected)
                {
                    return true;
                }

                if (!Monitor.Wait(gate, Patience) && scheduler.Running <= mainThread.Waiters)
                {
                    isOutsideSilent = true;
                }
            }

            return false;
        }
    }

    private void Signal()
    {
        lock (gate)
        {
            Monitor.PulseAll(gate);
        }
    }
}
