/*
 * Checks how the star bar follows the score: its width, the highest star reached, the sounds and
 * the isAnimating flag. The tests write to the score variable that the bar was created with, then
 * either wait for isAnimating to fall or look at once where no animation is allowed.
 */
using Korvelin.Core;
using Korvelin.Rackmoor.Audio.Events;
using Rackmoor;

namespace Tests.Game.Controls;

public sealed class StarMeterTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly IntVariable score = new();
    private readonly BoolVariable isAnimating = new();
    private readonly StarMeter meter;

    public StarMeterTests()
    {
        game.OpenWhole();
        var level = new LevelSettingsVariable { Value = new() { ScoreProgression = [1000, 4500, 10000] } };
        meter = StarBar.Create(Place.Centre(300, 0), score, level, isAnimating).Enter().GetComponent<StarMeter>()!;
        game.Step();
    }

    /// <summary>
    /// The bar is created 300 wide and is full at 293, so a fill 146.5 wide reads as 0.5.
    /// </summary>
    private float Filled => meter.fillBar.Rect.Width / (300 - 7);

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The stars stand at 0.33, 0.66 and 1, with even filling between them: 7250 is half-way from
    /// 4500 to 10000, which gives 0.66 + 0.34 / 2 = 0.83. Stars count from 0, and -1 means none.
    /// </summary>
    [Theory]
    [InlineData(-50, 0, -1)]
    [InlineData(500, 0.165, -1)]
    [InlineData(1000, 0.33, 0)]
    [InlineData(7250, 0.83, 1)]
    [InlineData(10000, 1, 2)]
    [InlineData(99999, 1, 2)]
    public void TheBarFillsFromStarToStar(int points, double filled, int star)
    {
        score.Value = points;
        game.StepUntil(() => !isAnimating.Value);
        Assert.Equal(filled, Filled, 0.002);
        Assert.Equal(star, meter.currentUnlockedStars.Value);
    }

    [Fact]
    public void EachStarIsHeard()
    {
        score.Value = 10000;
        game.StepUntil(AudioEvents.StarMeterUnlock1.IsPlaying);
        // The first sound must come as the bar passes its star, not when the filling ends.
        Assert.True(Filled < 0.6);
        game.StepUntil(AudioEvents.StarMeterUnlock2.IsPlaying);
        game.StepUntil(AudioEvents.StarMeterUnlock3.IsPlaying);
    }

    [Fact]
    public void TheMatchNeverWaitsForEver()
    {
        // A curve that stops half-way.
        meter.barSpeedCurve = AnimationCurve.Linear(0, 0, 1, 0.5f);
        score.Value = 10000;
        game.Pass(meter.fillDuration + 0.1);
        Assert.False(isAnimating.Value);
        Assert.Equal(1, Filled);

        score.Value = 20000;
        meter.Node.IsActive = false;
        // Switching the node off in mid-animation must drop the flag, or whoever waits for it
        // would hang.
        Assert.False(isAnimating.Value);
    }

    [Fact]
    public void AShotTakenBackOrSkippedShowsAtOnce()
    {
        score.Value = 4500;
        game.Pass(0.8);
        score.Value = 100;
        // No time passes after the score falls, so the bar may not animate backwards.
        Assert.False(isAnimating.Value);
        Assert.Equal(-1, meter.currentUnlockedStars.Value);

        meter.StopUpdatingWithScore();
        score.Value = 4500;
        game.Pass(0.5);
        Assert.Equal(-1, meter.currentUnlockedStars.Value);
        meter.SkipAnimation();
        // Skipping also catches up with the score that was ignored since StopUpdatingWithScore.
        Assert.Equal(1, meter.currentUnlockedStars.Value);
        Assert.Equal(0.66, Filled, 0.002);
    }
}
