/*
 * Plays a headless game through the moments when lives run out: map, level card, match, the offer
 * of lives and the shop. The constructor brings each test to a loaded map with five lives. A test
 * then sets the count with SetLives, acts through taps, clicks and commands, and compares lives,
 * coins and open states. Enter, Strike and Leave carry a match from its card back to the map,
 * while the WaitFor methods step the game until the next action can land.
 */
using Korvelin.Economy.Lives;
using Korvelin.Localization;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Economy;

/// <summary>A player who runs out of lives, from the map to the match and back.</summary>
public sealed class OutOfLivesTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly StateIdentifier offer;
    private readonly StateIdentifier map;

    public OutOfLivesTests()
    {
        game.Play();
        (offer, map) = (StateIdentifier.OutOfLivesPopupState, StateIdentifier.SagaMapState);
        WaitForMap();
        Assert.Equal(5, Lives);
    }

    private static LivesService Service => LivesService.Instance;

    private static int Lives => (int)Service.LivesAmount;

    private static long Coins => TestWallet.GetAmount(ProductIds.Coins);

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Entering leaves the count at 5, the first shot makes it 4 and the win makes it 5 again. The
    /// second match is left after a shot, so it ends at 4, and with lives remaining the map does
    /// not open the offer.
    /// </summary>
    [Fact]
    public void TheFirstShotTakesALifeAndOnlyAWinGivesItBack()
    {
        Enter();
        Assert.Equal(5, Lives);
        Strike();
        Assert.Equal(4, Lives);
        // Sets the winning state directly, so that the level need not be played out.
        GameplayService.Instance.SetCurrentMatchState(MatchState.PrepareWin);
        game.StepUntil(StateIdentifier.WinState.IsOpen, 20);
        game.Pass(5);
        Assert.Equal(5, Lives);
        Click(StateIdentifier.WinState, "Next");
        game.StepUntil(StateIdentifier.InfoPopupState.IsFocused);
        game.Pass(1);

        Click(StateIdentifier.InfoPopupState, LocalizationKeys.INFO_PLAY.Key);
        WaitForMatch();
        Strike();
        Leave();
        Assert.Equal((4, false), (Lives, offer.IsOpen()));
    }

    /// <summary>
    /// Escape and a purchase both close the offer and give the focus back to the card. The purchase
    /// lifts the lives from 0 to 5 and leaves 700 coins of the 1000 that the refill test finds
    /// untouched, a price of 300.
    /// </summary>
    [Fact]
    public void ACardWithoutALifeOffersAllOfThemAndStaysOpen()
    {
        SetLives(0);
        Player.Tap(KeyCode.Return);
        var card = StateIdentifier.InfoPopupState;
        Click(card, LocalizationKeys.INFO_PLAY.Key);
        WaitFor(offer);
        Player.Tap(KeyCode.Escape);
        game.Pass(1);
        Assert.Equal((false, true), (offer.IsOpen(), card.IsFocused()));

        Click(card, LocalizationKeys.INFO_PLAY.Key);
        Click(offer, "Buy");
        game.Pass(1);
        Assert.Equal((false, true, 5, 700), (offer.IsOpen(), card.IsFocused(), Lives, Coins));
        // Buying does not start the match by itself: the card has to be clicked again.
        Click(card, LocalizationKeys.INFO_PLAY.Key);
        WaitForMatch();
    }

    [Fact]
    public void ARefillThatComesWhileTheyAreOfferedIsTakenInsteadOfCoins()
    {
        SetLives(0);
        offer.Enter();
        WaitFor(offer);
        // The refill arrives while the offer is already open, so its button must change from a
        // price to the free text without being opened anew.
        TestWallet.Credit(ProductIds.LifeRefill, 1);
        Assert.Equal(LocalizationKeys.CONSUMABLES_FREE.Localize(), Application.Scenes.FindAll<RefillLivesConsumableButton>().Single().refillAmountPrice.Text);
        Click(offer, "Buy");
        game.Pass(1);
        Assert.Equal((5, 1000), (Lives, Coins));
    }

    /// <summary>
    /// The only life goes with the shot, so the lost match leads back with 0. Buying then gives 5
    /// and Escape leaves 0, but either way the offer closes and the map has the focus.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ALostMatchCanBePlayedAgainOnlyWithALife(bool isBought)
    {
        SetLives(1);
        Enter();
        Strike();
        // The shot has to come to rest first; LoseMatch then ends the match without the remaining
        // turns being played.
        game.StepUntil(() => !GameplayService.Instance.CurrentMatch!.CurrentTable.Animating);
        var lost = GameplayService.Instance.CurrentMatch!;
        lost.LoseMatch();
        Click(StateIdentifier.OutOfTurnsState, LocalizationKeys.OUT_OF_TURNS_END.Key);
        Click(StateIdentifier.LeaveConfirmationState, LocalizationKeys.LEAVE_CONFIRMATION_LEAVE.Key);
        WaitForMap();

        // The map tells him too, once it shows.
        WaitFor(offer);
        if (isBought)
        {
            Click(offer, "Buy");
            game.Pass(1);
        }
        else
        {
            Player.Tap(KeyCode.Escape);
            game.Pass(1);
        }

        Assert.Equal((isBought ? 5 : 0, false, true), (Lives, offer.IsOpen(), map.IsFocused()));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ARestartWithoutALifeWaitsForOneOrLeadsToTheMap(bool comesByItself)
    {
        SetLives(1);
        Enter();
        Strike();
        var first = GameplayService.Instance.CurrentMatch!;
        game.StepUntil(() => first.IsReadyToPlay && !first.CurrentTable.Animating);
        new ReplayLevelScript().Execute();
        Click(StateIdentifier.LeaveConfirmationState, LocalizationKeys.INGAME_MENU_RESTART.Key);
        WaitFor(offer);
        // The restart is only pending: the old match stays current as long as the offer is open.
        Assert.Same(first, GameplayService.Instance.CurrentMatch);

        // A clock set back takes another one: that brings nobody on.
        Application.Clock.Shift -= TimeSpan.FromMinutes(31);
        game.Pass(2);
        Assert.Equal((-1, true), (Lives, offer.IsFocused()));
        if (comesByItself)
        {
            // From 31 minutes back this goes to 31 minutes ahead of the start. The count climbs by
            // two, from -1 to 1, and with a life in hand the waiting restart goes on by itself.
            Application.Clock.Shift += TimeSpan.FromMinutes(62);
            game.StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true } match && match != first);
            Assert.Equal((1, false), (Lives, offer.IsOpen()));
        }
        else
        {
            // Giving up the offer gives up the restart too. The map follows, where the offer opens
            // again because lives are still missing.
            Player.Tap(KeyCode.Escape);
            WaitForMap();
            WaitFor(offer);
        }
    }

    /// <summary>On the map that is all. In a match he sees first what he has bought, and then plays the level again.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EndlessLivesFromTheShopLeadOn(bool isInMatch)
    {
        // Getting into a match needs one life, which the shot then spends, so both cases reach the
        // offer with 0.
        SetLives(isInMatch ? 1 : 0);
        if (isInMatch)
        {
            Enter();
            Strike();
            game.StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true, CurrentTable.Animating: false });
        }

        var first = GameplayService.Instance.CurrentMatch;
        Service.TryOpenOutOfLivesPopup();
        WaitFor(offer);
        StateIdentifier.ShopPopupState.Enter();
        game.Pass(1);
        Service.AddInfiniteLives(30);
        game.Pass(2);
        // While the shop is still open, the offer on the map has already closed, whereas the one
        // in a match stays and the match is not replaced yet. Closing the shop then lets the
        // restart happen.
        Assert.Equal((isInMatch, first), (offer.IsOpen(), GameplayService.Instance.CurrentMatch));

        StateIdentifier.ShopPopupState.Exit();
        game.StepUntil(() => !offer.IsOpen() && (!isInMatch || (GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true } match && match != first)));
    }

    [Fact]
    public void NoLightWarnsOfMissingLivesWhileTheyAreEndless()
    {
        SetLives(0);
        Service.UpdateUI();
        Assert.True(IsLit());
        Service.AddInfiniteLives(30);
        Assert.False(IsLit());
        // Ends the endless lives by hand instead of letting their time run out. UpdateUI then has
        // to show the 0 lives again.
        Service.GetActiveModifiers().Clear();
        Service.UpdateUI();
        Assert.True(IsLit());

        // It comes and goes.
        bool IsLit() => Enumerable.Range(0, 20).Any(_ =>
        {
            // Looks up to 20 times, 0.1 apart. Any stops at the first sight of the light, so only
            // 20 dark looks in a row count as unlit.
            game.Pass(0.1);
            return Application.Scenes.FindAll<LivesGUI>().Any(gui => gui.Node.FindChild("Light")?.GetComponent<Image>()!.Color.A > 0.1f);
        });
    }

    private void Enter()
    {
        Player.Tap(KeyCode.Return);
        Click(StateIdentifier.InfoPopupState, LocalizationKeys.INFO_PLAY.Key);
        WaitForMatch();
    }

    /// <summary>
    /// The wallet takes differences, not totals: from 5 lives, SetLives(0) credits -5.
    /// </summary>
    private static void SetLives(int lives) => TestWallet.Credit(ProductIds.Life, lives - Lives);

    /// <summary>
    /// Shoots by calling the current match directly, without any aiming. It steps the game just
    /// once, so a test that needs the table at rest must wait for that itself.
    /// </summary>
    private void Strike()
    {
        var match = GameplayService.Instance.CurrentMatch!;
        match.OnBeforeTakeShot();
        match.TakeShot(new(0, 1), default, 0.05f);
        game.Step();
    }

    private void Leave()
    {
        new QuitMatchCommand().Execute();
        Click(StateIdentifier.LeaveConfirmationState, LocalizationKeys.LEAVE_CONFIRMATION_LEAVE.Key);
        WaitForMap();
        game.Pass(1);
    }

    private void WaitForMap()
    {
        // An open map is not enough: it must also be loaded and idle, and the black overlay must
        // have stopped blocking input, or the next tap could be lost.
        game.StepUntil(() => map.IsOpen() && SagaMapService.Instance?.SagaMapInstance is { IsBusy: false, IsMapLoaded: true } && !BlackOverlayService.Instance.IsBlockingInput);
        game.Pass(0.1);
    }

    private void WaitForMatch()
    {
        game.StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true });
        game.Pass(1);
    }

    private void WaitFor(StateIdentifier popup)
    {
        // Asks for the focus as well, so a popup that lies open beneath another does not count.
        game.StepUntil(() => Popup.IsOpen(popup) && popup.IsFocused());
        game.Pass(1);
    }

    private void Click(StateIdentifier popup, string button)
    {
        WaitFor(popup);
        // The name may belong to the button's own node or to its parent. First throws if neither
        // fits, which fails the test at the click.
        Player.Click(popup.StateSceneNode!.GetComponentsInChildren<Button>().First(found => found.Node.name == button || found.Node.Parent!.name == button).Node);
        game.Step(2);
    }
}
