/*
 * Plays matches from the first shot to their end and compares the states gone through, the score,
 * the wallet, the player's records and the shared variables. PlayedLevel sets up the game and one
 * level; Pot and Shoot play a shot through to its result, while Strike leaves the waiting to the
 * test. After the last pot most tests step the game a little before they look. The variables are
 * shared between matches, so several tests replay or leave a level to see what is cleared.
 */
using System.Numerics;
using Korvelin.Localization;
using Rackmoor;
using Rackmoor.Scenes;
using static Tests.Game.Match.PlayedLevel;

namespace Tests.Game.Match;

/// <summary>Whole matches on the real table.</summary>
public sealed class MatchTests
{
    /// <summary>
    /// The tests pot Near at the top right and Far at the bottom right, and shots that should miss
    /// both go straight up from the cue ball.
    /// </summary>
    private static readonly LevelBall Near = new() { Number = 1, At = new(60, 20) };
    private static readonly LevelBall Far = new() { Number = 2, At = new(100, -40) };

    private static TurnVariables Turns => TurnVariables.Instance;

    [Fact]
    public void AWinIsBookedOnceWithItsStarsAndTheNextLevel()
    {
        using var level = new PlayedLevel(Level(new(-20, 0), 3, [Near, Far]));
        var firstShots = 0;
        // Two shots follow, but the event may come only for the first.
        GameplayService.Instance.OnFirstShotTakenEvent += () => firstShots++;

        level.Pot(level.Ball(1), TopRight);
        // One of three turns is used, and the potted ball is no longer among the targets.
        Assert.Equal((MatchState.Ongoing, 2), (level.State, level.Match.Ruleset.TurnRule.RemainingTurns()));
        Assert.Equal([level.Ball(2)], TableVariables.Instance.currentTargetBalls.Values);
        level.Pot(level.Ball(2), BottomRight);
        level.Game.Step(5);

        Assert.Equal([MatchState.PrepareWin, MatchState.Won], level.States);
        // Two balls, the second in a row, and a turn that was left.
        Assert.Equal(500 + 500 + 200 + 500, level.Match.CurrentScore);
        Assert.Equal((2, 1, 1), (level.Match.StarsAchieved, level.Player.Profile.MaximumUnlockedLevelIndex, firstShots));
        Assert.Equal((2, 2, 0), (level.Player.Profile.TotalStars, level.Player.MetaGame.ToursData.GetStars("World1__Tour1", 0), level.Player.Profile.FailsCounter));
        Assert.Equal((2, 2), (level.Player.Profile.TotalShots, level.Player.Profile.TotalBallPottedForAccuracy));

        level.Leave();
        // Leaving clears the current match but not the state, which stays Won for whoever asks
        // afterwards.
        Assert.Equal((null, MatchState.Won), (GameplayService.Instance.CurrentMatch, level.State));
        // A missing record counts as 0 attempts, so it fails the comparison as well.
        Assert.Equal(1, level.Player.MetaGame.LevelsAttemptsData.TryGetLevelAttemptData(0, out var attempt) ? attempt!.Attempts : 0);
        Assert.Equal((2, true, true), Result(result => (result.StarsHighScore, result.LevelUnlocked, result.AdvanceToNextLevel)));
    }

    [Fact]
    public void AWeakerWinOfAnOldLevelChangesNoRecord()
    {
        using var level = new PlayedLevel(Level(new(-20, 0), 3, [Near]));
        var tours = level.Player.MetaGame.ToursData;
        // Puts in an older record of 3 stars, above the 2 that this win earns. TotalStars isn't
        // touched by it, so 0 at the end means that the win added none.
        tours.SetStars("World1__Tour1", 0, 3, keepMaximum: true);
        level.Player.Profile.SetMaximumUnlockedLevel(5);

        // The pin on the map may stand elsewhere by now.
        level.Player.Profile.SetCurrentLevelNumber(4);
        level.Pot(level.Ball(1), TopRight);
        level.Game.Step(5);

        Assert.Equal((2, 3, 0, 5), (level.Match.StarsAchieved, tours.GetStars("World1__Tour1", 0), level.Player.Profile.TotalStars, level.Player.Profile.MaximumUnlockedLevelIndex));
        // The result keeps both numbers: 2 stars for this win and 3 for the record. As the record
        // stands, there is no star to animate.
        Assert.Equal((2, 3, 0, false), Result(result => (result.Stars, result.StarsHighScore, result.StarsToAnimate, result.LevelUnlocked)));
    }

