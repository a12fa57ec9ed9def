/*
 * Plays through the life of the shipped deals in a headless game: which event starts them, how
 * long they stay, and what ends them early. Tests cause events with Win or Lack, move the clock
 * with Skip or SetDate, and read the names of the offers on display with Deals. Buying takes two
 * steps, since Buy only gets as far as the store's question and the test then gives the answer.
 * Restarts go through the customer, so the later assertions also cover what the game has kept.
 */
using System.Globalization;
using Korvelin.PromoSystem;
using Korvelin.Rackmoor.Promos;
using Rackmoor;
using Rackmoor.Scenes;
using static Korvelin.Rackmoor.Promos.RKMLayoutDelegateDisplayTypes;

namespace Tests.Game.Promotions;

/// <summary>When the deals that ship come, and when they go.</summary>
public sealed class DealTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly StoreCustomer customer;

    public DealTests()
    {
        customer = new(game);
        customer.Start(game.OpenWhole);

        // Else London's deal comes beside the others.
        TestWallet.Credit("cue:uk", 1);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheFirstStarterPackComesWithAWinAndLiesInTheShopForThreeDays()
    {
        // With level 8 open the win is too early, and with level 9 it starts the deal. The steps
        // of 71 and 2 hours then lie on both sides of the 72 hours that it lasts.
        Win(opens: 8);
        Assert.Empty(Deals());

        Win(opens: 9);
        Assert.Equal(["starter_1"], Deals());
        customer.Start(game.RestartWhole);
        Assert.Equal(["starter_1"], Deals());

        Skip(TimeSpan.FromHours(71));
        Assert.Equal(["starter_1"], Deals());
        Skip(TimeSpan.FromHours(2));
        Assert.Empty(Deals());

        Win(opens: 10);
        Assert.Empty(Deals());
    }

    [Fact]
    public void WhatIsBoughtIsGoneAlsoWhenTheStoreDeliversItAfterARestart()
    {
        foreach (var answer in new[] { "Buy", "No answer until the next start" })
        {
            // Both answers are tried in one game. Without forgetting, the purchase of the first
            // round would still keep starter_1 away in the second.
            PromoSystem.Instance.ForgetAll();
            StoreCustomer.FillPurse();
            Win(opens: 9);
            customer.ShowTools();
            Buy("starter_1");
            customer.Answer(answer);
            game.Pass(1);
            // An unanswered purchase must not remove the deal yet. It goes after the restart, when
            // the store delivers, and another win must not bring it back.
            Assert.Equal(answer == "Buy" ? [] : ["starter_1"], Deals());

            customer.Start(game.RestartWhole);
            game.Pass(1);
            Win(opens: 9);
            Assert.Empty(Deals());
        }
    }

    [Fact]
    public void OnePopupThatWasOpenWhenTheGameCrashedDoesNotOpenAgain()
    {
        Win(opens: 9);
        OpenMap();
        game.StepUntil(StateIdentifier.MainMenuPromoPopupState.IsOpen);
        game.Pass(1.5);
        // Kill ends the game while the popup is still open, unlike the restarts elsewhere in this
        // class.
        game.Kill();
        customer.Start(game.OpenWhole);
        OpenMap();
        game.Pass(1);
        Assert.False(StateIdentifier.MainMenuPromoPopupState.IsOpen());
        Assert.Equal(["starter_1"], Deals());

        static void OpenMap()
        {
            // The permission is given anew on each visit to the map, so a popup that stays away
            // after the crash can't be explained by a missing permission.
            MapVariables.Instance.canShowPromoPopup.Value = true;
            StateIdentifier.SagaMapState.Enter();
            PromoPlaces.ComposeForMap().Enter();
        }
    }

    [Fact]
    public void HelpComesOnceAWeekAndCanBeBoughtAgainWhileItLasts()
    {
        StoreCustomer.FillPurse();
        Lack(ProductIds.Undo);
        Assert.Equal(["help_coins"], Deals());
        // Two purchases show that buying doesn't end this deal, whereas starter_1 is gone after
        // one.
        for (var i = 0; i < 2; i++)
        {
            Buy("help_coins");
            customer.Answer("Buy");
            game.Pass(1);
            Assert.Equal(["help_coins"], Deals());
        }

        // After 25 hours the day is over, but the week of rest isn't: lacking Undo brings nothing,
        // while ExtraShots leads to a different offer. With seven more days, 8 days and an hour
        // have passed since help_coins began, and it may return.
        Skip(TimeSpan.FromHours(25));
        Lack(ProductIds.Undo);
        Assert.Empty(Deals());
        Lack(ProductIds.ExtraShots);
        Assert.Equal(["help_shots"], Deals());
        Skip(TimeSpan.FromDays(7));
        Lack(ProductIds.AimBoost);
        Assert.Equal(["help_coins"], Deals());
    }

    /// <summary>His cue room promises it.</summary>
    [Fact]
    public void WhoMissedTheCueOfACityIsOfferedItAgainAfterAMonth()
    {
        Win(opens: 16);
        Assert.Contains("city_paris", Deals());
        Skip(TimeSpan.FromDays(4));
        WinOften();
        Assert.Empty(Deals());
        Assert.NotNull(CuesService.Instance.GetSale(Find("cue:ash")));

        // Together with the 4 days before, 32 days have passed since the deal began, which is
        // enough for its return.
        Skip(TimeSpan.FromDays(28));
        WinOften();
        Assert.Equal(["city_paris"], Deals());

        // Owning the cue is what keeps the deal away now, as 40 more days would otherwise be long
        // enough.
        TestWallet.Credit("cue:ash", 1);
        Skip(TimeSpan.FromDays(40));
        WinOften();
        Assert.Empty(Deals());

        // Level 22 is open here, so Paris lies behind the player. A hundred wins make sure that an
        // empty shop isn't just the result of too few chances.
        void WinOften()
        {
            for (var i = 0; i < 100; i++)
            {
                Win(opens: 22);
            }
        }

        static CueData Find(string product) => CuesService.CuesData.Single(cue => cue.CueProductId == product);
    }

    [Fact]
    public void WinterBeginsWithAWinAndEndsForAll()
    {
        // The start needs both the date and a win with level 5 open, so each is missing once
        // before the deal comes. The end is a fixed moment and doesn't count from the win.
        SetDate("2026-12-17 23:59");
        Win(opens: 5);
        Assert.Empty(Deals());
        SetDate("2026-12-18 00:01");
        Win(opens: 4);
        Assert.Empty(Deals());
        Win(opens: 5);
        Assert.Equal(["winter_2026"], Deals());
        SetDate("2027-01-02 23:59");
        Assert.Equal(["winter_2026"], Deals());
        SetDate("2027-01-03 00:00");
        Assert.Empty(Deals());

        SetDate("2027-12-24 12:00");
        Win(opens: 62);
        Assert.Contains("winter_2027", Deals());
        // The cue is credited without a purchase, and owning it must be enough to end the deal.
        TestWallet.Credit("cue:flame", 1);
        game.Pass(1);
        Assert.DoesNotContain("winter_2027", Deals());
    }

    /// <summary>
    /// Asks as the shop does: a display for ShopDeals is registered, receives its offers and is
    /// removed at once, so that it doesn't stay behind as a place for later deals.
    /// </summary>
    private static string[] Deals()
    {
        var shop = new TestDisplay(ShopDeals);
        PromoManager.RegisterDisplayComponent(shop);
        PromoManager.UnregisterDisplayComponent(shop);
        return [.. shop.Offers.Select(offer => offer.Config.OfferName)];
    }

    /// <param name="opens">The highest level that the player may play then.</param>
    private static void Win(int opens)
    {
        // The profile counts levels from zero, so level 9 being open is stored as 8. It is set
        // before the event because the start conditions read it when the win is announced.
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(opens - 1);
        GameplayService.Instance.DispatchOnMatchStandsEvent(MatchState.Won);
    }

    private static void Lack(string product) => WalletVariables.Instance.unaffordableProduct.Value = product;

    private void Buy(string offer)
    {
        // Runs the action behind the card's button. It returns with the store's question open, and
        // the caller has to answer it.
        var deal = PromoSystem.Instance.GetOffer(offer)!;
        Assert.True(deal.Config.GetAction("buy", out var buy));
        game.Call(() =>
        {
            ActionManager.ExecuteAction(buy, deal, new TestDisplay(ShopDeals));
            return true;
        });
        customer.AwaitQuestion();
    }

    /// <summary>
    /// Turns a date into a distance from the game's present time, because the clock can only be
    /// shifted.
    /// </summary>
    private void SetDate(string date) => Skip(DateTime.Parse(date, CultureInfo.InvariantCulture) - Application.Clock.GetLocalNow().DateTime);

    private void Skip(TimeSpan time)
    {
        // The shift adds up over a test. The second that passes afterwards lets the game notice
        // the new time.
        Application.Clock.Shift += time;
        game.Pass(1);
    }
}
