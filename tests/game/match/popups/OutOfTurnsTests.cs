/*
 * Plays a level of two turns in a headless game and follows what comes after the last shot: the
 * offer of more turns, the question whether to leave, the shop and the card of a loss. Most tests
 * call RunOut, which uses up both turns and waits for the offer, then go from popup to popup with
 * Click or the Esc key. The outcome is read from the match state, the turns left, the saved turns
 * and the two counters that the constructor ties to the leave and restart commands.
 */
using Korvelin.Economy.Lives;
using Korvelin.Localization;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Match;

/// <summary>What becomes of a match that has no turns left, and of one that the player wants to leave.</summary>
public sealed class OutOfTurnsTests : IDisposable
{
    /// <summary>
    /// Two turns, and a ball far from the cue ball, so that the soft shots along x = -60 use up
    /// turns without potting anything.
    /// </summary>
    private readonly PlayedLevel level = new(PlayedLevel.Level(new(-60, 0), 2, [new() { Number = 1, At = new(60, 20) }]));
    private readonly StateIdentifier question = StateIdentifier.LeaveConfirmationState;
    private readonly StateIdentifier offer = StateIdentifier.OutOfTurnsState;
    private readonly StateIdentifier lost = StateIdentifier.LosePopupState;
    private int left;
    private int restarted;

    private static TurnVariables Turns => TurnVariables.Instance;

    public OutOfTurnsTests()
    {
        var loading = StartUp.Instance.Load();
        level.Game.StepUntil(() => loading.IsCompleted);
        // The commands merely count, so a test can tell leaving from restarting while the level
        // stays open for its checks.
        LevelCommands.Instance.leave = new TestCommand(() => left++);
        LevelCommands.Instance.again = new TestCommand(() => restarted++);
        level.Match.outOfTurnsPopup = offer;
    }

    /// <summary>
    /// Is 1 before the first shot and grows as a turn begins, so it shows whether a turn was saved
    /// twice or not at all.
    /// </summary>
    private static int SavedTurns => MatchHistory.Instance.HistorySize;

    private int TurnsLeft => level.Match.Ruleset.TurnRule.RemainingTurns();

    public void Dispose() => level.Dispose();

    [Fact]
    public void BoughtTurnsAreGivenOnceAndTheMatchGoesOn()
    {
        RunOut();
        // A second popup that sells turns, put away.
        question.PopupBlueprint!.Create().IsActive = false;
        Click(offer, LocalizationKeys.CONSUMABLES_FREE.Localize());
        // The turns are credited at once, before the match is ongoing again: 0 left and 3 given.
        Assert.Equal(3, TurnsLeft);

        level.Game.StepUntil(() => level.State == MatchState.Ongoing);
        level.Game.Pass(1);
        // Three saved turns are the two that were played and the one that has now begun. A
        // modifier of 0 means that the display shows the true count.
        Assert.Equal((3, 0, 3), (TurnsLeft, Turns.turnsLeftVisualModifier.Value, SavedTurns));
        Assert.False(Turns.ongoingShot.Value || Popup.IsOpen(offer));

        GameplayService.Instance.RedoTurnSystem!.Redo();
        level.Game.StepUntil(() => !UndoVariables.Instance.isRedoTurnActive.Value);
        // Taking back the second shot returns its turn and keeps the bought ones: 3 + 1 = 4.
        Assert.Equal(4, TurnsLeft);
    }

    [Fact]
    public void TheLastShotCanBeTakenBackInPlaceOfBuying()
    {
        RunOut();
        Boosters.Instance.undo.Execute();
        level.Game.StepUntil(() => !UndoVariables.Instance.isRedoTurnActive.Value);
        // Of two turns played one comes back, and the history returns to the start of the second
        // turn.
        Assert.Equal((MatchState.Ongoing, 1, 2), (level.State, TurnsLeft, SavedTurns));
        Assert.False(Popup.IsOpen(offer) || level.Variables.isLostGame.Value);
    }