    [Fact]
    public void WhatAMatchUnlockedIsForgottenWithTheNextUnlessThatIsAReplay()
    {
        using var level = new PlayedLevel(Level(new(-20, 0), 3, [Near]));
        LevelService.Instance.LastLevelPlayedResult.LevelUnlocked = true;
        // The replay has to come first: it keeps the flag, so the second round still has something
        // to clear. The other way round the flag would be gone before the replay could show that
        // it keeps it.
        foreach (var isReplay in new[] { true, false })
        {
            MatchVariables.Instance.isReplay.Value = isReplay;
            level.Replay();
            Assert.Equal(isReplay, Result(result => result.LevelUnlocked));
        }
    }

    [Fact]
    public void APlayerWithoutTurnsCanPlayOnWithMoreOfThem()
    {
        using var level = new PlayedLevel(Level(new(-20, 0), 1, [Near]));
        level.Shoot(new(-20, 50), 0.1f);

        // The only turn is spent on a miss. The shot still counts as ongoing, because no new turn
        // has begun.
        Assert.Equal((MatchState.LossOutOfTurns, true, true), (level.State, level.Variables.isLostGame.Value, Turns.ongoingShot.Value));
        Assert.Equal((1, 0), (level.Player.Profile.TotalShots, level.Player.Profile.TotalBallPottedForAccuracy));

        // The turn has to be there before the state goes back to Ongoing, which clears both flags
        // and lets play go on.
        Turns.extraShots.Value++;
        GameplayService.Instance.SetCurrentMatchState(MatchState.Ongoing);
        Assert.False(level.Variables.isLostGame.Value || Turns.ongoingShot.Value);
        level.Pot(level.Ball(1), TopRight);
        level.Game.Step(5);

        Assert.Equal([MatchState.LossOutOfTurns, MatchState.Ongoing, MatchState.PrepareWin, MatchState.Won], level.States);
    }

    [Fact]
    public void ALostMatchCountsAsAFailAndEnoughOfThemBringMoreTurns()
    {
        using var level = new PlayedLevel(Level(new(-20, 0), 5, [Near]));
        level.Shoot(new(-20, 50), 0.1f);
        // The third replay brings the first additional turn and the sixth another one: 5, 5, 6, 6,
        // 6, 7.
        foreach (var turns in new[] { 5, 5, 6, 6, 6, 7 })
        {
            level.Replay();
            Assert.Equal(turns, level.Match.Ruleset.TurnRule.RemainingTurns());
        }

        Assert.Equal(7, level.Player.Profile.FailsCounter);
        Assert.Equal((0, false), Result(result => (result.Stars, result.AdvanceToNextLevel)));

        level.Pot(level.Ball(1), TopRight);
        level.Game.Step(5);
        // A win takes the counter from 7 down to 4 and doesn't clear it.
        Assert.Equal(4, level.Player.Profile.FailsCounter);
    }

    [Fact]
    public void OnlyMarkedBallsCountForTheirGoal()
    {
        // With this rule only balls with IsTarget count: the unmarked one is listed as potted, but
        // brings no score and doesn't end the match.
        var rules = new RulesetIndexer { TargetBallsRule = RulesDatabase.TargetBallsRuleId.On };
        using var level = new PlayedLevel(Level(new(-20, 0), 0, [Near, new() { Number = 2, At = Far.At, IsTarget = true }], rules));

        level.Pot(level.Ball(1), TopRight);
        Assert.Equal((0, 1, MatchState.Ongoing), (level.Match.CurrentScore, TableVariables.Instance.pottedBalls.Values.Length, level.State));
        level.Pot(level.Ball(2), BottomRight);

        Assert.Equal([MatchState.PrepareWin, MatchState.Won], level.States);
    }

