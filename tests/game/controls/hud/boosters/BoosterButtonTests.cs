/*
 * Plays a small level with the booster buttons and checks stock, coins, effect and advice
 * together. The constructor builds the display and misses once, so each test starts in the second
 * turn with something to take back. The asserts build on a start with three of each booster and
 * 1000 coins, which tests lower through TestWallet to force a purchase. Press clicks a button and
 * lets one frame pass, Miss plays a harmless shot, and Redo takes the turn back and waits until
 * that is done. Effects are read from CueVariables and BoosterVariables.
 */
using System.Numerics;
using Korvelin.Configuration;
using Korvelin.Localization;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Controls;

/// <summary>What the boosters' buttons offer, take and give back.</summary>
public sealed class BoosterButtonTests : IDisposable
{
    /// <summary>
    /// The cue ball lies at (-60, 0) and the one other ball far off at (60, 20), out of the way of
    /// the shots that Miss plays.
    /// </summary>
    private readonly PlayedLevel level = new(PlayedLevel.Level(new(-60, 0), 9, [new() { Number = 1, At = new(60, 20) }]));
    private readonly SceneNode buttons;

    public BoosterButtonTests()
    {
        buttons = new SceneNode("HUD", Place.Fill()) { new Canvas(), BoosterButtons.Create() }.Enter();
        MatchControls.Compose(TableCamera.Create().Enter().GetComponent<Camera>()!).Enter();
        Miss();
    }

    private static long Coins => TestWallet.GetAmount(ProductIds.Coins);

    private static BoosterVariables Booster => BoosterVariables.Instance;

    private static CueVariables Cue => CueVariables.Instance;

    public void Dispose() => level.Dispose();

    [Fact]
    public void AButtonSaysHowManyThePlayerHasAndElseWhatOneCosts()
    {
        Assert.Equal("3", Read());
        TestWallet.Debit(ProductIds.AimBoost, 1);
        Assert.Equal("2", Read());
        // Nothing is left now, so the label changes from the stock to the price.
        TestWallet.Debit(ProductIds.AimBoost, 2);
        Assert.Equal($"{EconomyWrapper.CoinPrice("buy_aim_boost")}", Read());

        string Read() => Assert.Single(Get<AimBoostButton>().Node.GetComponentsInChildren<Label>()).Text;
    }

    [Fact]
    public void TheExplanationFollowsWhatThePlayerGetsWhileItIsOpen()
    {
        TestWallet.Debit(ProductIds.AimBoost, 3);
        var state = StateIdentifier.AimBoostPurchasePopupState;
        state.Enter();
        level.Game.StepUntil(state.IsFocused);
        Assert.StartsWith($"{EconomyWrapper.CoinPrice("buy_aim_boost")} ", Read());
        // The popup stays open: its text must follow the wallet without being opened again.
        TestWallet.Credit(ProductIds.AimBoost, 1);
        Assert.Equal(LocalizationKeys.CONSUMABLES_FREE.Localize(), Read());

        string Read() => state.StateSceneNode!.GetComponentInChildren<ConsumablePurchasePopup>()!.transactionCostLabel.Text;
    }

    [Fact]
    public void WhatCostsNothingSaysSoAndTakesNothing()
    {
        // Makes the undo free, which shows in the button, the price text and the coins below. Its
        // stock is then emptied, since the button shows a price only without stock.
        ConfigurationService.ReplaceValueInTable(typeof(Qel.ProductCosts), new Qel.ProductCosts.Key(12, 1), "amount", 0, batchMode: false);
        TestWallet.Debit(ProductIds.Undo, 3);
        Assert.Equal("0", Assert.Single(Get<RedoTurnButton>().Node.GetComponentsInChildren<Label>()).Text);
        Assert.StartsWith("0 ", Booster.undoDefinition.PriceText);
        Redo();
        Assert.Equal(1000, Coins);
    }

    [Fact]
    public void WithoutStockOneIsBoughtAndItsPriceIsNotGivenBack()
    {
        var (undo, price) = (Get<RedoTurnButton>(), EconomyWrapper.CoinPrice("buy_undo"));
        // Leaves one undo. The first Redo uses it up and costs no coins; the second has to be
        // bought.
        TestWallet.Debit(ProductIds.Undo, 2);
        Redo();
        Assert.Equal((0, 1000), (TestWallet.GetAmount(ProductIds.Undo), Coins));

        Miss();
        Redo();
        // Taking back the turn restores the table but not the wallet: the price stays paid.
        Assert.Equal((0, 1000 - price), (TestWallet.GetAmount(ProductIds.Undo), Coins));
        Assert.Equal(1, TurnVariables.Instance.currentTurn.Value);
        // Back in turn 1 there is no earlier turn to return to.
        Assert.False(undo.GetComponent<Button>()!.Interactable);
    }