    [Fact]
    public void ATurnThatIsGivenBringsTheMatchBack()
    {
        new GiveExtraTurnCommand().Execute();
        // A turn given during play adds to the two of the level but begins no new one, so nothing
        // more is saved.
        Assert.Equal((3, 1), (TurnsLeft, SavedTurns));
        level.Shoot(new(-60, 50), 0.1f);
        RunOut();
        new GiveExtraTurnCommand().Execute();
        // The three turns are used by one shot here and two in RunOut. The gift then leaves 1 and
        // begins the fourth turn.
        Assert.Equal((MatchState.Ongoing, 1, 4), (level.State, TurnsLeft, SavedTurns));
        Assert.False(Popup.IsOpen(offer));
    }

    [Fact]
    public void WhoGivesUpIsAskedOnceMoreAndEscLeadsBack()
    {
        RunOut();
        // Takes away the three free packs and all but one of the 1000 coins, so staying has a
        // price that the player cannot pay and the shop opens instead.
        TestWallet.Debit(ProductIds.ExtraShots, 3);
        TestWallet.Debit(ProductIds.Coins, 999);
        Click(offer, LocalizationKeys.OUT_OF_TURNS_END.Localize());
        WaitFor(question);
        Assert.True(Popup.GetInstance<LeaveConfirmationPopup>(question)!.price.IsActive);
        Click(question, LocalizationKeys.LEAVE_CONFIRMATION_KEEP.Localize());
        // The one coin is still there: the failed purchase charged nothing.
        Assert.Equal((MatchState.LossOutOfTurns, 1), (level.State, TestWallet.GetAmount(ProductIds.Coins)));

        // The shop lies over the question, and leads back to it.
        var shop = StateIdentifier.ShopPopupState;
        level.Game.StepUntil(() => shop.IsFocused() && shop.StateSceneNode!.GetComponent<CanvasGroup>()!.Alpha == 1);
        Assert.True(shop.StateSceneNode!.GetComponent<Canvas>()!.SortingOrder > Popup.GetInstance<LeaveConfirmationPopup>(question)!.Node.GetComponentInParent<Canvas>()!.SortingOrder);
        Player.Tap(KeyCode.Escape);
        level.Game.StepUntil(question.IsFocused);

        Player.Tap(KeyCode.Escape);
        WaitFor(offer);
        // Esc on the offer counts as giving up, so it raises the question again instead of closing
        // the match.
        Player.Tap(KeyCode.Escape);
        Click(question, LocalizationKeys.LEAVE_CONFIRMATION_LEAVE.Localize());
        // Leaving after a loss runs the leave command once and keeps the state of the loss; it
        // does not turn into Quit.
        Assert.Equal((1, MatchState.LossOutOfTurns), (left, level.State));
    }

    /// <summary>Without a life the card that offers one lies over the question.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoHasLostCanTryAgainFromTheSameCard(bool hasLife)
    {
        RunOut();
        // Debits nothing, or every life that the player has.
        TestWallet.Debit(ProductIds.Life, hasLife ? 0 : (int)LivesService.Instance.LivesAmount);
        Click(offer, LocalizationKeys.OUT_OF_TURNS_END.Localize());
        Click(question, LocalizationKeys.INGAME_MENU_RESTART.Localize());
        level.Game.Pass(1);
        // The restart command runs in both cases. Without a life the question stays open beneath
        // the card, so the player can come back to it.
        Assert.Equal((1, 0, MatchState.LossOutOfTurns, !hasLife), (restarted, left, level.State, Popup.IsOpen(question)));
    }

    [Fact]
    public void TheShopLiesOverWhatThePopupLifts()
    {
        var display = new Canvas();
        // The mark and the highlightable component are what the offer looks for when it lifts a
        // display above itself.
        new SceneNode("Display", Place.Fill()) { display, new UIMark(UITag.InMatchObjectiveHud), new HighlightableObject() }.Enter();
        RunOut();
        Assert.True(display.OverrideSorting);
        StateIdentifier.ShopPopupState.Enter();
        // While the shop is open the display has to drop back, or it would be drawn over the shop;
        // it rises again when the offer regains focus.
        level.Game.StepUntil(() => !display.OverrideSorting);
        StateIdentifier.ShopPopupState.Exit();
        level.Game.StepUntil(() => display.OverrideSorting);
        Assert.True(offer.IsFocused());
    }