    [Fact]
    public void ABallPottedOutOfOrderComesBackToItsPlace()
    {
        var rules = new RulesetIndexer { SequenceRule = RulesDatabase.BallSequenceRuleId.On };
        // The sequence numbers have gaps and run against the ball numbers. The lowest one still on
        // the table is next, so ball 2 with its 2 comes before ball 1 with its 5.
        using var level = new PlayedLevel(Level(new(-20, 0), 0, [new() { Number = 1, At = Near.At, Sequence = 5 }, new() { Number = 2, At = Far.At, Sequence = 2 }], rules));

        level.Pot(level.Ball(1), TopRight);
        Assert.True(level.Ball(1).IsInPlay());
        Assert.Equal(Near.At, level.Ball(1).Position, (a, b) => Vector2.Distance(a, b) < 0.01f);
        // The wrong pot changes nothing about the order: ball 2 is still the only target.
        Assert.Equal([level.Ball(2)], TableVariables.Instance.currentTargetBalls.Values);
        Assert.Equal(LocalizationKeys.RULE_NODE_POT_BALLS_SEQUENTIALLY.Localize(), level.Note);

        level.Pot(level.Ball(2), BottomRight);
        Assert.Equal([level.Ball(1)], TableVariables.Instance.currentTargetBalls.Values);
        level.Pot(level.Ball(1), TopRight);
        Assert.Equal([MatchState.PrepareWin, MatchState.Won], level.States);
    }

    [Fact]
    public void APottedCueBallCostsATurnAndReturnsToWhereItWasStruck()
    {
        using var level = new PlayedLevel(Level(new(60, 0), 5, [Far]));
        // Puts a ball into the running series, so that the empty list further down proves that the
        // lost turn broke it.
        ScoreVariables.Instance.consecutiveBallsShot.AddValue(level.Ball(2));

        // The cue ball is aimed straight at the pocket. Strike is used because the test looks at
        // the match before the next turn begins.
        level.Strike(TopRight, 0.3f);
        level.Game.StepUntil(() => !level.Match.CurrentTable.Animating);
        Assert.Single(Application.Scenes.FindAll<FootnoteNotification>());
        Assert.True(level.Variables.blockGameplayInput.Value);
        // The ball is back in its place while input stays blocked, and ten steps later the match
        // still isn't ready.
        Assert.Equal(new(60, 0), level.CueBall.Position);
        level.Game.Step(10);
        Assert.False(level.Match.IsReadyToPlay);

        level.WaitForTurn();
        Assert.False(level.Variables.blockGameplayInput.Value);
        // Of 5 turns 3 are left: one for the shot and one for the potted cue ball. The history has
        // grown to two entries, one for each turn begun.
        Assert.Equal((3, 2), (level.Match.Ruleset.TurnRule.RemainingTurns(), MatchHistory.Instance.HistorySize));
        Assert.Empty(ScoreVariables.Instance.consecutiveBallsShot.Values);
        Assert.Equal((1, 0), (level.Player.Profile.TotalShots, level.Player.Profile.TotalBallPottedForAccuracy));

        // Again, while the note of it still shows.
        level.Strike(TopRight, 0.3f);
        level.Game.StepUntil(() => !level.Match.CurrentTable.Animating);
        // A single note even now: the second one doesn't pile up on the first, and in the end none
        // is left.
        Assert.Single(Application.Scenes.FindAll<FootnoteNotification>());
        level.Game.StepUntil(() => !Application.Scenes.FindAll<FootnoteNotification>().Any());
    }

