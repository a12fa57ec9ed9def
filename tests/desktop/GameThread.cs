using System.Collections.Concurrent;

// What a fault writes goes to the log of whatever game runs: tests with one and without one take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Tests.Desktop;

/// <summary>
/// The process's one game with a graphics device, on a thread of its own: the device belongs to the thread that made it.
/// </summary>
public sealed class GameThread : IDisposable
{
    private readonly BlockingCollection<Action> work = [];
    private readonly ConcurrentQueue<LogEntry> errors = [];
    private readonly Thread thread;
    private OffscreenGame? game;

    public GameThread()
    {
        thread = new(() =>
        {
            foreach (var job in work.GetConsumingEnumerable())
            {
                job();
            }
        });
        thread.Start();
        Run(_ => { });
    }

    /// <summary>Runs a test on an empty stage. An error that the game reports fails it.</summary>
    public void Run(Action<OffscreenGame> test)
    {
        var done = new TaskCompletionSource();
        work.Add(() =>
        {
            try
            {
                game ??= Open();
                test(game);
                Assert.Empty(errors);
                done.SetResult();
            }
            catch (Exception e)
            {
                done.SetException(e);
            }

            if (game is not null)
            {
                game.Resize(320, 200);
                Application.Scenes.Load("");
                game.Step();
            }

            errors.Clear();
        });
        done.Task.GetAwaiter().GetResult();
    }

    /// <summary>The game must have reported exactly this; it is then forgiven.</summary>
    public void ExpectError(string text)
    {
        Assert.Contains(text, Assert.Single(errors).Text, StringComparison.Ordinal);
        errors.Clear();
    }

    public void Dispose()
    {
        work.Add(() => game?.Dispose());
        work.CompleteAdding();
        thread.Join();
    }

    private OffscreenGame Open()
    {
        var opened = new OffscreenGame(320, 200);
        Application.Log.Written += entry =>
        {
            if (entry.Level == LogLevel.Error)
            {
                errors.Enqueue(entry);
            }
        };
        return opened;
    }
}

/// <summary>All tests that need the game share it.</summary>
[CollectionDefinition(Name)]
public sealed class GameTests : ICollectionFixture<GameThread>
{
    public const string Name = "Game";
}
