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
        Assert.False(button.Interactable);

        customer.Answer(answer);
        game.Pass(1);
        Assert.Equal((coins, message, true, 0), (Coins, Message, button.Interactable, CountQuestions()));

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
        Assert.Equal((1000, false), (Coins, button.Interactable));

        // Whoever opens the shop again finds the offer waiting.
        button.Node.DestroyNow();
        button = Offer("31_pack_fun");
        Assert.False(button.Interactable);

        ((DefaultInAppPurchasesService)InAppPurchasesService.Implementation!).ForceUpdate();
        game.Pass(1);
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

        for (var start = 0; start < 2; start++)
        {
            customer.Start(game.RestartWhole);
            game.Pass(1);
            Assert.Equal((360, 0), (Minutes(), TestWallet.GetAmount(ProductIds.InfiniteLives)));
        }
    }

    [Fact]
    public void ACueIsPaidOnceAndThenNoLongerForSale()
    {
        TestWallet.Credit(ProductIds.Coins, 2000);
        var button = Offer("61_buy_cue_sheep");
        ClickTwice(button);
        game.Pass(1);
        Assert.Equal((3000 - EconomyWrapper.CoinPrice("buy_cue_sheep"), 1, false), (Coins, TestWallet.GetAmount("cue:sheep"), button.Interactable));
    }

    [Fact]
    public void WhoHasTooFewCoinsIsTold()
    {
        ClickTwice(Offer("61_buy_cue_sheep"));
        game.Pass(1);
        Assert.Equal((1000, 0, "Not enough coins"), (Coins, TestWallet.GetAmount("cue:sheep"), Message));
    }

    private static int CountQuestions() => Application.Scenes.FindAll<Canvas>().Count(canvas => canvas.Node.name == "Purchase");

    private static double Minutes() => Math.Ceiling(Lives.GetActiveModifiers().Sum(modifier => modifier.RemainingDuration.TotalMinutes));

    /// <summary>Shows the offer's button, as its card in the shop does.</summary>
    private static Button Offer(string name)
    {
        var action = new ActionComponent { actionId = "buy", promotionComponent = new TestDisplay(ShopCoins) };
        var button = GameButton.Create("Price", ButtonColor.Green, action.ExecuteAction);
        button.Add(action);
        new SceneNode("Card", Place.Fill()) { new Canvas(), button }.Enter();
        action.SetOffer(PromoSystem.Instance.GetOffer(name)!);
        return button.GetComponent<Button>()!;
    }

    private void ClickTwice(Button button)
    {
        game.Step(2);
        Player.Click(button.Node);
        Player.Click(button.Node);
        game.Step(2);
    }
}
