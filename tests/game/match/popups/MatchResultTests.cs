/*
 * Covers the card shown after a win: the counting of the score, the ribbon, the hint at the next
 * star, the landing stars and the tap that hurries them. The constructor waits for start-up, then
 * sets a fresh level and a result of three stars, which a test may overwrite before it enters the
 * win state. From there the tests step the game's clock and read the labels of the popup.
 */
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Match;

public sealed class MatchResultTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public MatchResultTests()
    {
        game.OpenWhole();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
        LevelVariables.Instance.currentLevel.Value = new();
        LevelService.Instance.LastLevelPlayedResult.Stars = 3;
    }

    private WinPopup Popup => Rackmoor.Popup.GetInstance<WinPopup>(StateIdentifier.WinState)!;

    private string Counted => Popup.scoreLabel.Text;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(1 / 200.0)]
    [InlineData(1 / 60.0)]
    [InlineData(1 / 13.0)]
    public void TheScoreIsCountedAtOnePaceWhateverTheFramesAre(double frame)
    {
        ScoreVariables.Instance.currentScore.Value = 12345;
        StateIdentifier.WinState.Enter();
        var began = 0.0;
        while (Application.Time.Now < 10 && !(Popup.Exists() && Counted == "12\u00A0345"))
        {
            game.Jump(TimeSpan.FromSeconds(frame));
            // Moves along with the clock until the first number shows, so it ends up on the last
            // frame before the counting.
            began = Popup.Exists() && Counted != "" ? began : Application.Time.Now;
        }

        // 67 steps of 1.5 percent.
        Assert.InRange(Application.Time.Now - began, 66 / 60.0 - 0.01, 66 / 60.0 + 2 * frame + 0.01);
    }

    [Theory]
    [InlineData(1, false, "Level 1")]
    [InlineData(10, true, "Hard level")]
    [InlineData(80, true, "Very hard level")]
    public void TheRibbonPraisesWhoWonAHardLevel(int number, bool isHard, string title)
    {
        // LevelNumber counts from zero, while the ribbon counts from one.
        LevelVariables.Instance.currentLevel.Value!.LevelNumber = number - 1;
        StateIdentifier.WinState.Enter();
        game.Pass(0.5);
        Assert.Equal((isHard, title), (Popup.difficultyBackground.Enabled, Popup.subtitleLabel.Text));
        Assert.False(PlayerDataService.Instance.IsPlayerDataDirty, "The best score is not saved.");
    }

    [Theory]
    [InlineData(0, "Next star at 2\u00A0000")]
    [InlineData(2, "Next star at 4\u00A0000")]
    [InlineData(3, null)]
    public void WhoMissedAStarReadsWhatItTakes(int stars, string? hint)
    {
        // The stars already won index the next threshold: 0 gives 2000, 2 gives 4000, and 3 is
        // past the end, so no hint is shown.
        LevelVariables.Instance.currentLevel.Value = new() { RulesetIndexer = new(), ScoreProgression = [2000, 3000, 4000] };
        LevelService.Instance.LastLevelPlayedResult.Stars = stars;
        StateIdentifier.WinState.Enter();
        game.Pass(3);
        Assert.Equal(hint, Popup.nextStarLabel.Node.IsActiveInScene ? Popup.nextStarLabel.Text : null);
    }

    [Fact]
    public void EachStarLandsInItsForm()
    {
        StateIdentifier.WinState.Enter();
        game.StepUntil(() => Popup.Exists());
        var forms = Application.Scenes.FindAll<PopupStars>().Single().starsOff;
        // The count of empty forms has to be met at 3, 2, 1 and 0 in turn.
        for (var empty = 3; empty >= 0; empty--)
        {
            game.StepUntil(() => forms.Count(form => form.IsActive) == empty);
        }
    }

    [Fact]
    public void ATapBringsTheStarsAtOnceAndChangesNothingOnceTheScoreIsCounted()
    {
        ScoreVariables.Instance.currentScore.Value = 500;
        StateIdentifier.WinState.Enter();
        game.Pass(0.4);
        Player.Click(Application.Screen.Size / 8);
        game.Pass(0.4);
        Assert.NotEqual("", Counted);
        var timeline = Popup.director.Time;

        Player.Click(Application.Screen.Size / 8);
        game.Pass(0.1);
        // A second tap must neither stop nor rewind the timeline.
        Assert.True(Popup.director.Time > timeline);
        game.Pass(3);
        Assert.Equal("500", Counted);
    }
}