    [Fact]
    public void AMatchLeftInTheMiddleOfSomethingLeavesTheNextOneFree()
    {
        using var level = new PlayedLevel(Level(new(60, 0), 5, [Far]));
        level.Strike(TopRight, 0.3f);
        // The match is left just while the potted cue ball keeps input blocked, so the replay has
        // to lift a block that its own match never set.
        level.Game.StepUntil(() => level.Variables.blockGameplayInput.Value);
        level.Replay();
        Assert.False(level.Variables.blockGameplayInput.Value);

        level.Shoot(new(60, 50), 0.1f);
        // The same for a match left in the middle of an undo. The flag for the potted cue ball is
        // set by hand, so both have to be cleared at once.
        GameplayService.Instance.RedoTurnSystem!.Redo();
        UndoVariables.Instance.isResettingOnPottedCueBall.Value = true;
        level.Replay();
        Assert.False(level.Variables.blockGameplayInput.Value || UndoVariables.Instance.isResettingOnPottedCueBall.Value);
    }

    [Fact]
    public void WhoseEndlessLivesRunOutWhileHeAimsPlaysOnForNothing()
    {
        using var level = new PlayedLevel(Level(new(-20, 0), 3, [Near]));
        // Debiting the whole amount brings the lives to 0 while the match runs. It began with
        // endless lives and still says so, therefore the shot is played, nothing is charged and no
        // popup opens.
        TestWallet.Debit(ProductIds.Life, TestWallet.GetAmount(ProductIds.Life));

        level.Shoot(new(-20, 50), 0.1f);

        Assert.Equal((true, true, 0), (level.Match.IsReadyToPlay, level.Match.StartedGameWithInfiniteLivesModifier, TestWallet.GetAmount(ProductIds.Life)));
        Assert.False(StateIdentifier.OutOfLivesPopupState.IsOpen());
    }

    [Fact]
    public void NothingOfATableIsSharedOnceItIsLeft()
    {
        using var level = new PlayedLevel(Level(new(-20, 0), 3, [Near, Far]));
        // Three balls are the cue ball and the two of the level. This shows that the lists were
        // filled, without which the empty ones after leaving would prove nothing.
        Assert.Equal((3, 6, TableVariables.Instance.cueBall.Value!.Transform), (TableVariables.Instance.currentBalls.Values.Length, TableVariables.Instance.currentPockets.Values.Length, TableVariables.Instance.cueBallTransform.Value));

        level.Leave();

        Assert.Equal((0, 0), (TableVariables.Instance.currentBalls.Values.Length, TableVariables.Instance.currentPockets.Values.Length));
        Assert.Equal((null, null, null), (TableVariables.Instance.cueBall.Value, TableVariables.Instance.cueBallTransform.Value, TableVariables.Instance.currentTable.Value));
    }

    [Fact]
    public void ARuleThatALessonPutInEndsWithItsMatch()
    {
        using var level = new PlayedLevel(Level(new(-20, 0), 3, [Near]));
        // A named local function and not a lambda written twice, so that the -= below finds the
        // same handler and removes it.
        void TakeOver() => level.Variables.currentRuleset.Value!.TurnRule = new TotalTurnsTutorialRule();
        level.Variables.onRulesSetted.OnTriggered += TakeOver;
        level.Replay();
        level.Variables.onRulesSetted.OnTriggered -= TakeOver;
        // The handler is gone by now, so the next replay must bring back the level's own turn
        // rule, not the one that was put into the ruleset.
        GameplayService.Instance.SetCurrentMatchState(MatchState.Quit);
        level.Replay();

        level.Pot(level.Ball(1), TopRight);
        level.Game.Step(5);
        // A ball, and the two turns that are left.
        Assert.Equal(500 + 2 * 500, level.Match.CurrentScore);
    }

