/*
 * Steps a paused game and checks that updates and sound stop while the game's clock still carries
 * a pending save to its end.
 */
namespace Tests.Engine.Host;

public sealed class PausedTests
{
    [Fact]
    public void AMinimisedGameStandsStillAndIsSilentButFinishesWhatItSaves()
    {
        using var game = new HeadlessGame();
        var counter = new Counter();
        var source = new AudioSource { Clip = new(100, 1, new short[1000]) };
        game.Show(new("Game") { counter, source });
        source.Play();
        game.Pass(1);
        game.SetPaused(true);
        var frames = counter.Frames;
        var saving = SaveLater();
        // The two steps give 10 seconds to a delay of 3.
        Application.Current.StepPaused(5);
        Application.Current.StepPaused(5);
        Assert.True(saving.IsCompletedSuccessfully);
        Assert.Equal(frames, counter.Frames);

        game.SetPaused(false);
        game.Pass(1);
        // One second before the pause and one after it. The 10 paused seconds must not count.
        Assert.Equal(2, source.Position, 0.05);
        Assert.True(source.IsPlaying);

        static async Task SaveLater() => await Task.Delay(TimeSpan.FromSeconds(3), Application.Clock);
    }

    private sealed class Counter : SceneComponent
    {
        public int Frames { get; private set; }

        protected override void OnUpdate() => Frames++;
    }
}
