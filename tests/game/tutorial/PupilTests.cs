/*
 * Plays a new game from its start to the match at index 12 and checks that no lesson comes twice
 * or holds the player up. The test's loop looks at the game again and again: Follow obeys an open
 * lesson until its step changes, and GoOn does one thing to get ahead when there is none.
 * NoteLesson hears of the states as they are entered and fills the list that is checked for
 * repeats at the end. Patience limits one step and LongestTime the whole run, so a game that hangs
 * fails with a message instead of looping for ever.
 */
using System.Numerics;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Tutorial;

/// <summary>A new player who does only what the coach says. What lies between two lessons he wins at once.</summary>
public sealed class PupilTests : IDisposable
{
    /// <summary>
    /// An index that counts from 0, as the 5 in Play does for level 6.
    /// </summary>
    private const int LastLevel = 12;

    /// <summary>In seconds. A lesson that takes longer holds him.</summary>
    private const double Patience = 15;

    /// <summary>For all of it.</summary>
    private const double LongestTime = 600;

    private readonly HeadlessGame game = new();
    private readonly List<string> lessons = [];

    private static MatchState MatchState => GameplayService.Instance.CurrentMatchState;

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    private static Rackmoor.Match? Match => GameplayService.Instance.CurrentMatch;

    /// <summary>
    /// A popup that is closing may still be in the scene, so only open ones count. Two open lessons
    /// at once make this throw and fail the test.
    /// </summary>
    private static FTUEPopup? Lesson => Application.Scenes.FindAll<FTUEPopup>().SingleOrDefault(popup => popup.StateIdentifier.IsOpen());

    public void Dispose() => game.Dispose();

    /// <param name="stars">For each of his wins: more of them bring the first prize sooner.</param>
    /// <param name="hasNewControls">Else the classic ones.</param>
    [Theory]
    [InlineData(2, false)]
    [InlineData(3, true)]
    public void HeIsTaughtEachThingOnce(int stars, bool hasNewControls)
    {
        GameStart.Play();
        // The choice of controls is marked as the player's own before he shoots, so that the whole
        // run uses the kind asked for.
        PlayerDataService.Instance.PlayerData.Options.SetControlsTypeSetByUser(true);
        PlayerDataService.Instance.PlayerData.Options.SetNewControlsSetByUser(hasNewControls);
        StateMachine.SubscribeToAnyStateEnter(NoteLesson);
        // Ends only when the last level is reached, its match is ready and no lesson is left open
        // in it.
        while (Profile.CurrentLevelNumberIndex < LastLevel || Match is not { IsReadyToPlay: true } || Lesson is not null)
        {
            if (Lesson is { } lesson)
            {
                Follow(lesson);
            }
            else
            {
                GoOn(stars);
            }

            // Lets time pass even when nothing could be done, so that the limit below is reached
            // in the end.
            game.Pass(0.2);
            Assert.True(Application.Time.RealNow < LongestTime, $"He got stuck at level {Profile.DisplayCurrentLevelNumber}, at {StateMachine.Instance.OpenStates.LastOrDefault()?.name}, after {string.Join(", ", lessons)}.");
        }

        // Distinct keeps the first of equal names: A, B, A would become A, B and differ from the
        // list.
        Assert.Equal(lessons.Distinct(), lessons);

        // There is no desktop to show reminders on.
        Assert.Equal([FTUETracker.FtueNotificationsTracker], FTUETracker.Values.Items.Where(lesson => !lesson.IsComplete));
        Assert.Equal("Pupil", Profile.DisplayName);
    }

    private void NoteLesson(StateIdentifier state)
    {
        if (state.name.StartsWith("Ftue", StringComparison.Ordinal))
        {
            lessons.Add(state.name);
        }
    }

    private void Follow(FTUEPopup lesson)
    {
        var (name, step) = (lesson.StateIdentifier.name, lesson.CurrentStepIndex);
        // The step is fixed on entry, so the time allowed starts afresh with the next one. Exists
        // is asked first, because the popup may be gone after the last action.
        for (var end = Application.Time.RealNow + Patience; lesson.Exists() && lesson.CurrentStepIndex == step && Lesson == lesson;)
        {
            Assert.True(Application.Time.RealNow < end, $"{name} hangs at step {step}.");
            // The tutorial's first step needs only a click. After it the player has to turn, aim
            // and pull by himself.
            if (lesson is FTUETutorialPopup && step > 0)
            {
                LearnToShoot(step);
            }
            else
            {
                DoWhatHeSays();
            }

            game.Pass(0.3);
        }
    }