    [Fact]
    public void ACueBallThatFollowsTheLastBallChangesNothingAboutTheWin()
    {
        // Cue ball, ball and pocket lie on one diagonal: the ball is 30 to the right and 30 up
        // from the cue ball. The spin (0, 1) makes the cue ball follow it into the pocket.
        using var level = new PlayedLevel(Level(new(50, -13.5f), 3, [new() { Number = 1, At = new(80, 16.5f) }]));

        level.Shoot(TopRight, 0.5f, new(0, 1));
        level.Game.Pass(3);

        // The order matters here: the ball drops first and the cue ball after it, when the match
        // is already won.
        Assert.Equal([level.Ball(1), level.CueBall], level.Match.CurrentTable.ShotResults!.PocketCollisions.Select(pot => pot.Ball));
        Assert.Equal([MatchState.PrepareWin, MatchState.Won], level.States);
        // A cue ball potted during play costs a turn and blocks input; after the win it must do
        // neither.
        Assert.Equal((0, false), (Turns.decreasedShotsVariable.Value, level.Variables.blockGameplayInput.Value));
    }

    [Fact]
    public void ATurnThatHasToWaitBeginsOnce()
    {
        using var level = new PlayedLevel(Level(new(-20, 0), 3, [Near]));
        // While this is set no new turn begins. Each return to Ongoing in the loop asks for one,
        // so three requests are waiting.
        HudVariables.Instance.pocketRewardVisualAnimationRunning.Value = true;
        for (var i = 0; i < 3; i++)
        {
            GameplayService.Instance.SetCurrentMatchState(MatchState.LossOutOfTurns);
            GameplayService.Instance.SetCurrentMatchState(MatchState.Ongoing);
        }

        level.Game.Step(3);
        // Still only the entry of the first turn.
        Assert.Equal(1, MatchHistory.Instance.HistorySize);

        // The player thinks of leaving, and stays.
        GameplayService.Instance.SetCurrentMatchState(MatchState.Quit);
        // What held the turn up is gone, but in Quit it must not begin either. It waits for the
        // next Ongoing.
        HudVariables.Instance.pocketRewardVisualAnimationRunning.Value = false;
        level.Game.Step(3);
        GameplayService.Instance.SetCurrentMatchState(MatchState.Ongoing);
        // One entry more and not three: the requests have become a single turn.
        Assert.Equal((2, false), (MatchHistory.Instance.HistorySize, Turns.ongoingShot.Value));
    }

    /// <summary>
    /// The cases are a level without a layout, one whose table doesn't exist and one with ball 16,
    /// while a pool set ends at 15.
    /// </summary>
    [Theory]
    [InlineData(null, 1)]
    [InlineData("nowhere", 1)]
    [InlineData("standard", 16)]
    public void ALevelThatCannotBeLoadedCostsNothingAndSaysSo(string? table, int ball)
    {
        using var level = new PlayedLevel(Level(new(-20, 0), 3, [Near]));
        // The first level only gets the game running. It is left without a shot, so it records no
        // attempt that could be taken for one of the broken level.
        level.Leave();
        var layout = table is null ? null : new LevelLayout { Table = table, CueBall = new(-20, 0), Balls = [new() { Number = ball, At = default }] };
        LevelVariables.Instance.currentLevel.Value = new() { name = "Nowhere", Layout = layout };
        MatchTemplate.Compose().Enter();
        level.Game.StepUntil(StateIdentifier.DownloadFailedState.IsOpen);
        level.Game.ExpectError("can't be used");
        level.Leave();

        // No match may be running and no attempt recorded, so the player has lost nothing by it.
        Assert.False(level.Variables.isMatchRunning.Value || level.Player.MetaGame.LevelsAttemptsData.HasAttempted(0));
    }

    /// <summary>
    /// The result is looked up at each call, so it is that of the match played last. The callers
    /// pick several values at once and compare them as a tuple.
    /// </summary>
    private static T Result<T>(Func<LevelResult, T> read) => read(LevelService.Instance.LastLevelPlayedResult);
}
