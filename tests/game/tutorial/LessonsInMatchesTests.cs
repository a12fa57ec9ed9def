/*
 * Plays matches in a headless game and checks the coaching popups that open in them. Begin takes a
 * new game to the level of a lesson and waits for its popup at step 0, except for the forced undo,
 * which opens only after Miss has spent the last turn. The tests then click, tap, resize or kill
 * the game and let time run with Step, Pass or StepUntil, so that the input takes effect before
 * they look. They judge by Find, which gives null once a popup is gone, by the tracker's
 * IsComplete, by the wallet and by the open states, all of which belong to the one running game.
 */
using System.Numerics;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Tutorial;

/// <summary>What a player meets in the matches in which he learns something.</summary>
public sealed class LessonsInMatchesTests : IDisposable
{
    private readonly HeadlessGame game = new();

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
        var coins = TestWallet.GetAmount(ProductIds.Coins);
        // This click comes before the 0.6 seconds that the loop grants, so it must be ignored and
        // the popup must stay at step 0.
        Click();
        Assert.Equal(0, Find(lesson)!.CurrentStepIndex);

        for (var i = 0; i < steps; i++)
        {
            // With 2 steps: after 0.6 seconds step 0 is still there and two quick clicks lead to
            // step 1, not past it. After another 0.6 seconds two more clicks close the popup.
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
        // The clicks that went on with the lesson must not have bought anything in the match
        // beneath it.
        Assert.Equal(coins, TestWallet.GetAmount(ProductIds.Coins));
        Assert.True(StateIdentifier.GameplayState.IsFocused());
    }

    [Theory]
    [InlineData(nameof(FTUETracker.FtueAimBoostTracker), 5, ProductIds.AimBoost)]
    [InlineData(nameof(FTUETracker.FtueRepositionTracker), 7, ProductIds.Reposition)]
    public void EscEndsALessonAndLeavesItsGift(string name, int level, string booster)
    {
        var lesson = Begin(name, level);

        Player.Tap(KeyCode.Escape);
        game.Pass(0.5);

        Assert.True(lesson.IsComplete);
        Assert.Null(Find(lesson));
        // Esc finishes the lesson but does not use the booster, so the gift is still in the
        // wallet. A click on the aim boost lesson would have used it and left 0.
        Assert.Equal(1, TestWallet.GetAmount(booster));
        // The first Esc went to the lesson alone. Only a second one may reach the match and open
        // its menu.
        Player.Tap(KeyCode.Escape);
        game.Step();
        Assert.True(StateIdentifier.InGameMenuState.IsOpen());
    }

    [Fact]
    public void ALessonThatWasLeftBeginsAnewWithoutAnotherGift()
    {
        var lesson = Begin(nameof(FTUETracker.FtueAimBoostTracker), 5);

        // Enter counts from 0 and Begin from 1, so 4 is the same level 5 again, left here with the
        // lesson unfinished.
        Enter(4);

        game.StepUntil(() => Find(lesson) is { CurrentStepIndex: 0 });
        game.Pass(0.6);
        Assert.Equal(1, TestWallet.GetAmount(ProductIds.AimBoost));
        // This click ends the lesson by using the gift: the wallet goes from 1 to 0 and the boost
        // becomes active on the cue.
        Click();
        game.Pass(0.5);
        Assert.True(lesson.IsComplete);
        Assert.Equal(0, TestWallet.GetAmount(ProductIds.AimBoost));
        Assert.True(CueVariables.Instance.currentAimBoost.Value > 0);
    }

    [Fact]
    public void AGameThatDiesInALessonHasGivenItsGiftOnce()
    {
        Begin(nameof(FTUETracker.FtueAimBoostTracker), 5);
        game.Pass(3);

        // The game dies while the lesson is still open, so after the restart the lesson must be
        // unfinished although its gift is already saved.
        game.Kill();

        GameStart.Play();
        WaitForMap();
        Assert.False(FTUETracker.FtueAimBoostTracker.IsComplete);

        // The gift of the day may have brought another one.
        var stock = TestWallet.GetAmount(ProductIds.AimBoost);
        // A stock of 0 would mean that the gift was lost with the game. The exact number is open,
        // so the check below compares with this stock and not with 1.
        Assert.True(stock > 0);
        Enter(4);
        game.StepUntil(() => Find(FTUETracker.FtueAimBoostTracker) is { CurrentStepIndex: 0 });
        Assert.Equal(stock, TestWallet.GetAmount(ProductIds.AimBoost));
    }

