/*
 * Checks the lessons a player meets on the saga map and in the screens reached from it. For each
 * test the constructor starts a game, marks the tutorial as done and waits for the map. From there
 * WinFirstLevel leads to the first visit, and Begin starts another lesson by its name on the
 * lessons page. WaitForStep and WaitForCard hold a test until a popup or level card is there and a
 * moment has passed, so they belong before the next click. Results are read from the trackers, the
 * wallet, the profile and what the bar shows.
 */
using System.Numerics;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Tutorial;

/// <summary>What a new player learns between his matches.</summary>
public sealed class LessonsOnTheMapTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public LessonsOnTheMapTests()
    {
        GameStart.Play();
        // Done before the wait for the map, so that the tutorial does not stand between a new
        // player and the lessons tested here.
        FTUETracker.FtueTutorialTracker.MarkComplete();
        WaitForMap();
    }

    private static SagaMap Map => SagaMapService.Instance.SagaMapInstance!;

    private static ShopButtonsGUI Bar => Application.Scenes.FindAll<ShopButtonsGUI>().Single();

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    public void Dispose() => game.Dispose();

    [Fact]
    public void AfterHisFirstWinHeSeesTheMapAndGetsWhatHeSetsOutWith()
    {
        // Taken before the win and compared at the end: the visit only shows the coins flying in,
        // and the wallet must not change through it.
        var coins = TestWallet.GetAmount(ProductIds.Coins);
        WinFirstLevel();
        var lesson = FTUETracker.FtueFirstTimeInSagamapTracker;
        WaitForStep(lesson, 0);
        Assert.Equal(0, Bar.GetComponent<CanvasGroup>()!.Alpha);

        // In step 0 the map travels far away and comes back without a click. Step 1 may begin only
        // when it has returned to its start.
        game.StepUntil(() => Map.scrollRect.Left > 3000);
        WaitForStep(lesson, 1);
        Assert.Equal(0, Map.scrollRect.Left, 0.1f);
        Click();
        WaitForStep(lesson, 2);
        // The card of the next level must wait for the last click, or it would lie over the
        // lesson.
        Assert.False(StateIdentifier.InfoPopupState.IsOpen());
        Click();
        WaitForCard("Level_02");
        Assert.True(lesson.IsComplete);
        // The bar was invisible at step 0. Now it must be opaque and show 1000 coins, grouped with
        // a no-break space, and 5 lives.
        Assert.Equal((1, "1\u00A0000", "5"), (Bar.GetComponent<CanvasGroup>()!.Alpha, Bar.currencyNode.GetComponent<Counter>()!.Text, Bar.livesGUI.livesAmountText!.Text));
        Assert.Equal(coins, TestWallet.GetAmount(ProductIds.Coins));
    }

    /// <summary>While clouds hide the map, when it is far off, on the way back, and while the coins fly.</summary>
    [Theory]
    [InlineData(0, 0.2)]
    [InlineData(0, 1.3)]
    [InlineData(0, 1.5)]
    [InlineData(0, 1.7)]
    [InlineData(0, 2.5)]
    [InlineData(2, 0.8)]
    public void WhoeverSkipsTheFirstVisitFindsTheMapAsItIs(int step, double seconds)
    {
        WinFirstLevel();
        // Step 0 passes by itself, so it gets no click. With step 2 the loop clicks at 1 and at 2,
        // and the second of these ends the lesson and sends off the coins.
        for (var i = 0; i <= step; i++)
        {
            WaitForStep(FTUETracker.FtueFirstTimeInSagamapTracker, i);
            if (i > 0)
            {
                Click();
            }
        }

        game.Pass(seconds);
        Player.Tap(KeyCode.Escape);
        WaitForCard("Level_02");
        // Time for anything the skip failed to stop. A late animation would disturb the bar or the
        // map before the checks.
        game.Pass(1.5);
        Assert.Equal((1, "1\u00A0000", "5"), (Bar.GetComponent<CanvasGroup>()!.Alpha, Bar.currencyNode.GetComponent<Counter>()!.Text, Bar.livesGUI.livesAmountText!.Text));
        Assert.Equal(0, Map.SideOfPin);
    }

    [Fact]
    public void AGameThatDiesInTheFirstVisitShowsItAgainAndGivesNothingTwice()
    {
        WinFirstLevel();
        WaitForStep(FTUETracker.FtueFirstTimeInSagamapTracker, 1);
        Click();
        WaitForStep(FTUETracker.FtueFirstTimeInSagamapTracker, 2);
        Click();
        // The last click has been made and the coins are under way when the game dies.
        game.Pass(1);
        game.Kill();

        GameStart.Play();
        // Waits for step 1 straight away, since step 0 leads there without a click. Exactly 1000
        // coins show that the first gift was not repeated.
        WaitForStep(FTUETracker.FtueFirstTimeInSagamapTracker, 1);
        Assert.Equal(1000, TestWallet.GetAmount(ProductIds.Coins));
    }

    [Fact]
    public void TheFirstPrizeIsFetchedAndTheNextLevelWaitsForThat()
    {
        Begin("First prize");
        // Both come after Begin, so that whatever its command has set up, these two lessons are
        // still to be learnt when the prize is ready.
        FTUETracker.FtueStarRoadCollectTracker.MarkIncomplete();
        FTUETracker.FtueStarRoadTracker.MarkIncomplete();
        var coins = TestWallet.GetAmount(ProductIds.Coins);

        Click();
        WaitForStep(FTUETracker.FtueStarRoadCollectTracker, 0);
        Assert.True(FTUETracker.FtueStarRoadReadyTracker.IsComplete);
        Click();
        game.StepUntil(StateIdentifier.StarRoadRewardState.IsFocused);
        game.Pass(1.5);
        Player.Click(StateIdentifier.StarRoadRewardState.StateSceneNode!.GetComponentInChildren<Button>()!.Node);
        game.Pass(0.5);
        Assert.Equal(coins + 100, TestWallet.GetAmount(ProductIds.Coins));
        Assert.True(FTUETracker.FtueStarRoadCollectTracker.IsComplete);
        // This lesson was marked incomplete above and is never followed here. Fetching the prize
        // has to complete it too.
        Assert.True(FTUETracker.FtueStarRoadTracker.IsComplete, "He knows the road now.");
        Assert.True(StateIdentifier.StarRoadState.IsFocused());

        // The next card may come only once the road is closed. Until here the road had the focus.
        Player.Tap(KeyCode.Escape);
        WaitForCard("Level_04");
    }

    /// <summary>He may click the button or anything else, or go on with Esc.</summary>
    [Theory]
    [InlineData(true, true)]
    [InlineData(false, false)]
    [InlineData(null, false)]
    public void TheCueRoomsButtonIsLentAndComesBack(bool? isButtonClicked, bool leadsToRoom)
    {
        Begin("Cue button");
        var button = UIMark.Find(UITag.CueRoomEntry)!.Node;
        // Measured while the button is lent to the popup. The same area at the end shows that it
        // neither jumped when lent nor when given back.
        var place = Player.AreaOf(button);
        FTUETracker.FtueCueRoomTracker.MarkIncomplete();
        Assert.NotNull(button.GetComponentInParent<FTUEPopup>());

        // Null stands for Esc, true for a click on the button and false for a click elsewhere.
        // Only the button leads to the cue room, the others to the next level's card.
        if (isButtonClicked is null)
        {
            Player.Tap(KeyCode.Escape);
        }
        else
        {
            Player.Click(isButtonClicked.Value ? Player.CentreOf(button) : new(800, 500));
        }

        game.Pass(1);
        Assert.True(FTUETracker.FtueCueRoomEntryTracker.IsComplete);
        Assert.Equal(leadsToRoom, StateIdentifier.FtueCueRoomState.IsFocused());
        Assert.Equal(!leadsToRoom, StateIdentifier.InfoPopupState.IsFocused());
        Assert.Null(button.GetComponentInParent<FTUEPopup>());
        Assert.Equal(place, Player.AreaOf(button));
    }

    [Fact]
    public void APlayerSaysHisNameAndChangesItLater()
    {
        Begin("Name");
        game.StepUntil(IsTyping);
        // Blanks at the start are dropped, signs such as ".-" are refused, and a run of blanks
        // becomes one. "J o " has 4 characters, so of the 8 digits 6 fit into the limit of 10.
        foreach (var (typed, taken) in new[] { ("  ", ""), ("J", "J"), (".-", "J"), ("  o  ", "J o "), ("12345678", "J o 123456") })
        {
            Player.Type(typed);
            game.Step();
            Assert.Equal(taken, NameField.Text);
        }

        Erase();
        // The blank at the end does not count, so this is a name of one letter and Return must not
        // accept it.
        Player.Type("J ");
        Player.Tap(KeyCode.Return);
        game.Pass(0.3);
        Assert.True(IsTyping() && Error.IsActive, "One letter is too short.");

        // The name is saved as "Jo" and not as "J Jo", so the refused text must give way to the
        // new one.
        Player.Type("Jo ");
        game.Step();
        Assert.False(Error.IsActive);
        Player.Tap(KeyCode.Return);
        WaitForStep(FTUETracker.FtuePickYourNameTracker, 1);
        Assert.Equal("Jo", Profile.DisplayName);
        Assert.Contains(Application.Scenes.FindAll<Label>(), label => label.Text == "Hey there, Jo!");
        WaitForCard("Level_10");

        Player.Tap(KeyCode.Escape);
        game.Pass(0.5);
        StateIdentifier.PlayerProfileState.Enter();
        game.Pass(0.5);
        StateIdentifier.PickNameInputPopupState.Enter();
        game.StepUntil(IsTyping);
        Assert.Equal("Jo", NameField.Text);
        Player.Type("Ann");
        // Esc throws away what was typed: the profile must still say "Jo".
        Player.Tap(KeyCode.Escape);
        game.Pass(0.5);
        Assert.True(StateIdentifier.PlayerProfileState.IsFocused());
        Assert.Equal("Jo", Profile.DisplayName);
    }

    /// <summary>But his first tournament begins now.</summary>
    [Fact]
    public void WhoHasWonTwentyLevelsBeforeThereWereLessonsLearnsOfTournamentsOnly()
    {
        // Takes back what the constructor did, so that the profile looks like one from a player
        // who never had a lesson.
        FTUETracker.FtueTutorialTracker.MarkIncomplete();
        Profile.SetMaximumUnlockedLevel(20);
        Profile.SetCurrentLevelNumber(20);
        Profile.SetTotalStars(50);
        PlayerDataService.Instance.PlayerData.MetaGame.StarRoadData.SetStarRoadCollectedPrizeId(1);
        // Takes the gift of the day beforehand, so that it can't come between the start and the
        // tournament popup.
        HeadlessGame.TakeDailyGift();
        // The next start has to find the profile set up above, so the game is closed properly and
        // not killed.
        game.Close();

        GameStart.Play();
        game.StepUntil(StateIdentifier.TournamentsIntroductionPopupState.IsFocused, 20);
        game.Pass(1);
        Player.Tap(KeyCode.Escape);
        game.Pass(3);
        Assert.True(StateIdentifier.SagaMapState.IsFocused());
        // Lessons may remain incomplete, but none of those may still want to be shown.
        Assert.DoesNotContain(FTUETracker.Values.Items, lesson => !lesson.IsComplete && lesson.ShouldShowFTUE());
    }

    private static TextField NameField => Application.Scenes.FindAll<TextField>().Single(text => text.Node.GetComponentInParent<PickNameInputPopup>() is not null);

    private static SceneNode Error => NameField.Node.GetComponentInParent<PickNameInputPopup>()!.errorText;

    /// <summary>
    /// The order matters: without the popup there is no such field, and Single in NameField would
    /// throw.
    /// </summary>
    private static bool IsTyping() => StateIdentifier.PickNameInputPopupState.IsOpen() && NameField.IsEditing;

    private void Erase()
    {
        // The field holds at most 10 characters, so 12 strokes empty it whatever was typed.
        for (var i = 0; i < 12; i++)
        {
            Player.Tap(KeyCode.Backspace);
            game.Step();
        }
    }

    private void Begin(string name)
    {
        // Single throws when the page has no command of this name or more than one, so a renamed
        // lesson is noticed here.
        var command = LessonsPage.Create().Commands.OfType<LessonCommand>().Single(command => command.name == name);
        command.Execute();
        WaitForStep(command.lesson(), 0);
    }

    private void WinFirstLevel()
    {
        new JumpToLevelCommand(WorldLayoutService.Instance.WorldLayoutData!.GetLevel(0)!).Execute();
        game.StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true }, 30);
        // The level is not played: setting this state makes the match run its way to the win
        // screen.
        GameplayService.Instance.SetCurrentMatchState(MatchState.PrepareWin);
        game.StepUntil(StateIdentifier.WinState.IsOpen, 20);
        game.Pass(5);
        Player.Click(Application.Scenes.FindNode("Next")!);
    }

    /// <summary>And a moment longer: then clicks count.</summary>
    private void WaitForStep(FTUEPopupTracker lesson, int step)
    {
        // Without a popup the index is null, which equals no step, so the wait goes on until the
        // lesson is really there.
        game.StepUntil(() => Popup.GetInstance<FTUEPopup>(lesson.popupState)?.CurrentStepIndex == step && !BlackOverlayService.Instance.IsBlockingInput, 30);
        game.Pass(0.6);
    }

    private void WaitForCard(string level)
    {
        game.StepUntil(StateIdentifier.InfoPopupState.IsFocused);
        // Fails when a card has opened for another level than the one that should come next.
        Assert.Equal(level, LevelVariables.Instance.intendedLevel.Value!.name);
        game.Pass(0.5);
    }

    private void WaitForMap() => game.StepUntil(() => StateIdentifier.SagaMapState.IsOpen() && !BlackOverlayService.Instance.IsBlockingInput, 30);

    private void Click()
    {
        Player.Click(new Vector2(800, 450));
        game.Step();
    }
}