    [Fact]
    public void APurchaseThatFailsChangesNothingAndCanBeTriedAgain()
    {
        var loading = StartUp.Instance.Load();
        level.Game.StepUntil(() => loading.IsCompleted);
        TestWallet.Debit(ProductIds.AimBoost, 3);
        // Leaves 50 coins, which is too few. The 50 credited later make 100, and the purchase then
        // leaves 0.
        TestWallet.Debit(ProductIds.Coins, 950);
        Press<AimBoostButton>();
        Assert.Equal((0, 50, true), (Cue.currentAimBoost.Value, Coins, Get<AimBoostButton>().GetComponent<Button>()!.Interactable));

        var shop = StateIdentifier.ShopPopupState;
        // The failed purchase opens the shop, which has to be closed before the button can be used
        // again.
        level.Game.StepUntil(shop.IsFocused);
        Player.Tap(KeyCode.Escape);
        level.Game.StepUntil(() => !shop.IsOpen());

        TestWallet.Credit(ProductIds.Coins, 50);
        Press<AimBoostButton>();
        Assert.Equal((true, 0, false), (Cue.currentAimBoost.Value > 0, Coins, Get<AimBoostButton>().GetComponent<Button>()!.Interactable));
    }

    [Fact]
    public void ABoosterThatComesTooLateForItsTurnStaysInStockAndIsPaidOnce()
    {
        TestWallet.Debit(ProductIds.AimBoost, 3);
        var price = EconomyWrapper.CoinPrice("buy_aim_boost");
        // Run twice and followed by a strike with no frame between. The purchase is completed
        // after the shot has begun, so the boost cannot take effect in that turn. It must be paid
        // once and land in stock.
        Boosters.Instance.aimBoost.Execute();
        Boosters.Instance.aimBoost.Execute();
        level.Strike(new(-60, 50), 0.1f);
        level.WaitForTurn();
        Assert.Equal((1, 1000 - price, 0), (TestWallet.GetAmount(ProductIds.AimBoost), Coins, Cue.currentAimBoost.Value));

        // Uses the one in stock, so the coins stay as they were.
        Press<AimBoostButton>();
        Assert.Equal((0, 1000 - price, true), (TestWallet.GetAmount(ProductIds.AimBoost), Coins, Cue.currentAimBoost.Value > 0));
    }

    [Fact]
    public void OfTwoThatAreClickedAtOnceOneIsBoughtAndTheOtherWaitsForAnotherClick()
    {
        TestWallet.Debit(ProductIds.AimBoost, 3);
        TestWallet.Debit(ProductIds.Reposition, 3);
        level.Game.Pass(1);
        Player.Click(Get<AimBoostButton>().Node);
        // Clicked in the same frame as the other button, while that purchase is still under way.
        // The click is dropped, not queued, and costs nothing.
        Player.Click(Get<RepositionCueBallButton>().Node);
        level.Game.Step(3);
        Assert.Equal((1000 - EconomyWrapper.CoinPrice("buy_aim_boost"), true, false), (Coins, Cue.currentAimBoost.Value > 0, Booster.isMoveCueBallActive.Value));

        Player.Click(Get<RepositionCueBallButton>().Node);
        level.Game.Step(3);
        Assert.True(Booster.isMoveCueBallActive.Value);
    }

    [Fact]
    public void WhatThePlayerHadAndUsedInATurnComesBackWithIt()
    {
        Press<RepositionCueBallButton>();
        Miss();
        Redo();
        // Its turn is saved anew with the second one.
        Press<AimBoostButton>();
        // Two rounds, to show that a restored turn can be lost and restored again. With the Redo
        // before the loop and the one after it, four are needed: three come from stock and the
        // last is bought.
        for (var i = 0; i < 2; i++)
        {
            Miss();
            Assert.Equal((0, false), (Cue.currentAimBoost.Value, Booster.isMoveCueBallActive.Value));
            Assert.Equal((false, false), (Get<AimBoostButton>().atWorkSign.IsActive, Get<RepositionCueBallButton>().atWorkSign.IsActive));
            Redo();
            Assert.Equal((true, true), (Cue.currentAimBoost.Value > 0, Booster.isMoveCueBallActive.Value));
            Assert.Equal((true, true), (Get<AimBoostButton>().atWorkSign.IsActive, Get<RepositionCueBallButton>().atWorkSign.IsActive));
        }

        // Leads to the first turn, in which the cue ball was not repositioned.
        Redo();
        Assert.False(Booster.isMoveCueBallActive.Value);
    }

    [Fact]
    public void WhatWasBoughtForATurnIsSpentWithIt()
    {
        // Without stock the boost is bought, and that makes the difference: one from stock would
        // come back with the turn, as the test above shows.
        TestWallet.Debit(ProductIds.AimBoost, 3);
        Press<AimBoostButton>();
        Assert.True(Cue.currentAimBoost.Value > 0);
        Miss();
        Redo();
        Assert.Equal((0, true), (Cue.currentAimBoost.Value, Get<AimBoostButton>().GetComponent<Button>()!.Interactable));
    }

