namespace Tests.Engine;

public sealed class WorkTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void WorkAlwaysComesBackInTheNextFrameAndGoesOnThere()
    {
        game.Open();
        var log = new List<string>();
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
        Assert.Equal("not now", Assert.IsType<InvalidOperationException>(job.Exception?.InnerException).Message);
    }

    [Fact]
    public void DelaysRunOnTheGamesClock()
    {
        game.Open();
        var start = Application.Clock.GetUtcNow();
        var delay = Task.Delay(TimeSpan.FromHours(1), Application.Clock);
        game.Pass(1);
        Assert.False(delay.IsCompleted);

        game.Jump(TimeSpan.FromHours(1));

        Assert.True(delay.IsCompleted);
        Assert.True(Application.Clock.GetUtcNow() - start >= TimeSpan.FromHours(1));
    }
}
