/*
 * Drives purchases of coins for play money from the offer to the wallet. Offer starts a
 * transaction and waits until the store asks, the customer answers, and the callback puts the
 * outcome into the shared result field, which the tests compare with the coins in the wallet and
 * the money in the purse. Perform clears that field first, so a wait for a result never ends on
 * the one before. Several tests then restart the game or force an update, because a paid purchase
 * may be delivered later than it was answered.
 */
using Korvelin.InAppPurchases;
using Korvelin.Persistence;
using Korvelin.Qel;
using Korvelin.Wallet;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Economy;

/// <summary>Whatever becomes of a purchase, the player gets once what he paid for, and pays once.</summary>
public sealed class StorePurchaseTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly StoreCustomer customer;
    /// <summary>
    /// Null until the callback of the latest Perform has run. In the theory below null is also an
    /// expected outcome, for purchases that are paid but still open.
    /// </summary>
    private TransactionResult? result;

    public StorePurchaseTests()
    {
        customer = new(game);
        customer.Start(game.OpenWhole);
    }

    private static long Coins => TestWallet.GetAmount(ProductIds.Coins);

    private static DefaultInAppPurchasesService Store => (DefaultInAppPurchasesService)InAppPurchasesService.Implementation!;

    /// <summary>In cents.</summary>
    private static int Money => new Purse(PersistenceService.Implementation).Amount;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The player begins with 1000 coins and 200 cents; a handful costs 99 cents and brings 500
    /// coins. "Pay later" thus leaves 200 - 99 = 101 cents at once and no result, and its 500 coins
    /// are there only after the restart. "Deliver twice" must still end at 1500.
    /// </summary>
    [Theory]
    [InlineData("No, thanks", false, 0, 200, 0)]
    [InlineData("Buy", true, 500, 101, 500)]
    [InlineData("Fail", false, 0, 200, 0)]
    [InlineData("Pay later", null, 0, 101, 500)]
    [InlineData("Deliver twice", true, 500, 101, 500)]
    [InlineData("No answer until the next start", null, 0, 101, 500)]
    public void EachAnswerOfThePlayer(string answer, bool? success, int given, int money, int givenAfterRestart)
    {
        customer.ShowTools();
        Offer("coins_handful");
        customer.Answer(answer);
        game.Pass(1);
        Assert.Equal((success, 1000 + given, money), (result?.Success, Coins, Money));

        // The first restart may deliver what was open; the second shows that the same purchase
        // isn't delivered again.
        for (var i = 0; i < 2; i++)
        {
            customer.Start(game.RestartWhole);
            game.Pass(1);
            Assert.Equal((1000 + givenAfterRestart, money), (Coins, Money));
        }
    }

    [Fact]
    public void EscAndAClosedWindowMeanNo()
    {
        Offer("coins_handful");
        Player.Tap(KeyCode.Escape);
        game.StepUntil(() => result is not null);
        Assert.False(result!.Success);

        game.Pass(1);
        Offer("coins_handful");
        // This time the question is still open when the game restarts. Unlike a postponed payment,
        // it must leave neither a charge nor coins behind.
        customer.Start(game.RestartWhole);
        Assert.Equal((1000, 200), (Coins, Money));
    }

    [Fact]
    public void WhatWaitsComesWithTheDebugMenuAndRestoringGivesNothingTwice()
    {
        customer.ShowTools();
        Offer("coins_handful");
        customer.Answer("Pay later");
        game.Pass(1);
        // A second offer of the same product is refused while the first still waits, so just one
        // purchase is left to deliver: 1000 + 500 = 1500, however often the store is updated or
        // restored.
        Offer("coins_handful");
        customer.Answer("No, thanks");
        game.StepUntil(() => result is not null);
        Assert.False(result!.Success);

        Store.ForceUpdate();
        Store.ForceUpdate();
        Assert.True(Wait(Store.RestorePurchases).Success);
        game.Pass(1);
        Assert.Equal(1500, Coins);
        Assert.True(PlayerDataService.Instance.PlayerData.Profile.IsPayingUser);
    }

    /// <summary>The tables may have changed since it was paid.</summary>
    [Fact]
    public void WhatCannotBeGivenStaysInTheStore()
    {
        var wallet = WalletServiceProvider.Implementation;
        // Without a wallet the paid coins can't be credited, so the transaction reports failure.
        // The purchase has to stay open, for the update after the wallet is back to deliver it.
        WalletServiceProvider.Implementation = null;
        Offer("coins_handful");
        customer.Answer("Buy");
        game.StepUntil(() => result is not null);
        Assert.False(result!.Success);
        WalletServiceProvider.Implementation = wallet;

        Store.ForceUpdate();
        game.Pass(1);
        Assert.Equal(1500, Coins);
    }

    /// <summary>Also before he has looked into his purse.</summary>
    [Fact]
    public void EachDayBringsPlayMoneyUpToALimit()
    {
        Application.Clock.Shift += TimeSpan.FromDays(2);
        // Two days raise 200 cents to 400, so 100 a day, and a second reading adds nothing.
        // Turning the clock back takes nothing away, and 1000 days stop at 10000 instead of adding
        // 100 for each.
        Assert.Equal((400, 400), (Money, Money));
        Application.Clock.Shift -= TimeSpan.FromDays(2);
        Assert.Equal(400, Money);
        Application.Clock.Shift += TimeSpan.FromDays(1000);
        Assert.Equal(10000, Money);
    }

    [Fact]
    public void AStoreOutOfReachSellsNothingUntilItIsBack()
    {
        customer.ShowTools();
        var toggle = "Put the store out of reach, or back";
        // The command switches to and fro, so the same name is used again below to bring the store
        // back.
        Korvelin.DebugTools.DebugMenu.ExecuteCommandByName(toggle);
        Assert.Equal((false, false), (Wait(EconomyWrapper.RegisterInAppPurchases).Success, EconomyWrapper.AreProductsRegistered));
        // Offer would wait for a question, but here the purchase has to fail without one.
        Perform("coins_handful");
        game.StepUntil(() => result is not null);
        Assert.False(result!.Success);

        Korvelin.DebugTools.DebugMenu.ExecuteCommandByName(toggle);
        // Both requests run at the same time, and each must be answered with its own products
        // alone. An unknown name is left out of the answer and doesn't spoil the rest.
        var both = Wait(() => Task.WhenAll(Store.RegisterProducts(["coins_pile", "no_such_thing"], null, null), Store.RegisterProducts(null, ["coins_box"], null)));
        Assert.Equal(["coins_pile"], both[0].ConsumableProductIds);
        Assert.Equal(["coins_box"], both[1].NonConsumableProductIds);
        Assert.Equal((true, false, false), (Store.IsProductRegistered("coins_pile"), Store.IsProductRegistered("no_such_thing"), Store.IsProductRegistered("")));
    }

    private T Wait<T>(Func<Task<T>> ask)
    {
        // The task is started inside the game and finished by stepping it; reading Result before
        // it is completed would block the thread that has to do the stepping.
        var answer = game.Call(ask);
        game.StepUntil(() => answer.IsCompleted);
        return answer.Result;
    }

    private void Perform(string offer)
    {
        result = null;
        game.Call(() =>
        {
            EconomyWrapper.PerformTransaction(offer, TransactionsContextKeys.SHOP, ended => result = ended);
            return true;
        });
    }

    private void Offer(string offer)
    {
        Perform(offer);
        customer.AwaitQuestion();
    }
}