    private void DoWhatHeSays()
    {
        // The order counts: a field, a ball to drag or a pointing hand asks for something special,
        // and a plain click is right only when there is none of them.
        if (Application.Scenes.FindAll<TextField>().SingleOrDefault(text => text.IsEditing) is { } name)
        {
            // Types only into an empty field. If Return did not work the first time, the next
            // round must not make it "PupilPupil".
            Player.Type(name.Text.Length == 0 ? "Pupil" : "");
            Player.Tap(KeyCode.Return);
        }
        else if (BoosterVariables.Instance.isMoveCueBallActive.Value)
        {
            DragWhiteBall();
        }
        else if (Application.Scenes.FindAll<UIPointer>().SingleOrDefault() is { } hand)
        {
            Player.Click(Player.CentreOf(hand.Node));
        }
        else if (StateIdentifier.TournamentsIntroductionPopupState.StateSceneNode is { } tournaments)
        {
            ClickWidestButton(tournaments);
        }
        else
        {
            Player.Click(new Vector2(800, 500));
        }
    }

    private static void ClickWidestButton(SceneNode popup)
    {
        // MaxBy gives null when there are no buttons yet. Nothing is clicked then, and the caller
        // tries again in its next round.
        if (popup.GetComponentsInChildren<Button>().MaxBy(button => button.Node.Rect.Rect.Width) is { } button)
        {
            Player.Click(button.Node);
        }
    }

    private void LearnToShoot(int step)
    {
        var ball = TableVariables.Instance.cueBall.Value!.Position;
        // When a case's condition fails, because the hand has no place or the cue isn't there yet,
        // nothing happens and Follow comes back 0.3 seconds later.
        switch (step)
        {
            case FTUETutorialPopup.TurnStep when Application.Scenes.FindAll<GuidingHand>().Single().Place is { } place:
                Drag(place, place + new Vector2(0, 30));
                break;
            case FTUETutorialPopup.AimStep:
                // From there the yellow ball's arrow leads into the pocket.
                var (sin, cos) = MathF.SinCos(float.DegreesToRadians(16.2f));
                // At 16.2 degrees the point lies about 96 to the side of the ball and 28 along y,
                // in table units, before it becomes a pixel.
                Player.Click(Player.PixelOf(ball + 100 * new Vector2(cos, sin)));
                break;
            case FTUETutorialPopup.PullStep when ControlVariables.Instance.pulledCue.Value is { } cue:
                var knob = cue.Position.AsVector2();
                Drag(knob, knob - new Vector2(0, 200));
                break;
        }
    }

    private void DragWhiteBall()
    {
        var from = TableVariables.Instance.cueBall.Value!.Position;
        Drag(Player.PixelOf(from), Player.PixelOf(from + new Vector2(0, 10)));
    }

    private void Drag(Vector2 from, Vector2 to)
    {
        Player.Press(from);
        // The press gets a step of its own, so that the game sees it before the pointer has moved.
        // Otherwise there would be no drag from this place.
        game.Step();
        Player.Move(to);
        game.Pass(0.2);
        Player.Release(to);
    }

    private void GoOn(int stars)
    {
        // Acts on the topmost state only, and not while the overlay blocks input. A state not
        // named below is left alone, and LongestTime then reports where he got stuck.
        if (StateMachine.Instance.OpenStates is not [.., var top] || BlackOverlayService.Instance.IsBlockingInput)
        {
            return;
        }

        // Once the win is set the match is no longer ongoing, so the rounds that follow don't win
        // it again while it ends.
        if (top == StateIdentifier.GameplayState && Match is { IsReadyToPlay: true } && MatchState == MatchState.Ongoing)
        {
            Play(stars);
        }
        else if (top == StateIdentifier.SagaMapState)
        {
            Player.Tap(KeyCode.Return);
        }
        else if (top == StateIdentifier.WinState)
        {
            Player.Click(Application.Scenes.FindNode("Next")!);
        }
        else if (top == StateIdentifier.InfoPopupState || top == StateIdentifier.StarRoadRewardState)
        {
            ClickWidestButton(top.StateSceneNode!);
        }
        else if (top == StateIdentifier.OpenBoxState)
        {
            Player.Click(new Vector2(800, 450));
        }
        else if (top == StateIdentifier.CueRoomState || top == StateIdentifier.StarRoadState || top == StateIdentifier.CityUnlockPrizePopupState || top == StateIdentifier.MainMenuPromoPopupState)
        {
            Player.Tap(KeyCode.Escape);
        }
    }

    private void Play(int stars)
    {
        if (!FTUETracker.FtueForcedUndoTracker.IsComplete && Profile.CurrentLevelNumberIndex == 5)
        {
            // Only who misses is taught to take it back.
            Match!.OnBeforeTakeShot();
            Match.TakeShot(new(-1, 0), default, 0.05f);
            game.StepUntil(() => Lesson is not null, 30);
            return;
        }

        // The progression counts from 0: 2 stars take the score at index 1, 3 stars the one at
        // index 2.
        ScoreVariables.Instance.currentScore.Value = LevelVariables.Instance.currentLevel.Value!.ScoreProgression[stars - 1];
        // Uses up the turns that are left. Score and turns have to stand before the state below
        // starts the win.
        TotalTurnsRule.CurrentTurn.Value += MatchVariables.Instance.currentRuleset.Value!.TurnRule.RemainingTurns();
        GameplayService.Instance.SetCurrentMatchState(MatchState.PrepareWin);
    }
}
