using Rackmoor;

namespace Tests.Game.Rewards;

/// <summary>What the player reads of the ladder of videos.</summary>
public sealed class LadderTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public LadderTests()
    {
        game.OpenWhole();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(-1, "00s")]
    [InlineData(7, "07s")]
    [InlineData(59, "59s")]
    [InlineData(61, "00h 01m")]
    [InlineData(76_440, "21h 14m")]
    public void TheTimeToTheNextOneIsWrittenInTheUnitsThatMatter(int seconds, string text) =>
        Assert.Equal(text, ProgressionResetCountdownGUI.Write(TimeSpan.FromSeconds(seconds)));

    [Theory]
    [InlineData(0, false, "   ")]
    [InlineData(2, false, "xx ")]
    [InlineData(2, true, "xxx")]
    [InlineData(5, true, "xxx")]
    [InlineData(-1, false, "   ")]
    public void ClimbedStairsAreTicked(int step, bool hasFinished, string ticks)
    {
        var steps = new ProgressionStepsGUI { stepToggles = [new(), new(), new()] };
        steps.SetCurrentProgression(step, hasFinished);
        Assert.Equal(ticks, string.Concat(steps.stepToggles.Select(toggle => toggle.IsOn ? 'x' : ' ')));
    }
}