    [Theory]
    [InlineData(1000, false)]
    [InlineData(10, true)]
    public void TheButtonThatBuysIsLockedUntilThePurchaseAnswers(int coins, bool isOpenAfterwards)
    {
        RunOut();
        TestWallet.Debit(ProductIds.ExtraShots, 3);
        // Debits 0 or 990, which leaves 1000 coins, enough for the turns, or 10, too few. With the
        // free packs gone the button has to charge coins.
        TestWallet.Debit(ProductIds.Coins, 1000 - coins);
        var buy = Popup.GetInstance<OutOfTurnsPopup>(offer)!.turnsTransactionCostLabel.Node.GetComponentInParent<Button>()!;
        buy.Click();
        // Checked before any frame has passed, so that a second click cannot start another
        // purchase.
        Assert.False(buy.IsOperable);
        level.Game.StepUntil(() => !WalletVariables.Instance.isBuying.Value);
        level.Game.Pass(3);
        // A purchase that succeeds closes the offer; one that fails leaves it open for another
        // try.
        Assert.Equal(isOpenAfterwards, Popup.IsOpen(offer));
    }

    /// <summary>No note comes over the offer: it has to say so itself.</summary>
    [Fact]
    public void ThePlayerHearsWhenHisCoinsDoNotReachForAnUndo()
    {
        RunOut();
        TestWallet.Debit(ProductIds.Undo, 3);
        TestWallet.Debit(ProductIds.Coins, 1000);
        Boosters.Instance.undo.Execute();
        level.Game.Step();
        // With neither undos nor coins left, the offer's own heading changes within one frame to
        // the text about missing coins.
        Assert.Equal(LocalizationKeys.SHOP_OUT_OF_COINS_TITLE.Localize(), Popup.GetInstance<OutOfTurnsPopup>(offer)!.getTurnsLabel.Text);
    }

    /// <summary>
    /// The frames between the two key presses let the second one fall at different moments while
    /// the question opens. The result must be the same for each.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(8)]
    [InlineData(12)]
    public void EscPressedTwiceInARowLeadsBackToTheOffer(int frames)
    {
        RunOut();
        Player.Tap(KeyCode.Escape);
        level.Game.Step(frames);
        Player.Tap(KeyCode.Escape);
        level.Game.Pass(1);
        Assert.Equal((true, false), (Popup.IsOpen(offer), Popup.IsOpen(question)));

        // Buying afterwards proves that the quick change left neither popup stuck.
        Click(offer, LocalizationKeys.CONSUMABLES_FREE.Localize());
        level.Game.StepUntil(() => level.State == MatchState.Ongoing);
        level.Game.Pass(1);
        Assert.False(Popup.IsOpen(offer) || Popup.IsOpen(question));
    }

    [Fact]
    public void TheOfferWaitsForAPlayerWhoIsAskedWhetherToLeave()
    {
        level.Shoot(new(-60, 50), 0.1f);
        // Strike returns while the balls still roll, so the question is already open when the last
        // turn runs out.
        level.Strike(new(-60, -50), 0.1f);
        question.Enter();
        level.Game.Pass(10);
        // Ten seconds later the match still counts as ongoing: the loss and its offer are held
        // back until the question is answered.
        Assert.Equal((true, false, MatchState.Ongoing), (Popup.IsOpen(question), Popup.IsOpen(offer), level.State));
        Click(question, LocalizationKeys.LEAVE_CONFIRMATION_KEEP.Localize());
        Click(offer, LocalizationKeys.CONSUMABLES_FREE.Localize());
        level.Game.StepUntil(() => level.State == MatchState.Ongoing);
        level.Game.Pass(1);
        Assert.False(Popup.IsOpen(offer));
    }

    [Fact]
    public void TurnsThatWerePaidForComeAlsoWhenEscClosesThePopupThatSoldThem()
    {
        // Gives the bought turns a display to fly to, so some time passes between the purchase and
        // their arrival.
        new SceneNode("Turns", Place.Fill()) { new Canvas(), new UIMark(UITag.TurnsDecreaseHud) }.Enter();
        RunOut();
        Click(offer, LocalizationKeys.OUT_OF_TURNS_END.Localize());
        // The free packs are untouched here, so staying takes one of them and needs no coins.
        Click(question, LocalizationKeys.LEAVE_CONFIRMATION_KEEP.Localize());
        Player.Tap(KeyCode.Escape);
        level.Game.Pass(3);

        // Closing the popup early loses nothing: three turns are credited, the next one is saved
        // and the display owes none.
        Assert.Equal((MatchState.Ongoing, 3, 3, 0), (level.State, TurnsLeft, SavedTurns, Turns.turnsLeftVisualModifier.Value));
        Assert.False(Popup.IsOpen(offer) || Popup.IsOpen(question));
    }

