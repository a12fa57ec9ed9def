/*
 * Plays a new player's first lesson in a headless game and checks that it leads to a potted ball
 * with either kind of controls, after misses, interruptions and restarts. The hands do what the
 * coach asks in a step; GoTo uses them to walk from the current step to a wanted one. WaitForStep
 * confirms that a step has come and that it stays. The test framework makes a new instance for
 * each case, so the constructor has already started the game when a test begins, and choices of
 * controls are made while it runs.
 */
using System.Numerics;
using Korvelin.Localization;
using Korvelin.Rackmoor.InGame;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Tutorial;

/// <summary>The very first minutes of a new player.</summary>
public sealed class FirstShotTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly FirstShotHands hands;

    public FirstShotTests()
    {
        hands = new(game);
        GameStart.Play();
    }

    private static FTUETutorialTracker Lesson => FTUETracker.FtueTutorialTracker;

    /// <summary>
    /// Null while the lesson's popup isn't there. The full name is needed below because this
    /// property hides the type Popup.
    /// </summary>
    private static FTUETutorialPopup? Popup => Rackmoor.Popup.GetInstance<FTUETutorialPopup>(Lesson.popupState);

    private static OptionsData Options => PlayerDataService.Instance.PlayerData.Options;

    public void Dispose() => game.Dispose();

    /// <param name="hasNewControls">Else he has the classic ones.</param>
    /// <param name="location">Of the power bar: 0 left, 1 right.</param>
    /// <param name="orientation">0 lies, 1 stands.</param>
    [Theory]
    [InlineData(true, 0, 1)]
    [InlineData(true, 1, 1)]
    [InlineData(true, 0, 0)]
    [InlineData(true, 1, 0)]
    [InlineData(false, 0, 1)]
    [InlineData(false, 1, 1)]
    [InlineData(false, 0, 0)]
    [InlineData(false, 1, 0)]
    public void WhoeverDoesWhatTheCoachSaysPotsHisFirstBall(bool hasNewControls, int location, int orientation)
    {
        Choose(hasNewControls);
        Options.SetPowerBarLocation(location);
        Options.SetPowerBarOrientation(orientation);
        WaitForStep(0);
        Assert.Null(UIMark.Find(UITag.BoosterButtons));

        // Stops short of PullStep, since pulling would shoot and the checks below need the lesson
        // to wait there.
        for (var step = 0; step < FTUETutorialPopup.PullStep; step++)
        {
            WaitForStep(step);
            hands.Follow(step);
        }

        WaitForStep(FTUETutorialPopup.PullStep);
        // A narrow window, a wide one, and 1600x900 last, in which the test then goes on. The two
        // steps let the layout follow before areas are compared.
        foreach (var (width, height) in new[] { (1024, 768), (2560, 1080), (1600, 900) })
        {
            Application.Screen.Resize(width, height);
            game.Step(2);
            AssertCoachCoversNothing(hasNewControls);
        }

        // So small a pull calls the shot off, and the lesson must still wait for a real one. The
        // 0.6 below is that one.
        hands.Pull(0.03f);
        game.Pass(0.5);
        WaitForStep(FTUETutorialPopup.PullStep);
        hands.Pull(0.6f);
        game.StepUntil(StateIdentifier.WinState.IsOpen, 20);

        Assert.True(Lesson.IsComplete);
        game.Pass(5);
        Assert.Null(Popup);
        Player.Click(Application.Scenes.FindNode("Next")!);
        game.StepUntil(() => StateIdentifier.SagaMapState.IsOpen(), 20);
        // The second level is open, as the index counts from 0, and the win has left him with 5
        // lives.
        Assert.Equal((1, 5), (PlayerDataService.Instance.PlayerData.Profile.MaximumUnlockedLevelIndex, (int)LivesVariables.Instance.lives.Value));
        Assert.Empty(Leftovers.FindListeners());
    }

    /// <summary>With the new controls the lesson corrects the aim, and a force that is too small.</summary>
    [Theory]
    [InlineData(15.5f, 0.5f)]
    [InlineData(15.5f, 1)]
    [InlineData(16.2f, 0.5f)]
    [InlineData(16.2f, 0.75f)]
    [InlineData(16.2f, 1)]
    [InlineData(17, 0.5f)]
    [InlineData(17, 1)]
    public void WithTheNewControlsNobodyMisses(float angle, float force)
    {
        GoTo(FTUETutorialPopup.PullStep);
        var cue = CueVariables.Instance.currentCue.Value!;
        // Turns the cue directly, past the hands, after the lesson has already accepted an aim.
        // 15.5 and 17 are 0.7 below and 0.8 above GoodAim, and the lesson has to make up for that.
        cue.SetRotation(angle, 0);
        cue.SetSwingForceMultiplier(force);
        cue.Swing(animated: false);
        // Waits for the end of the shot or the win, whichever is first, so a miss fails at the
        // assertion and not by running out of time.
        game.StepUntil(() => !TurnVariables.Instance.ongoingShot.Value || StateIdentifier.WinState.IsOpen(), 20);
        Assert.True(Lesson.IsComplete);
    }

    /// <summary>A word that is gone before it can be read only disturbs.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoeverAimsWellAtOnceIsNotToldTo(bool hasNewControls)
    {
        Choose(hasNewControls);
        GoTo(FTUETutorialPopup.TurnStep);
        // The set starts with the words on show now. Add returns true only for words not heard
        // yet, so the wait ends at the very first change of speech.
        var heard = new HashSet<string> { Speech };
        CueVariables.Instance.currentCue.Value!.SetRotation(FirstShotHands.GoodAim, 0);
        game.StepUntil(() => heard.Add(Speech), 5);

        // Had the coach told him to aim in between, the wait would have ended in that step and not
        // in PullStep.
        Assert.Equal(FTUETutorialPopup.PullStep, Popup!.CurrentStepIndex);
    }

    /// <summary>The line still ends on the ball: he would miss it again the same way.</summary>
    [Fact]
    public void AfterAMissHeHasToTurnTheCueBeforeItGoesOn()
    {
        Choose(hasNewControls: false);
        GoTo(FTUETutorialPopup.AimStep);
        // This is 2.6 degrees beyond GoodAim: near enough for the lesson to go on to pulling, too
        // far for the ball to drop.
        hands.Aim(18.8f);
        WaitForStep(FTUETutorialPopup.PullStep);
        hands.Pull(0.5f);
        WaitForStep(FTUETutorialPopup.AimStep);
        Assert.Equal(LocalizationKeys.FTUE_TUTORIAL_STEP2_LABEL_MISS.Localize(), Speech);
        // Time alone must not bring him on, even though the cue still points at a legal ball. Only
        // the turn below does.
        game.Pass(5);
        Assert.Equal((FTUETutorialPopup.AimStep, true), (Popup!.CurrentStepIndex, ControlVariables.Instance.isAimingAtLegalBall.Value));

        hands.Aim(FirstShotHands.GoodAim);
        WaitForStep(FTUETutorialPopup.PullStep);
        hands.Pull(0.5f);
        game.StepUntil(StateIdentifier.WinState.IsOpen, 20);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheWhiteBallComesBackAndTheCoachSaysSo(bool hasNewControls)
    {
        Choose(hasNewControls);
        GoTo(FTUETutorialPopup.PullStep);
        // Remembered before the shot, as the white ball must come back to exactly this place.
        var place = TableVariables.Instance.cueBall.Value!.Position;
        var match = GameplayService.Instance.CurrentMatch!;
        match.OnBeforeTakeShot();
        // The difference of the two points is the direction from the white ball to the corner, so
        // it is the white one that drops. The shot is taken on the match itself, without the cue.
        match.TakeShot(PlayedLevel.BottomRight - place, default, 0.4f);

        WaitForStep(FTUETutorialPopup.AimStep);
        Assert.Equal(LocalizationKeys.FTUE_TUTORIAL_STEP2_LABEL_POT.Localize(), Speech);
        Assert.Equal(place, TableVariables.Instance.cueBall.Value!.Position);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void WhoeverTakesTheOtherControlsGoesOnWithThem(int step)
    {
        GoTo(step);
        // From whichever step he was in, each change brings the lesson to TurnStep without any
        // click, so also from step 0, and also when he changes back.
        foreach (var hasNewControls in new[] { false, true, false })
        {
            Choose(hasNewControls);
            WaitForStep(FTUETutorialPopup.TurnStep);
        }

        GoTo(FTUETutorialPopup.PullStep);
        Choose(hasNewControls: true);
        // The change has thrown the lesson back, so the way to PullStep is walked a second time,
        // now with the new controls.
        GoTo(FTUETutorialPopup.PullStep);
        // Ends the lesson from outside while it still waits for a pull. What it had taken from the
        // player must be given back all the same.
        FTUETrackers.CompleteAll();
        game.Pass(1);

        AssertNothingIsTaken();
        // Far from GoodAim, so it shows that the cue turns freely again. The remainder brings the
        // angle into -180 to 180: 330 is read as -30.
        hands.Aim(-30);
        Assert.Equal(-30, MathF.IEEERemainder(CueVariables.Instance.currentCueAngle.Value, 360), 0.3f);
    }

    [Fact]
    public void EscOpensTheMenuAndTheLessonWaits()
    {
        // The rounds build on each other: GoTo goes on from the step in which the last round
        // closed the menu.
        for (var step = 0; step <= FTUETutorialPopup.PullStep; step++)
        {
            GoTo(step);
            Player.Tap(KeyCode.Escape);
            game.Pass(0.5);
            Assert.True(StateIdentifier.InGameMenuState.IsFocused());
            // The angle is compared over a second of open menu, in which the lesson must not turn
            // the cue.
            var angle = CueVariables.Instance.currentCueAngle.Value;
            game.Pass(1);
            Assert.Equal(angle, CueVariables.Instance.currentCueAngle.Value);
            Player.Tap(KeyCode.Escape);
            game.Pass(0.5);
            Assert.Equal(step, Popup!.CurrentStepIndex);
        }
    }

    /// <summary>On the map he can look around. The lesson begins anew where it belongs, also in the next run.</summary>
    [Fact]
    public void WhoeverLeavesFindsTheMapAndTheLessonInTheFirstLevel()
    {
        GoTo(FTUETutorialPopup.PullStep);
        LevelCommands.Instance.leave.Execute();
        game.StepUntil(() => StateIdentifier.SagaMapState.IsFocused() && !BlackOverlayService.Instance.IsBlockingInput);
        // The lesson ended in the middle of a step, so its marks on the shared variables have to
        // be gone on the map.
        Assert.True(ControlVariables.Instance.canShowCueFrame.Value);
        Assert.False(MatchVariables.Instance.isShowingFTUEVariable.Value);

        Player.Tap(KeyCode.Return);
        game.StepUntil(StateIdentifier.InfoPopupState.IsFocused);
        game.Pass(1);
        Application.Scenes.FindAll<LevelInfoPopup>().Single().OnPlayButtonClicked();
        GoTo(FTUETutorialPopup.PullStep);
        // Killed in the middle of the lesson, before it is complete. The next start must therefore
        // show it again, from a step that GoTo can begin with.
        game.Kill();

        GameStart.Play();
        GoTo(FTUETutorialPopup.PullStep);
        hands.Pull(0.6f);
        game.StepUntil(StateIdentifier.WinState.IsOpen, 20);
        Assert.Empty(Leftovers.FindListeners());
    }

    /// <summary>He clicks twice, presses Esc, changes the window, and leaves in the middle of anything.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void NothingThatHeDoesBreaksIt(int seed)
    {
        // The seed makes a round of chances repeatable, so a failing case fails again in the same
        // way.
        var random = new Random(seed);
        Choose(random.Next(2) == 0);
        for (var round = 0; round < 6; round++)
        {
            // The upper bound is exclusive: ReleaseStep itself is never drawn.
            GoTo(random.Next(FTUETutorialPopup.ReleaseStep));
            hands.Follow(Popup!.CurrentStepIndex);
            hands.Click();
            hands.Click();
            Player.Tap(KeyCode.Escape);
            // Between 0 and 0.4 seconds, so what follows may strike in the middle of an animation
            // or before anything has moved.
            game.Pass(random.Next(5) * 0.1);
            Application.Screen.Resize(random.Next(900, 2000), random.Next(700, 1100));
            Options.SetPowerBarLocation(random.Next(2));
            Options.SetPowerBarOrientation(random.Next(2));
            game.Pass(random.Next(5) * 0.1);
            // Starts the same level again out of whatever state the round has left, be it an open
            // menu or a running shot.
            new JumpToLevelCommand(WorldLayoutService.Instance.WorldLayoutData!.GetLevel(0)!).Execute();
            game.Pass(random.Next(3) * 0.1);
        }

        // After all rounds the lesson must still be playable to its end and leave nothing behind.
        GoTo(FTUETutorialPopup.PullStep);
        hands.Pull(0.6f);
        game.StepUntil(StateIdentifier.WinState.IsOpen, 20);
        game.Pass(1);
        AssertNothingIsTaken();
        Assert.Empty(Leftovers.FindListeners());
    }

    /// <summary>
    /// Called both before the lesson's first step and in the middle of it, where it makes the
    /// lesson start over at TurnStep.
    /// </summary>
    private static void Choose(bool hasNewControls)
    {
        Options.SetControlsTypeSetByUser(true);
        Options.SetNewControlsSetByUser(hasNewControls);
    }

    private static void AssertCoachCoversNothing(bool hasNewControls)
    {
        // The power control differs by kind: the slider with the new controls, the cue frame with
        // the classic ones. Single fails if the scene doesn't hold exactly one.
        var control = Player.AreaOf(hasNewControls ? Application.Scenes.FindAll<InGameCuePowerController>().Single().Node : Application.Scenes.FindAll<CueFrame>().Single().Node);
        var coach = Application.Scenes.FindAll<Coach>().Single();
        Assert.False(Player.AreaOf(coach.man.Node).Overlaps(control), "The coach stands before it.");
        Assert.False(Player.AreaOf(coach.bubble.Node).Overlaps(control), "His words lie over it.");
    }

    /// <summary>
    /// Needs exactly one coach in the scene and throws otherwise, so it is read only while the
    /// lesson shows.
    /// </summary>
    private static string Speech => Application.Scenes.FindAll<Coach>().Single().bubble.text.Text;

    private static void AssertNothingIsTaken()
    {
        Assert.False(MatchVariables.Instance.blockGameplayInput.Value);
        Assert.True(ControlVariables.Instance.canShowCueFrame.Value);
        // The wheel is checked only where the scene has one. It has to be switched on and at full
        // size.
        if (Application.Scenes.FindNode("Aim wheel") is { } wheel)
        {
            Assert.Equal((true, Vector3.One), (wheel.GetComponent<InGameAimWheelController>()!.Enabled, wheel.Rect.LocalScale));
        }
    }

    /// <summary>Does what the coach says until he has come there.</summary>
    private void GoTo(int step)
    {
        // Gives a change made just before, such as other controls or a new level, time to reach
        // the popup. Otherwise the loop could start from an outdated step.
        game.Pass(0.5);
        game.StepUntil(() => Popup is { CurrentStepIndex: >= 0 } && !BlackOverlayService.Instance.IsBlockingInput, 30);
        // Starts where the lesson stands, so steps already done aren't repeated. If it is already
        // past the wanted step, nothing is done and the wait below fails.
        for (var i = Popup!.CurrentStepIndex; i < step; i++)
        {
            WaitForStep(i);
            hands.Follow(i);
        }

        WaitForStep(step);
    }

    /// <summary>And until the player can act.</summary>
    private void WaitForStep(int step)
    {
        // A missing popup counts as a wrong step, since null differs from any number. The game
        // advances one step per round, for at most 20 seconds of its RealNow.
        for (var end = Application.Time.RealNow + 20; Popup?.CurrentStepIndex != step || BlackOverlayService.Instance.IsBlockingInput; game.Step())
        {
            Assert.True(Application.Time.RealNow < end, $"It stays at step {Popup?.CurrentStepIndex} and doesn't come to {step}.");
        }

        game.Pass(1.5);
        // Checked again after the pause: a step that only flashes by doesn't count as reached.
        Assert.Equal(step, Popup!.CurrentStepIndex);
    }
}
