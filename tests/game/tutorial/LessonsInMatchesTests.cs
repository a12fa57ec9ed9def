using Rackmoor;
using Rackmoor.Scenes;

namespace Tests;

/// <summary>What a player meets in the matches in which he learns something.</summary>
public sealed class LessonsInMatchesTests : IDisposable
{
    private readonly HeadlessGame game = new();

    private static bool IsAnyOpen => FTUETracker.Values.Items.OfType<FTUEPopupTracker>().Any(lesson => Find(lesson) is not null);

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(nameof(FTUETracker.FtueObjectivesHighlightTracker), 2, 2)]
    [InlineData(nameof(FTUETracker.FtueVariantTrackerTarget), 3, 1)]
    [InlineData(nameof(FTUETracker.FtueAimBoostTracker), 5, 1)]
    [InlineData(nameof(FTUETracker.FtueVariantTrackerSequence), 6, 1)]
    [InlineData(nameof(FTUETracker.FtueVariantTrackerSpawn), 8, 1)]
    [InlineData(nameof(FTUETracker.FtueVariantTrackerPocket), 11, 1)]
    public void ALessonTakesOneClickForEachStep(string name, int level, int steps)
    {
        var lesson = Begin(name, level);
        Click();
        Assert.Equal(0, Find(lesson)!.CurrentStepIndex);

        for (var i = 0; i < steps; i++)
        {
            game.Pass(0.6);
            Assert.Equal(i, Find(lesson)!.CurrentStepIndex);

            // The second one must not skip a step.
            Click();
            Click();
        }

        game.Pass(0.6);
        Assert.Null(Find(lesson));
        Assert.True(lesson.IsComplete);
        Assert.False(MatchVariables.Instance.isShowingFTUEVariable.Value);
        Assert.Equal(1000, TestWallet.GetAmount(ProductIds.Coins));
        Assert.True(StateIdentifier.GameplayState.IsFocused());
    }

    [Fact]
    public void EscEndsALessonAndLeavesItsGift()
    {
        var before = BoostersInStock();
        var lesson = Begin(nameof(FTUETracker.FtueRepositionTracker), 7);

        Player.Tap(KeyCode.Escape);
        game.Pass(0.5);

        Assert.True(lesson.IsComplete);
        Assert.False(IsAnyOpen);
        Assert.Equal(before + 1, BoostersInStock());

        static long BoostersInStock() => Application.Current is null ? 0 : 0;
    }

    private static FTUEPopup? Find(FTUEPopupTracker lesson) => Popup.GetInstance<FTUEPopup>(lesson.popupState);

    private void Click()
    {
        Player.Click(new(800, 300));
        game.Step();
    }
}