    [Fact]
    public void TurnsThatArePaidForWhileTheOfferComesBackAreNotSoldTwice()
    {
        new SceneNode("Turns", Place.Fill()) { new Canvas(), new UIMark(UITag.TurnsDecreaseHud) }.Enter();
        RunOut();
        TestWallet.Debit(ProductIds.ExtraShots, 3);
        Click(offer, LocalizationKeys.OUT_OF_TURNS_END.Localize());
        WaitFor(question);
        // Clicks directly, because the helper Click would step two frames and the Esc has to
        // follow at once.
        Player.Click(FindButton(question, LocalizationKeys.LEAVE_CONFIRMATION_KEEP.Localize()).Node);
        Player.Tap(KeyCode.Escape);
        // Below zero, the modifier holds back turns that are paid for but not yet shown.
        level.Game.StepUntil(() => Turns.turnsLeftVisualModifier.Value < 0);

        var buy = Popup.GetInstance<OutOfTurnsPopup>(offer)!.turnsTransactionCostLabel.Node.GetComponentInParent<Button>()!;
        // Looks at the button in every frame until the match resumes, since a single operable
        // frame would be enough to buy again.
        while (level.State == MatchState.LossOutOfTurns)
        {
            Assert.False(buy.IsOperable);
            level.Game.Step();
        }

        // Three turns and not six: one purchase went through.
        Assert.Equal((3, 0), (TurnsLeft, Turns.turnsLeftVisualModifier.Value));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EscWhileBoughtTurnsFlyAsksNobodyWhetherHeLeaves(bool isLifeFree)
    {
        new SceneNode("Turns", Place.Fill()) { new Canvas(), new UIMark(UITag.TurnsDecreaseHud) }.Enter();
        // With free lives nothing is at stake, and giving up would lead straight to the card of a
        // loss. That is why the last check looks for that card too.
        if (isLifeFree)
        {
            LivesService.Instance.AddInfiniteLives(60);
        }

        RunOut();
        Click(offer, LocalizationKeys.CONSUMABLES_FREE.Localize());
        Player.Tap(KeyCode.Escape);
        level.Game.Pass(3);

        Assert.Equal((MatchState.Ongoing, 3), (level.State, TurnsLeft));
        Assert.False(Popup.IsOpen(offer) || Popup.IsOpen(question) || Popup.IsOpen(lost));
    }

    [Fact]
    public void AWinWaitsForTheMenuAndStaysOneWhateverIsChosenThere()
    {
        // The test itself ends the flight of the remaining turns through OnFinished, so it can
        // hold the match in PrepareWin as long as it needs.
        level.FliesTurns = false;
        // The balls are placed so that one strike pots the only target ball and decides the match.
        level.Match.CurrentTable.RespotBall(level.CueBall, new(100, 45), RespotRule.AcceptCollision);
        level.Match.CurrentTable.RespotBall(level.Ball(1), new(112, 52.5f), RespotRule.AcceptCollision);
        level.Strike(level.Ball(1).Position, 0.3f, new(0, -1));
        question.Enter();
        level.Game.Pass(10);
        // The win is settled but goes no further while the question is open: the animation of the
        // remaining turns has not begun.
        Assert.Equal((true, MatchState.PrepareWin, null), (Popup.IsOpen(question), level.State, Turns.turnsLeftAnimation.Value));
        Click(question, LocalizationKeys.LEAVE_CONFIRMATION_LEAVE.Localize());
        level.Game.StepUntil(() => Turns.turnsLeftAnimation.Value is not null);

        // The turns that are left fly: the menu can be opened again.
        StateIdentifier.InGameMenuState.Enter();
        WaitFor(StateIdentifier.InGameMenuState);
        Turns.turnsLeftAnimation.Value!.OnFinished();
        // After a win both commands do nothing, not even ask, although the menu is open and the
        // turns have landed.
        new QuitMatchCommand().Execute();
        new ReplayLevelScript().Execute();
        level.Game.Pass(1);
        Assert.Equal((true, MatchState.PrepareWin), (Popup.IsOpen(StateIdentifier.InGameMenuState), level.State));
        StateIdentifier.InGameMenuState.Exit();
        level.Game.StepUntil(() => level.State == MatchState.Won);
        // Leave was chosen in the question, yet the match ends as won and the command never ran.
        Assert.Equal((0, 0), (left, restarted));
    }

    [Fact]
    public void OnlyAMatchThatIsUnderWayIsLeftWithAQuestion()
    {
        var (leave, replay) = (new QuitMatchCommand(), new ReplayLevelScript());
        // Before the first shot nothing can be lost, so the restart needs no answer.
        replay.Execute();
        Assert.Equal(1, restarted);
        level.Shoot(new(-60, 50), 0.1f);

        replay.Execute();
        Click(question, LocalizationKeys.LEAVE_CONFIRMATION_KEEP.Localize());
        level.Game.Pass(1);
        replay.Execute();
        Click(question, LocalizationKeys.INGAME_MENU_RESTART.Localize());
        level.Game.Pass(1);
        // One restart came before the shot and one was confirmed; the answer to stay added none.
        // Restarting leaves the state as it is, while leaving sets it to Quit.
        Assert.Equal((2, 0, MatchState.Ongoing), (restarted, left, level.State));

        leave.Execute();
        Click(question, LocalizationKeys.LEAVE_CONFIRMATION_LEAVE.Localize());
        Assert.Equal((2, 1, MatchState.Quit), (restarted, left, level.State));
    }

    /// <summary>
    /// The costs are listed in the order of the card: life, crown, points. A row without costs
    /// expects no question but the card of a loss.
    /// </summary>
    [Theory]
    [InlineData(false, false, 0, "-1 life")]
    [InlineData(false, true, 0, "-1 life", "Level 1")]
    [InlineData(true, true, 12, "Level 1", "-12")]
    [InlineData(false, true, 12, "-1 life", "Level 1", "-12")]
    [InlineData(true, false, 12, "-12")]
    [InlineData(true, false, 0)]
    public void WhoLeavesIsShownWhatItCostsAndNotAskedWhenItCostsNothing(bool isLifeFree, bool hasCrown, int points, params string[] costs)
    {
        if (isLifeFree)
        {
            LivesService.Instance.AddInfiniteLives(60);
        }

        GameplayService.Instance.IsCrownAtStake = () => hasCrown;
        GameplayService.Instance.FindPointsAtStake = () => points > 0 ? (Icons.Gift, points) : null;
        level.Shoot(new(-60, 50), 0.1f);

        new QuitMatchCommand().Execute();
        WaitFor(costs.Length > 0 ? question : lost);

        // The leave command has not run in either case: the question, or the card of the loss,
        // still waits for the player.
        Assert.Equal((costs.Length > 0 ? MatchState.Ongoing : MatchState.Quit, 0), (level.State, left));
        if (costs.Length > 0)
        {
            // Asked again, it still names everything once.
            question.Enter();
            var stakes = Popup.GetInstance<LeaveConfirmationPopup>(question)!.stakes;
            Assert.Equal(costs, stakes.GetComponentsInChildren<Label>().Select(label => label.Text));
            // One more child lies between two neighbouring costs: three costs make 2 * 3 - 1 = 5
            // children.
            Assert.Equal(2 * costs.Length - 1, stakes.Children.Count);
        }
    }

    /// <summary>The first shot has taken a life or none. What he has bought since, or what has run out, changes nothing.</summary>
    [Theory]
    [InlineData(false, false, "-1 life", "Level 1")]
    [InlineData(false, true, "-1 life", "Level 1")]
    [InlineData(true, false, "Level 1")]
    [InlineData(true, true, "Level 1")]
    [InlineData(false, false, "-1 life")]
    [InlineData(false, true, "-1 life")]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void WhatIsAtStakeIsSettledByTheFirstShot(bool wasLifeFree, bool isOutOfTurns, params string[] costs)
    {
        GameplayService.Instance.IsCrownAtStake = () => costs.Contains("Level 1");
        if (wasLifeFree)
        {
            LivesService.Instance.AddInfiniteLives(60);
            level.Shoot(new(-60, 50), 0.1f);
            // Ends the free lives after the shot. That shot was free, so leaving must still not
            // cost a life.
            LivesService.Instance.GetActiveModifiers().Clear();
        }
        else
        {
            level.Shoot(new(-60, 50), 0.1f);
            // Free lives that come after the shot do not give back the life it took.
            LivesService.Instance.AddInfiniteLives(60);
        }

        if (isOutOfTurns)
        {
            // Uses the second and last turn, so the question is reached through the offer and not
            // through the quit command.
            level.Shoot(new(-60, -50), 0.1f);
            Click(offer, LocalizationKeys.OUT_OF_TURNS_END.Localize());
        }
        else
        {
            new QuitMatchCommand().Execute();
        }

        WaitFor(costs.Length > 0 ? question : lost);
        // When nothing is at stake the question may never have been created; a missing popup then
        // counts as an empty list.
        Assert.Equal(costs, Popup.GetInstance<LeaveConfirmationPopup>(question)?.stakes.GetComponentsInChildren<Label>().Select(label => label.Text) ?? []);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoGivesUpForNothingIsAskedOnlyForACrown(bool hasCrown)
    {
        // Free lives rule out the cost of a life and leave the crown as the one thing that can be
        // at stake.
        LivesService.Instance.AddInfiniteLives(60);
        GameplayService.Instance.IsCrownAtStake = () => hasCrown;
        RunOut();
        Click(offer, LocalizationKeys.OUT_OF_TURNS_END.Localize());
        WaitFor(hasCrown ? question : lost);
        Player.Tap(KeyCode.Escape);
        level.Game.Pass(1);
        // Esc on the question leads back to the offer, while on the card of a loss it leaves the
        // match.
        Assert.Equal((hasCrown ? 0 : 1, hasCrown), (left, Popup.IsOpen(offer)));
    }

    [Fact]
    public void ATurnIsNotBegunTwiceByAPlayerWhoStays()
    {
        // Leaving and returning without a shot passes through Ongoing again and must not save the
        // same turn a second time.
        GameplayService.Instance.SetCurrentMatchState(MatchState.Quit);
        GameplayService.Instance.SetCurrentMatchState(MatchState.Ongoing);
        Assert.Equal(1, SavedTurns);

        level.Strike(new(-60, 50), 0.1f);
        GameplayService.Instance.SetCurrentMatchState(MatchState.Quit);
        level.Game.StepUntil(() => !level.Match.CurrentTable.Animating);
        level.Game.Step(3);
        // The balls came to rest while the match was quit, so the next turn is not saved until the
        // match is ongoing again.
        Assert.Equal(1, SavedTurns);
        GameplayService.Instance.SetCurrentMatchState(MatchState.Ongoing);
        Assert.Equal((2, false), (SavedTurns, Turns.ongoingShot.Value));
    }

    /// <summary>
    /// Needs a match with exactly two turns left. The shots go up and down at x = -60, away from
    /// the ball at (60, 20).
    /// </summary>
    private void RunOut()
    {
        level.Shoot(new(-60, 50), 0.1f);
        level.Shoot(new(-60, -50), 0.1f);
        WaitFor(offer);
    }

    /// <summary>
    /// The extra half second lets the popup settle before a test acts on it.
    /// </summary>
    private void WaitFor(StateIdentifier popup)
    {
        level.Game.StepUntil(() => Popup.IsOpen(popup));
        level.Game.Pass(0.5);
    }

    /// <summary>
    /// Steps two frames after the click, so the press has been handled when the caller goes on.
    /// </summary>
    private void Click(StateIdentifier popup, string text)
    {
        WaitFor(popup);
        Player.Click(FindButton(popup, text).Node);
        level.Game.Step(2);
    }

    /// <summary>
    /// Single throws unless exactly one button bears the text; a button without a label is passed
    /// over. The popup has to be in the scene already.
    /// </summary>
    private static Button FindButton(StateIdentifier popup, string text) =>
        popup.StateSceneNode!.GetComponentsInChildren<Button>().Single(button => button.Node.GetComponentInChildren<Label>()?.Text == text);
}
