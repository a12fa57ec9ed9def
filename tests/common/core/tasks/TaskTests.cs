/*
 * Checks how tasks and the game's frames work together: timeouts, routines that wait for a task,
 * and blocking inside NoSynchronizationContextScope. The constructor opens the game for each test,
 * and the tests then move it on with Step and Pass, because neither the timeouts nor the queued
 * work advance without frames.
 */
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class TaskTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public TaskTests() => game.Open();

    public void Dispose() => game.Dispose();

    [Fact]
    public void ATimeOutRunsOnTheGamesClockAndATaskInTimeKeepsItsOutcome()
    {
        var slow = new TaskCompletionSource<int>();
        var quick = new TaskCompletionSource<int>();
        var failing = new TaskCompletionSource<int>();
        var tooLate = slow.Task.TimeoutAfter(TimeSpan.FromSeconds(3), "No answer.");
        var inTime = quick.Task.TimeoutAfter(TimeSpan.FromSeconds(3), "");
        var failed = failing.Task.TimeoutAfter(TimeSpan.FromSeconds(3), "");

        // Two seconds are short of the limit of three. The second Pass makes it four, so only the
        // task that still has no answer runs out.
        game.Pass(2);
        Assert.False(tooLate.IsCompleted);
        quick.SetResult(7);
        failing.SetException(new InvalidOperationException("no line"));
        game.Pass(2);

        Assert.Equal(TaskStatus.RanToCompletion, inTime.Status);
        Assert.Equal("no line", failed.Exception?.InnerException?.Message);
        Assert.Equal("The operation has timed out. No answer.", Assert.IsType<TimeoutException>(tooLate.Exception?.InnerException).Message);
    }

    [Fact]
    public void ARoutineThatWaitsForATaskFailsWithIt()
    {
        var waiting = new TaskCompletionSource();
        var routine = ResumableSurrogate.StartResumable(waiting.Task.AsResumable())!;
        game.Step(3);
        Assert.True(routine.IsRunning);

        waiting.SetException(new InvalidOperationException("task failed"));
        game.Step(2);
        game.ExpectError("task failed");
        Assert.True(routine.IsStopped);
    }

    [Fact]
    public void AnyThreadCanBlockOnATaskInsideTheScope()
    {
        var before = SynchronizationContext.Current;
        // The inner Block gives 42 and Load().Result another 42, together 84. Load().Result also
        // needs the outer scope to be still in force after the inner one has ended, or Load would
        // wait for a frame that this blocked thread can't run.
        Assert.Equal(84, Block(() => Task.FromResult(Block(Load) + Load().Result)));
        Assert.Same(before, SynchronizationContext.Current);

        var jobs = Enumerable.Range(0, 20).Select(_ => Application.Workers.Run(() => Block(Load))).ToArray();
        game.Step();
        // A job that isn't done gives null and fails the type check, where reading its Result
        // would block the test.
        Assert.All(jobs, job => Assert.Equal(42, Assert.IsType<int>(job.IsCompleted ? job.Result : null)));

        static async Task<int> Load()
        {
            var half = await Application.Workers.Run(() => 21);
            return half + await Application.Workers.Run(() => half);
        }
    }

    [Fact]
    public void AfterTheScopeWorkWaitsForTheFrameAgain()
    {
        using (NoSynchronizationContextScope.Enter())
        {
        }

        // Without a frame the job stays undone for the whole 50 milliseconds; the Step below lets
        // it finish.
        var job = Application.Workers.Run(() => 1);
        Assert.False(SpinWait.SpinUntil(() => job.IsCompleted, 50));
        game.Step();
        Assert.True(job.IsCompleted);
    }

    private static T Block<T>(Func<Task<T>> load)
    {
        using (NoSynchronizationContextScope.Enter())
        {
            return load().GetAwaiter().GetResult();
        }
    }
}
