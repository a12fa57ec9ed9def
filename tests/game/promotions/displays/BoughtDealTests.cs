/*
 * Plays through two purchases in a running game, with the player's clicks and key presses. The
 * first follows a deal from a won level through its popup to the thanks, and checks that it is
 * gone afterwards, also when the game is started again. The second lets a match run out of coins,
 * buys the offered help and returns to the same match. Both begin with Start and wait for a state
 * before each input, since the screens need time to open.
 */
using Korvelin.PromoSystem;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Promotions;

/// <summary>A deal from the win that brings it to the thanks for its purchase.</summary>
public sealed class BoughtDealTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly StoreCustomer customer;

    public BoughtDealTests() => customer = new(game);

    private static StateIdentifier Deal => StateIdentifier.MainMenuPromoPopupState;

    public void Dispose() => game.Dispose();

    [Fact]
    public void ItIsGoneEverywhereOnceItIsBought()
    {
        Start();
        TestWallet.Credit("cue:uk", 1); // else London's deal comes, too
        // Has to be subscribed before the command runs, because the command leads to the map and
        // the event must come with it.
        MapVariables.Instance.willShowSagaMap.OnTriggered += () => PromoManager.Publish("ON_LEVEL_WON_EVENT");
        new WatchSequenceCommand { level = _ => 7, isNewest = true, isWon = true }.Execute();
        game.StepUntil(() => Popup.IsOpen(Deal));
        Player.Tap(KeyCode.Escape);
        game.StepUntil(StateIdentifier.InfoPopupState.IsFocused);
        game.Pass(0.5);
        Player.Tap(KeyCode.Escape);
        game.Pass(1);
        // Seen lists an offer once for each component that shows it, so the one deal stands in two
        // places here.
        Assert.Equal(["starter_1", "starter_1"], ShownOffers.Seen);

        // Taken before the purchase, as only the difference tells what the deal brought: 800 coins
        // and one undo.
        var (coins, undos) = (TestWallet.GetAmount(ProductIds.Coins), TestWallet.GetAmount(ProductIds.Undo));
        Player.Click(Application.Scenes.FindAll<AutoRotatingDisplaysComponent>().Single().Node);
        game.StepUntil(() => Popup.IsOpen(Deal));
        game.Pass(2);
        Player.Click(Deal.StateSceneNode!.GetComponentsInChildren<ActionComponent>().Single().Node);
        // The answer can only be given once the store has asked.
        customer.AwaitQuestion();
        customer.Answer("Buy");
        game.StepUntil(StateIdentifier.PurchaseCompletePopupState.IsFocused);
        game.Pass(5);
        Player.Tap(KeyCode.Escape);
        game.StepUntil(StateIdentifier.SagaMapState.IsFocused);
        game.Pass(1);
        Assert.Empty(ShownOffers.Seen);
        Assert.Equal((800, 1), (TestWallet.GetAmount(ProductIds.Coins) - coins, TestWallet.GetAmount(ProductIds.Undo) - undos));

        game.Close();
        Start();
        // Gives the displays time to appear, else the empty list would prove nothing.
        game.Pass(2);
        Assert.Empty(ShownOffers.Seen);
        Assert.True(PromoSystem.Instance.GetOffer("starter_1")!.IsOfferKilled);
    }

    /// <summary>Each click without coins brings what is missing, and the match goes on with it.</summary>
    [Theory]
    [InlineData(ProductIds.Undo, "help_coins", ProductIds.Coins, 1500)]
    [InlineData(ProductIds.ExtraShots, "help_shots", ProductIds.ExtraShots, 9)]
    public void HelpIsBoughtOverTheMatchAndUsedThere(string lacked, string help, string product, int amount)
    {
        Start();
        StoreCustomer.FillPurse();
        new JumpToLevelCommand(WorldLayoutService.Instance.WorldLayoutData!.GetLevel(8)!).Execute();
        game.StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true });
        // Takes whatever the purse holds, so that the balance is exactly zero and coins bought
        // later are the only ones.
        TestWallet.Debit(ProductIds.Coins, TestWallet.GetAmount(ProductIds.Coins));
        var before = TestWallet.GetAmount(product);
        var match = GameplayService.Instance.CurrentMatch;

        // Decides which help is offered: a missing undo leads to 1500 coins, missing extra shots
        // to 9 of them.
        WalletVariables.Instance.unaffordableProduct.Value = lacked;
        new NotEnoughCoinsCommand().Execute();
        game.StepUntil(() => Popup.IsOpen(StateIdentifier.GameplayPromoPopupState));
        Assert.False(StateIdentifier.ShopPopupState.IsOpen());
        Assert.Equal([help], ShownOffers.Seen);
        game.Pass(1);
        Player.Click(StateIdentifier.GameplayPromoPopupState.StateSceneNode!.GetComponentsInChildren<ActionComponent>().Single().Node);
        customer.AwaitQuestion();
        customer.Answer("Buy");
        game.StepUntil(StateIdentifier.PurchaseCompletePopupState.IsFocused);
        game.Pass(3);
        Player.Tap(KeyCode.Escape);
        game.StepUntil(StateIdentifier.GameplayState.IsFocused);
        // Comparing the match as well shows that the purchase didn't start a new one.
        Assert.Equal((amount, match), (TestWallet.GetAmount(product) - before, GameplayService.Instance.CurrentMatch));

        // The same product is still noted as lacking, but its help has been bought, so now the
        // shop opens instead.
        new NotEnoughCoinsCommand().Execute();
        game.StepUntil(StateIdentifier.ShopPopupState.IsFocused);
    }

    private void Start()
    {
        game.Play();
        // The service may not exist yet, hence the null check. A loaded map isn't enough either,
        // as the overlay can still block input.
        game.StepUntil(() => SagaMapService.Instance?.SagaMapInstance is { IsMapLoaded: true } && !BlackOverlayService.Instance.IsBlockingInput);
        FTUETrackers.CompleteAll();
    }
}
