/*
 * Clicks offer buttons as a player would and checks coins, goods, messages and the button itself.
 * StoreCustomer plays the store for real-money offers: a test awaits its question and chooses the
 * answer. Cues cost coins instead and are confirmed in a popup, which Press handles. Several tests
 * restart the game, since a purchase delivered late or twice must still count once.
 */
using Korvelin.Economy.Lives;
using Korvelin.InAppPurchases;
using Korvelin.PromoSystem;
using Rackmoor;
using Rackmoor.Scenes;
using static Korvelin.Rackmoor.Promos.RKMLayoutDelegateDisplayTypes;

namespace Tests.Game.Promotions;

/// <summary>Whatever the store answers, and however often the player clicks, he gets once what he buys, and hears why he doesn't.</summary>
public sealed class PurchaseTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly StoreCustomer customer;

    public PurchaseTests()
    {
        customer = new(game);
        customer.Start(game.OpenWhole);
        // Leaves 1000 coins, the balance from which the expected sums are reckoned.
        StoreCustomer.FillPurse();
    }

    private static long Coins => TestWallet.GetAmount(ProductIds.Coins);

    private static LivesService Lives => LivesService.Instance;

    /// <summary>The title of what the player is told; null when he isn't.</summary>
    private static string? Message => Popup.GetInstance<PurchaseFailedPopup>(StateIdentifier.PurchaseFailedPopupState)?.title.Text;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("Buy", 1500, null)]
    [InlineData("Deliver twice", 1500, null)]
    [InlineData("No, thanks", 1000, null)]
    [InlineData("Fail", 1000, "Purchase failed")]
    public void ADoubleClickAsksTheStoreOnceAndItsAnswerCounts(string answer, int coins, string? message)
    {
        customer.ShowTools();
        var button = Offer("21_coins_handful");
        ClickTwice(button);
        customer.AwaitQuestion();
        // The button is locked while the question is open, so further clicks can't ask again.
        Assert.False(button.Interactable);

        customer.Answer(answer);
        game.Pass(1);
        // A second question, had the double click caused one, would still be open and be counted
        // here. Buying adds 500 to the 1000 coins, even when delivered twice.
        Assert.Equal((coins, message, true, 0), (Coins, Message, button.Interactable, CountQuestions()));

        // A new start may bring purchases again that were already delivered; the coins must not
        // grow.
        customer.Start(game.RestartWhole);
        game.Pass(1);
        Assert.Equal(coins, Coins);
    }

    /// <summary>The card may be gone by then: the goods come all the same.</summary>
    [Fact]
    public void ALateAnswerGivesTheGoodsAtOnce()
    {
        customer.ShowTools();
        var button = Offer("31_pack_fun");
        ClickTwice(button);
        customer.AwaitQuestion();
        customer.Answer("Pay later");
        game.Pass(5);
        // Nothing is given while payment is pending, and the button stays locked.
        Assert.Equal((1000, false), (Coins, button.Interactable));

        // Whoever opens the shop again finds the offer waiting.
        button.Node.DestroyNow();
        button = Offer("31_pack_fun");
        Assert.False(button.Interactable);

        ((DefaultInAppPurchasesService)InAppPurchasesService.Implementation!).ForceUpdate();
        game.Pass(1);
        // The pack brings 1200 coins and 30 minutes of endless lives. The lives start at once, so
        // none is left in the wallet as a product.
        Assert.Equal((2200, true, 30, 0), (Coins, button.Interactable, Minutes(), TestWallet.GetAmount(ProductIds.InfiniteLives)));
    }

    [Theory]
    [InlineData("Buy")]
    [InlineData("No answer until the next start")]
    public void EndlessLivesBeginOnceWheneverTheyAreDelivered(string answer)
    {
        customer.ShowTools();
        ClickTwice(Offer("41_infinite_lives_6h"));
        customer.AwaitQuestion();
        customer.Answer(answer);
        game.Pass(1);

        // The first start delivers what had no answer before; the second shows that the six hours,
        // 360 minutes, are not begun again.
        for (var start = 0; start < 2; start++)
        {
            customer.Start(game.RestartWhole);
            game.Pass(1);
            Assert.Equal((360, 0), (Minutes(), TestWallet.GetAmount(ProductIds.InfiniteLives)));
        }
    }

    [Fact]
    public void ACueIsPaidOnceAfterAQuestionAndThenNoLongerForSale()
    {
        TestWallet.Credit(ProductIds.Coins, 2000);
        var button = Offer("61_buy_cue_sheep");
        ClickTwice(button);
        Press(StateIdentifier.BuyCuePopupState, "No, thanks");
        // Refusing takes no coins and leaves the button ready for another try.
        Assert.Equal((3000, 0, true), (Coins, TestWallet.GetAmount("cue:sheep"), button.Interactable));

        ClickTwice(button);
        Press(StateIdentifier.BuyCuePopupState, "Buy");
        Assert.Equal((3000 - EconomyWrapper.CoinPrice("buy_cue_sheep"), 1, false), (Coins, TestWallet.GetAmount("cue:sheep"), button.Interactable));
    }

    [Fact]
    public void ABoughtCueIsUsedAtOnceAndComesBackAfterARental()
    {
        TestWallet.Credit(ProductIds.Coins, 2000);
        Rentals.WatchVideo = static watched => watched();
        // A rental is in hand before the purchase, so the bought cue has to take its place when it
        // is used.
        Rentals.RentCueWithAd(CueData.HolidayCue);
        ClickTwice(Offer("61_buy_cue_sheep"));
        Press(StateIdentifier.BuyCuePopupState, "Buy");
        Press(StateIdentifier.PurchaseCompletePopupState, "Use");
        Assert.Equal("cue:sheep", CuesService.Instance.EquippedCueData!.CueProductId);

        Rentals.RentCueWithAd(CueData.HolidayCue);
        for (var match = 0; match < CueData.HolidayCue.DefaultRentalTries; match++)
        {
            // Checked before each match, so the rental must last through the final one. A match
            // counts here as a first shot and an end.
            Assert.Equal("cue:holiday", CuesService.Instance.EquippedCueData.CueProductId);
            GameplayService.Instance.DispatchOnFirstShotTakenEvent();
            GameplayService.Instance.DispatchOnMatchEndedEvent();
        }

        Assert.Equal("cue:sheep", CuesService.Instance.EquippedCueData.CueProductId);
    }

    [Fact]
    public void WhoHasTooFewCoinsLearnsHowManyAndWhereTheyAre()
    {
        StateIdentifier.SagaMapState.Enter();
        var profile = PlayerDataService.Instance.PlayerData.Profile;
        profile.SetMaximumUnlockedLevel(12);
        ClickTwice(Offer("61_buy_cue_sheep"));
        game.StepUntil(StateIdentifier.NotEnoughCoinsPopupState.IsFocused);
        game.Pass(1);
        // Reads the labels after the popup has settled. With 1000 coins and 1400 more needed, the
        // cue costs 2400; a no-break space parts the thousands.
        var words = StateIdentifier.NotEnoughCoinsPopupState.StateSceneNode!.GetComponentsInChildren<Label>().Select(label => label.Text).ToArray();
        Assert.Equal((1000, 0), (Coins, TestWallet.GetAmount("cue:sheep")));
        Assert.Contains(words, text => text.EndsWith("1\u00A0400 more", StringComparison.Ordinal));
        Assert.DoesNotContain("Star road", words);

        Press(StateIdentifier.NotEnoughCoinsPopupState, "World tour");
        Assert.True(StateIdentifier.WorldTourPopupState.IsOpen());
    }

    private static RentalCuesService Rentals => RentalCuesService.Instance;

    /// <summary>
    /// The store's question is recognized by the name of its canvas node.
    /// </summary>
    private static int CountQuestions() => Application.Scenes.FindAll<Canvas>().Count(canvas => canvas.Node.name == "Purchase");

    /// <summary>
    /// Adds up the active modifiers, so six hours begun twice would show as 720. Rounding up hides
    /// the seconds that have passed since the start.
    /// </summary>
    private static double Minutes() => Math.Ceiling(Lives.GetActiveModifiers().Sum(modifier => modifier.RemainingDuration.TotalMinutes));

    /// <summary>Shows the offer's button, as its card in the shop does.</summary>
    private static Button Offer(string name)
    {
        var action = new ActionComponent { actionId = "buy", promotionComponent = new TestDisplay(ShopCoins) };
        var button = GameButton.Create("Price", ButtonColor.Green, action.ExecuteAction);
        button.Add(action);
        new SceneNode("Card", Place.Fill()) { new Canvas(), button }.Enter();
        // The offer is set once the card is in the scene. The new button takes its state from the
        // offer, so a pending purchase locks it too.
        action.SetOffer(PromoSystem.Instance.GetOffer(name)!);
        return button.GetComponent<Button>()!;
    }

    private void Press(StateIdentifier popup, string word)
    {
        game.StepUntil(popup.IsFocused);
        // Lets the popup settle after it gains focus, before its label is clicked. It must then
        // close, or the wait below does not end well.
        game.Pass(1);
        Player.Click(popup.StateSceneNode!.GetComponentsInChildren<Label>().Find(label => label.Text == word)!.Node);
        game.StepUntil(() => !popup.IsOpen());
        game.Pass(1);
    }

    private void ClickTwice(Button button)
    {
        game.Step(2);
        // Both clicks come without a step between them, so the second arrives before the game has
        // had a frame to react to the first.
        Player.Click(button.Node);
        Player.Click(button.Node);
        game.Step(2);
    }
}