    [Fact]
    public void AButtonThatWasHiddenStillFollowsTheTurns()
    {
        var boost = Get<AimBoostButton>();
        boost.Node.IsActive = false;
        // Hiding and showing must not cost the button its link to the turns: it still has to be
        // locked during the shot and released after it.
        boost.Node.IsActive = true;
        level.Strike(new(-60, 50), 0.1f);
        Assert.False(boost.GetComponent<Button>()!.Interactable);
        level.WaitForTurn();
        Assert.True(boost.GetComponent<Button>()!.Interactable);
    }

    /// <summary>
    /// The scale tells whether the button advises: above 1 it is pulsing, at 1 it rests. The test
    /// uses three undos, exactly the stock.
    /// </summary>
    [Fact]
    public void UndoIsAdvisedAfterAMissButNotAgainForTheSameShot()
    {
        Miss();
        Assert.True(ScaleAfter(0.3) > 1);
        Redo();
        Assert.Equal(1, ScaleAfter(0.3));
        Miss();
        Assert.True(ScaleAfter(0.3) > 1);

        // Back in the first turn there is nothing to advise: that is made up for in the next.
        Redo();
        Redo();
        Miss();
        Assert.Equal(1, ScaleAfter(0.3));
        Miss();
        Assert.True(ScaleAfter(0.3) > 1);
    }

    /// <summary>The ball lies straight before its pocket.</summary>
    [Theory]
    [InlineData(90, false)]
    [InlineData(110, true)]
    public void ALongerAimLineIsAdvisedForFarPots(float distance, bool isAdvised)
    {
        // The pocket with the greatest sum of X and Y, a corner from which the direction below
        // leads back onto the table.
        var pocket = TableVariables.Instance.currentPockets.Values.MaxBy(pocket => pocket.PocketRepresentation.Position.X + pocket.PocketRepresentation.Position.Y)!.PocketRepresentation.Position;
        var direction = Vector2.Normalize(new(-1, -0.3f));
        level.Match.CurrentTable.RespotBall(level.Ball(1), pocket + distance * direction, RespotRule.AcceptCollision);
        // The cue ball lies 30 behind the ball on the same line, so the two rows differ only in
        // how far the ball is from the pocket.
        level.Match.CurrentTable.RespotBall(level.CueBall, pocket + (distance + 30) * direction, RespotRule.AcceptCollision);
        // The target was cached for the old positions. Unless it is cleared and found anew, the
        // button would judge a shot that is no longer there.
        GameplayService.Instance.TargetPocket.ClearCachedVariables();
        GameplayService.Instance.TargetPocket.CacheTargetPocketAndTargetBall();
        Assert.Equal(isAdvised, Get<AimBoostButton>().ShouldAnimate());
    }

    [Fact]
    public void AButtonKnowsWhetherAnotherBoosterWouldHelp()
    {
        var hud = buttons.GetComponentInChildren<ConsumablesHUD>()!;
        var undo = Get<RedoTurnButton>();
        Get<AimBoostButton>().Node.IsActive = Get<RepositionCueBallButton>().Node.IsActive = false;
        Miss();
        // The button passed in is left out of the question: undo advises itself, so it hears of no
        // other, while the aim boost hears of undo.
        Assert.Equal((true, false, true), (undo.ShouldAnimate(), hud.WillOtherConsumableButtonsAnimate(undo), hud.WillOtherConsumableButtonsAnimate(Get<AimBoostButton>())));
        undo.Node.IsActive = false;
        // A hidden button no longer counts, even though the miss still stands.
        Assert.False(hud.WillOtherConsumableButtonsAnimate(Get<AimBoostButton>()));
    }

    private float ScaleAfter(double seconds)
    {
        level.Game.Pass(seconds);
        return Get<RedoTurnButton>().Transform.LocalScale.X;
    }

    private T Get<T>() where T : ConsumableCommandButton => buttons.GetComponentInChildren<T>()!;

    /// <summary>A purchase takes a frame.</summary>
    private void Press<T>() where T : ConsumableCommandButton
    {
        Get<T>().GetComponent<Button>()!.Click();
        level.Game.Step();
    }

    /// <summary>
    /// Shoots weakly along Y towards the other half of the table, so the cue ball stays clear of
    /// the cushions and of the other ball however often this is repeated.
    /// </summary>
    private void Miss() => level.Shoot(level.CueBall.Position + new Vector2(0, level.CueBall.Position.Y > 0 ? -20 : 20), 0.05f);

    private void Redo()
    {
        Press<RedoTurnButton>();
        // Ensures that the undo has begun. If it had not, the wait below would end at once and the
        // test would go on in the wrong turn.
        Assert.True(UndoVariables.Instance.isRedoTurnActive.Value);
        level.Game.StepUntil(() => !UndoVariables.Instance.isRedoTurnActive.Value);
    }
}