    [Fact]
    public void TheHandStaysOnItsButtonWhenTheWindowChanges()
    {
        Begin(nameof(FTUETracker.FtueAimBoostTracker), 5);

        Application.Screen.Resize(1024, 900);
        // The areas below are measured only after these steps, so that the layout can follow the
        // new window size.
        game.Step(2);

        var (hand, button) = (Player.AreaOf(Application.Scenes.FindAll<UIPointer>().Single().Node), Player.AreaOf(UIMark.Find(UITag.AimBoostButton)!.Node));
        Assert.True(hand.Overlaps(button), $"{hand} is not on {button}");
        // The coach has to make room as well: if he covered the button, the hand would point at
        // something the player can't see.
        Assert.False(Player.AreaOf(Application.Scenes.FindAll<FTUECoach>().Single().Node).Overlaps(button));
    }

    [Theory]
    [InlineData(nameof(FTUETracker.FtueVariantTrackerTarget), 3)]
    [InlineData(nameof(FTUETracker.FtueVariantTrackerPocket), 11)]
    public void WhatANewRuleIsAboutStaysInSight(string name, int level)
    {
        // Spots is read through this type, so only lessons about a variant can be listed above.
        // The cast throws for others.
        var lesson = (FTUELevelVariantTracker)Begin(name, level);
        // A usual, a narrow and a very wide window, about 1.78, 1.33 and 2.37 to 1, since the
        // popup's parts lie differently over the table in them.
        foreach (var (width, height) in new[] { (1600, 900), (1024, 768), (2560, 1080) })
        {
            Application.Screen.Resize(width, height);
            game.Step(2);

            var popup = Find(lesson)!.Node;
            var covers = new[] { popup.GetComponentInChildren<FTUECoach>()!.Node, popup.GetComponentInChildren<FTUESpeechBubble>()!.Node, popup.GetComponentInChildren<VerticalLayout>()!.Node.Parent! };
            // Assert.All passes on an empty list, so without this line a lesson with no spots
            // would go through unchecked.
            Assert.NotEmpty(lesson.Spots);
            // Only the centre of a spot has to stay free. A cover may overlap its edge.
            Assert.All(lesson.Spots, spot => Assert.DoesNotContain(covers, cover => Player.AreaOf(cover).Contains(Player.PixelOf(spot.Centre))));
        }
    }

    [Fact]
    public void ALessonComesAgainWithoutSpendingCoins()
    {
        var lesson = Begin(nameof(FTUETracker.FtueAimBoostTracker), 5);
        game.Pass(0.6);
        Click();
        game.Pass(0.5);
        // Read after the first round, so that the comparison at the end covers the repeated lesson
        // alone.
        var coins = TestWallet.GetAmount(ProductIds.Coins);
        // Makes the finished lesson due again. The first round has used up its gift, so the second
        // must not pay for the boost with coins.
        lesson.MarkIncomplete();
        Enter(4);
        game.StepUntil(() => Find(lesson) is { CurrentStepIndex: 0 });
        game.Pass(0.6);

        Click();
        game.Pass(0.5);

        Assert.True(lesson.IsComplete);
        Assert.Equal(coins, TestWallet.GetAmount(ProductIds.Coins));
    }

    /// <summary>He misses with his last turn: the lesson comes first, and the match goes on.</summary>
    [Fact]
    public void ALastMissIsTakenBack()
    {
        var lesson = Begin(nameof(FTUETracker.FtueForcedUndoTracker), 6);
        // Leaves a single turn: with 10 remaining, 9 are taken off. The miss then spends the last
        // one, which the check for 0 below confirms.
        TurnVariables.Instance.decreasedShotsVariable.Value = Ruleset.TurnRule.RemainingTurns() - 1;
        // Read before the shot, because the undo has to bring the ball back to just this place.
        var start = TableVariables.Instance.cueBall.Value!.Position;

        Miss();
        game.StepUntil(() => Find(lesson) is { CurrentStepIndex: 0 }, timeout: 30);
        game.Pass(0.6);
        // No turns are left and yet the match is not lost: the verdict has to wait for as long as
        // the lesson is open.
        Assert.Equal((0, MatchState.Ongoing), (Ruleset.TurnRule.RemainingTurns(), GameplayService.Instance.CurrentMatchState));
        Click();

        game.StepUntil(() => GameplayService.Instance.CurrentMatch!.IsReadyToPlay);
        Assert.True(lesson.IsComplete);
        Assert.Equal(MatchState.Ongoing, GameplayService.Instance.CurrentMatchState);
        Assert.True(Ruleset.TurnRule.RemainingTurns() > 0);
        Assert.Equal(start, TableVariables.Instance.cueBall.Value!.Position);
    }

