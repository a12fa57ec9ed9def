namespace Runa;

/// <summary>
/// The one place where work on other threads starts. Without a window the jobs run one after another and a frame waits
/// for them, so that every run gives the same frames.
/// </summary>
public sealed class Workers
{
    private readonly MainThread mainThread;
    private readonly JobScheduler scheduler;
    private readonly SemaphoreSlim changed = new(0);
    private int pending;

    internal Workers(MainThread mainThread, bool oneByOne)
    {
        this.mainThread = mainThread;
        scheduler = new(this, oneByOne);
        scheduler.Hold();
        mainThread.Queued += Signal;
    }

    public Task Run(Action job) => Start(() =>
    {
        job();
        return true;
    });

    public Task<T> Run<T>(Func<T> job) => Start(job);

    public Task Run(Func<Task> job) => Start(job).Unwrap();

    public Task<T> Run<T>(Func<Task<T>> job) => Start(job).Unwrap();

    /// <summary>Counts something that the system does for us, a network request say, as work that a frame waits for.</summary>
    public Task<T> Await<T>(Task<T> outside)
    {
        Interlocked.Increment(ref pending);
        var told = new TaskCompletionSource<T>();
        outside.ContinueWith(
            done =>
            {
                // First whoever waits for it goes on or is queued for the main thread, then the frame may end.
                told.SetFromTask(done);
                Finish();
            },
            CancellationToken.None,
            TaskContinuationOptions.ExecuteSynchronously,
            TaskScheduler.Default);
        return told.Task;
    }

    /// <summary>
    /// Lets jobs run that wait for the frame's end. Code that is about to block the main thread on one calls this first.
    /// </summary>
    public void Release() => scheduler.Release();

    /// <summary>Returns when no job runs any more. What a job asks of the main thread is done meanwhile.</summary>
    internal void WaitUntilIdle()
    {
        scheduler.Release();
        while (Volatile.Read(ref pending) is > 0 and var count)
        {
            if (mainThread.Waiters >= count)
            {
                mainThread.Admit();
                mainThread.RunQueued();
            }
            else
            {
                changed.Wait();
            }
        }

        scheduler.Hold();
        mainThread.Admit();
    }

    private Task<T> Start<T>(Func<T> job) =>
        Task.Factory.StartNew(job, CancellationToken.None, TaskCreationOptions.DenyChildAttach | TaskCreationOptions.HideScheduler, scheduler);

    private void Finish()
    {
        Interlocked.Decrement(ref pending);
        Signal();
    }

    private void Signal() => changed.Release();

    /// <summary>
    /// Runs tasks on the thread pool in the order in which they came. One by one, it holds them until the frame waits for
    /// them: else an await would go on sooner or later as the machine pleases.
    /// </summary>
    private sealed class JobScheduler(Workers workers, bool oneByOne) : TaskScheduler
    {
        private readonly Queue<Task> queue = new();
        private bool isHeld;
        private int running;

        public override int MaximumConcurrencyLevel => oneByOne ? 1 : Environment.ProcessorCount;

        public void Hold()
        {
            lock (queue)
            {
                isHeld = oneByOne;
            }
        }

        public void Release()
        {
            lock (queue)
            {
                isHeld = false;
                StartRunner();
            }
        }

        protected override void QueueTask(Task task)
        {
            Interlocked.Increment(ref workers.pending);
            lock (queue)
            {
                queue.Enqueue(task);
                StartRunner();
            }
        }

        /// <summary>A thread that blocks on a job that has not begun runs it itself.</summary>
        protected override bool TryExecuteTaskInline(Task task, bool taskWasPreviouslyQueued) =>
            taskWasPreviouslyQueued && TryExecuteTask(task);

        protected override IEnumerable<Task> GetScheduledTasks()
        {
            lock (queue)
            {
                return queue.ToArray();
            }
        }

        private void StartRunner()
        {
            if (!isHeld && running < MaximumConcurrencyLevel && queue.Count > 0)
            {
                running++;
                ThreadPool.UnsafeQueueUserWorkItem(static scheduler => scheduler.RunQueue(), this, preferLocal: false);
            }
        }

        private void RunQueue()
        {
            while (true)
            {
                Task? task;
                lock (queue)
                {
                    if (!queue.TryDequeue(out task))
                    {
                        running--;
                        return;
                    }
                }

                TryExecuteTask(task);
                workers.Finish();
            }
        }
    }
}
