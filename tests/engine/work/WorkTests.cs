/*
 * Checks how background jobs, the main thread and the game's clock fit together. Jobs start
 * through Application.Workers, and the test then steps frames by hand and looks at what happened
 * in which one. Results have to arrive in a predictable frame, however fast the worker thread was.
 */
using System.Diagnostics;

namespace Tests.Engine.Work;

public sealed class WorkTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void WorkAlwaysComesBackInTheNextFrameAndGoesOnThere()
    {
        game.Open();
        var log = new List<string>();
        // Posting makes Load start inside the first frame, on the main thread, so that its await
        // has that thread to return to.
        Application.MainThread.Post(() => _ = Load());
        game.Step();
        Assert.Equal(["asked in frame 1"], log);
        game.Step();
        Assert.Equal(["asked in frame 1", "42 in frame 2, on the main thread: True"], log);

        async Task Load()
        {
            log.Add($"asked in frame {Application.Time.FrameCount}");
            var answer = await Application.Workers.Run(() => 42);
            log.Add($"{answer} in frame {Application.Time.FrameCount}, on the main thread: {Application.MainThread.IsCurrent}");
        }
    }

    [Fact]
    public void AJobCanAskTheMainThreadAndHearsOfItsError()
    {
        game.Open();
        var job = Application.Workers.Run(() =>
        {
            Application.MainThread.InvokeAndWait(() => throw new InvalidOperationException("not now"));
        });
        game.Step();
        // The error crosses over twice: from the main thread into the waiting job, and from there
        // into its task, which wraps it in an AggregateException.
        Assert.Equal("not now", Assert.IsType<InvalidOperationException>(job.Exception?.InnerException).Message);
    }

    [Fact]
    public void AJobThatAsksTheMainThreadDoesNotHoldUpTheFrameForTheNextOne()
    {
        game.Open();
        var log = new List<string>();
        Application.Workers.Run(() => Application.MainThread.InvokeAndWait(() => log.Add("asked")));
        Application.Workers.Run(() => log.Add("next"));
        game.Step();
        // One step has to be enough for both: the frame answers the first job's question and still
        // lets the second one run.
        Assert.Equal(["asked", "next"], log);
    }

    [Fact]
    public void AJobGoesOnInTheFrameInWhichItsDelayEnds()
    {
        game.Open();
        var frames = new List<long>();
        var job = Application.Workers.Run(async () =>
        {
            for (var i = 0; i < 20; i++)
            {
                await Task.Delay(TimeSpan.FromSeconds(0.1), Application.Clock);
                frames.Add(Application.Time.FrameCount);
            }
        });
        game.Step(121);

        // A delay of 0.1 seconds is six frames, so the jobs wake in frames 6, 12 and so on up to
        // 120. Each delay starts where the last one ended, so a single late frame would shift all
        // that follow.
        Assert.Equal(Enumerable.Range(1, 20).Select(wait => wait * 6L), frames);
        Assert.True(job.IsCompletedSuccessfully);
    }

    [Fact]
    public void FramesWaitForTheOutsideUnlessItStaysSilent()
    {
        game.Open();
        Application.Workers.Patience = TimeSpan.FromSeconds(0.5);
        // Nothing ever completes the inner task. Only the limit of one second ends it, and that
        // second is measured on the game's clock.
        var silent = Application.Workers.Await(new TaskCompletionSource<int>().Task.WaitAsync(TimeSpan.FromSeconds(1), Application.Clock));
        var watch = Stopwatch.StartNew();
        game.Pass(0.9);
        // The stopwatch measures real time: the frames held still for at least the half second of
        // patience.
        Assert.True(watch.Elapsed >= Application.Workers.Patience);
        Assert.False(silent.IsCompleted);

        // From then on none waits, however long it would.
        Application.Workers.Patience = TimeSpan.FromMinutes(1);
        watch.Restart();
        game.Pass(0.2);
        // 0.9 and 0.2 seconds together pass the limit of one, so the task ends with a timeout.
        Assert.True(silent.IsFaulted);
        Assert.True(watch.Elapsed < Application.Workers.Patience);
    }

    [Fact]
    public void DelaysRunOnTheGamesClock()
    {
        game.Open();
        var start = Application.Clock.GetUtcNow();
        var delay = Task.Delay(TimeSpan.FromHours(1), Application.Clock);
        game.Pass(1);
        Assert.False(delay.IsCompleted);

        // An hour passes for the game alone, and the delay is over as soon as the jump returns.
        game.Jump(TimeSpan.FromHours(1));

        Assert.True(delay.IsCompleted);
        Assert.True(Application.Clock.GetUtcNow() - start >= TimeSpan.FromHours(1));
    }
}
