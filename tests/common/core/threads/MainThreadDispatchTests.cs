/*
 * Checks when actions handed to the main thread's dispatcher run, and what an exception in one
 * does to the others. Each test opens the game, queues actions and steps through frames, while the
 * list done records the order in which they really ran.
 */
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class MainThreadDispatchTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> done = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void OnTheMainThreadAnActionRunsAtOnceOnlyWhenAskedTo()
    {
        game.Open();
        RunaThreadDispatcher.Invoke(() => done.Add("at once"), true);
        // Its inner action is queued while the queue is being worked off, and still runs in the
        // same Step.
        RunaThreadDispatcher.Invoke(
            () =>
            {
                done.Add("queued");
                RunaThreadDispatcher.Invoke(() => done.Add("queued meanwhile"), false);
            },
            false);
        Assert.Equal(["at once"], done);

        game.Step();
        Assert.Equal(["at once", "queued", "queued meanwhile"], done);
    }

    [Fact]
    public void AFailingActionLeavesTheRestToTheNextFrame()
    {
        game.Open();
        RunaThreadDispatcher.Invoke(() => throw new InvalidOperationException("stuck"), false);
        RunaThreadDispatcher.Invoke(() => done.Add("the rest"), false);

        // The exception ends the queue's work for this frame; the second action stays queued and
        // needs another Step.
        game.Step();
        game.ExpectError("stuck");
        Assert.Empty(done);
        game.Step();
        Assert.Equal(["the rest"], done);
    }

    [Fact]
    public void AWorkerHearsOfItsActionsErrorAndTheQueueGoesOn()
    {
        game.Open();
        var asked = Application.Workers.Run(async () =>
        {
            // Here the error goes to the worker that awaits the action, so it doesn't hold up the
            // action queued after it.
            var failing = RunaThreadDispatcherRuntime.Instance!.InvokeAsync(() => throw new InvalidOperationException("refused"));
            RunaThreadDispatcher.Invoke(() => done.Add("the next one"), true);
            var error = await Assert.ThrowsAsync<InvalidOperationException>(() => failing);
            done.Add(error.Message);
        });
        game.Step(2);

        Assert.Equal(["the next one", "refused"], done);
        Assert.True(asked.IsCompletedSuccessfully);
    }
}