    /// <summary>Another lesson is open, so this one can't come: the match must still end.</summary>
    [Fact]
    public void NobodyStandsThereWithoutTurns()
    {
        Begin(nameof(FTUETracker.FtueForcedUndoTracker), 6);
        TurnVariables.Instance.decreasedShotsVariable.Value = Ruleset.TurnRule.RemainingTurns() - 1;
        // Set by hand before the miss, so no second popup is needed to keep this lesson away. Out
        // of turns must then follow as if there were no lesson.
        TutorialVariables.Instance.hasSyncConflict.Value = true;

        Miss();

        game.StepUntil(StateIdentifier.OutOfTurnsAdState.IsOpen, timeout: 30);
    }

    [Fact]
    public void ALessonThatCannotBeShownHoldsNobody()
    {
        var lesson = Begin(nameof(FTUETracker.FtueForcedUndoTracker), 6);
        TurnVariables.Instance.decreasedShotsVariable.Value = Ruleset.TurnRule.RemainingTurns() - 1;
        // The popup fails while it is being built. The match must neither wait for it nor keep the
        // flag that says a lesson is showing.
        lesson.popupState.PopupBlueprint = new(static () => throw new InvalidOperationException("no lesson"));

        Miss();

        game.StepUntil(StateIdentifier.OutOfTurnsAdState.IsOpen, timeout: 30);
        Assert.False(MatchVariables.Instance.isShowingFTUEVariable.Value);
        game.ExpectError("no lesson");
    }

    [Fact]
    public void TheWhiteBallIsMovedInItsLesson()
    {
        var lesson = Begin(nameof(FTUETracker.FtueRepositionTracker), 7);
        for (var step = 0; step < 2; step++)
        {
            game.Pass(0.6);
            Click();
        }

        // The two clicks only lead through the explanation. The ball can be dragged once this flag
        // is on.
        game.StepUntil(() => BoosterVariables.Instance.isMoveCueBallActive.Value);
        game.Pass(0.5);
        var ball = TableVariables.Instance.cueBall.Value!;
        // The goal is in table units, 12 from the ball along y. PixelOf turns it into the screen
        // position that the pointer needs.
        var goal = ball.Position + new Vector2(0, 12);
        Player.Press(Player.PixelOf(ball.Position));
        game.Step();
        Player.Move(Player.PixelOf(goal));
        game.Pass(0.2);
        // Dragging is not enough: the lesson is complete only after the ball has been let go.
        Assert.False(lesson.IsComplete);
        Player.Release(Player.PixelOf(goal));
        game.Pass(0.5);

        Assert.Equal(0, Vector2.Distance(goal, ball.Position), 1f);
        Assert.True(lesson.IsComplete);
        Assert.Null(Find(lesson));
    }

    private static Ruleset Ruleset => MatchVariables.Instance.currentRuleset.Value!;

    private static FTUEPopup? Find(FTUEPopupTracker lesson) => Popup.GetInstance<FTUEPopup>(lesson.popupState);

    /// <summary>
    /// Shoots through the match itself, without dragging a cue. A test that wants the forced undo
    /// must first bring the remaining turns down to one.
    /// </summary>
    private static void Miss()
    {
        var match = GameplayService.Instance.CurrentMatch!;
        match.OnBeforeTakeShot();
        match.TakeShot(new(-1, 0), default, 0.05f);
    }

    /// <summary>Takes a new player to the level with this lesson, as testers do.</summary>
    private FTUEPopupTracker Begin(string name, int level)
    {
        game.Play();
        WaitForMap();
        // Attributes take only constants, so the tests pass a tracker's name and it is looked up
        // here. An unknown name fails at once.
        var lesson = (FTUEPopupTracker)FTUETracker.Values[name];
        // The level counts from 1 here, unlike in Enter.
        new BeginLessonCommand { lesson = () => lesson, level = level }.Execute();
        game.StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true }, timeout: 30);
        // The forced undo has no popup before a miss, so waiting for it here would run into the
        // timeout.
        if (lesson != FTUETracker.FtueForcedUndoTracker)
        {
            game.StepUntil(() => Find(lesson) is { CurrentStepIndex: 0 } && !BlackOverlayService.Instance.IsBlockingInput);
        }

        return lesson;
    }

    private void WaitForMap() => game.StepUntil(() => StateIdentifier.SagaMapState.IsOpen() && !BlackOverlayService.Instance.IsBlockingInput, timeout: 30);

    /// <param name="level">Counts from 0.</param>
    private void Enter(int level)
    {
        // The old match may still be ready to play when the jump begins. Without this comparison
        // the wait could end at once, on the match being left.
        var before = GameplayService.Instance.CurrentMatch;
        new JumpToLevelCommand(WorldLayoutService.Instance.WorldLayoutData!.GetLevel(level)!).Execute();
        game.StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true } now && now != before, timeout: 30);
    }

    private void Click()
    {
        Player.Click(new Vector2(800, 300));
        game.Step();
    }
}
