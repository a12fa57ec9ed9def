/*
 * Simulates a year of play with random matches, purchases and breaks, and checks the rules for
 * deals all along the way. The test alternates PlayFor, which is one run of the game, with a
 * restart and a jump of the clock. PlayMatch and Pass end in Look, which compares the active deals
 * with the record in begun, bought and lastReturn. These fields outlive the restarts, so rules
 * that span weeks can be checked. Close deals with a popup that has opened and sometimes buys its
 * offer.
 */
using Korvelin.PromoSystem;
using Korvelin.Rackmoor.Promos;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Promotions;

/// <summary>A year of one player: he wins and loses, lacks coins, buys now and then, and comes back after hours or weeks.</summary>
public sealed class DealYearTests : IDisposable
{
    private static readonly string[] Boosters = [ProductIds.Undo, ProductIds.Reposition, ProductIds.AimBoost, ProductIds.ExtraShots];

    private readonly HeadlessGame game = new();
    private readonly StoreCustomer customer;
    /// <summary>
    /// The fixed seed repeats the same choices on each run. One more or one fewer draw anywhere
    /// shifts all that follow, and can change which deals come by and whether the final assertions
    /// hold.
    /// </summary>
    private readonly Random random = new(7);
    /// <summary>
    /// Holds only offers that a purchase ends. Look fails if one of them is active again.
    /// </summary>
    private readonly HashSet<string> bought = [];
    /// <summary>
    /// The latest start that Look has seen for each deal, by name and in seconds.
    /// </summary>
    private readonly Dictionary<string, long> begun = [];
    private readonly List<string> opened = [];
    private int returned;
    /// <summary>
    /// The start of the last deal from a city already left behind. No second one may share it.
    /// </summary>
    private long lastReturn;

    public DealYearTests()
    {
        customer = new(game);
        customer.Start(game.OpenWhole);
        StoreCustomer.FillPurse();
    }

    private static StateIdentifier MapPopup => StateIdentifier.MainMenuPromoPopupState;

    private static StateIdentifier MatchPopup => StateIdentifier.GameplayPromoPopupState;

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    private static IEnumerable<Offer> Deals => PromoSystem.Instance.ActiveOffers.Where(offer => offer.Config.CampaignId == "deals");

    public void Dispose() => game.Dispose();

    [Fact]
    public void NobodyIsPesteredAndNoDealOutstaysItsTime()
    {
        // The clock is read again on each round, since the year passes mainly through the shifts
        // made inside the loop.
        for (var end = Application.Clock.GetLocalNow().AddYears(1); Application.Clock.GetLocalNow() < end;)
        {
            PlayFor(matches: random.Next(3, 7));
            // The moment of return is fixed before the restart, and only the time still left is
            // skipped afterwards. So the restart itself counts towards the break of 3 to 399
            // hours.
            var next = Application.Clock.GetLocalNow() + TimeSpan.FromHours(random.Next(3, 400));
            customer.Start(game.RestartWhole);
            Pass(next - Application.Clock.GetLocalNow());
        }

        // Those of cities that he has left are rare guests.
        Assert.InRange(returned, 1, 26);

        // All kinds came by, and some were bought.
        Assert.Subset(begun.Keys.ToHashSet(), new HashSet<string> { "starter_1", "starter_2", "city_paris", "help_coins", "help_shots", "winter_2026" });
        Assert.NotEmpty(bought);
        Assert.NotEmpty(opened);
    }

    /// <summary>One run of the game.</summary>
    private void PlayFor(int matches)
    {
        // The list grows through the whole year, so the difference at the end counts this run
        // alone. At most one popup may open by itself on the map in a run, however many matches it
        // has.
        var opensBefore = opened.Count;
        MapVariables.Instance.canShowPromoPopup.Value = true;
        for (var i = 0; i < matches; i++)
        {
            var isWon = PlayMatch();
            StateIdentifier.SagaMapState.Enter();
            var map = PromoPlaces.ComposeForMap().Enter();
            game.Pass(1);
            if (MapPopup.IsOpen())
            {
                opened.Add(Close(map, MapPopup));
                // The popup on the map may follow only a win, and only with the counter of fails
                // back at zero.
                Assert.True(isWon && Profile.FailsCounter == 0, $"{opened[^1]} opened by itself after a loss.");
            }

            Assert.False(MapPopup.IsOpen());
            map.DestroyNow();
            StateIdentifier.SagaMapState.Exit();
            Pass(TimeSpan.FromMinutes(random.Next(200)));
        }

        Assert.InRange(opened.Count - opensBefore, 0, 1);
    }

    private bool PlayMatch()
    {
        // Stands in for the match itself. The counter and the newly opened level are settled
        // before the result is announced, because the deals' conditions are checked on that event.
        var fails = DataAsset.Load(new FailsCounterRule());
        var place = PromoPlaces.ComposeForMatch().Enter();
        fails.OnMatchStart();
        // In about one match of four a booster can't be paid for, which is what calls for the help
        // deals.
        if (random.Next(4) == 0)
        {
            WalletVariables.Instance.unaffordableProduct.Value = Boosters[random.Next(4)];
            game.Pass(1);
            if (MatchPopup.IsOpen())
            {
                Close(place, MatchPopup);
            }
        }

        // Of the draws 0 to 4 only 3 and 4 win, so he wins about two matches in five.
        var isWon = random.Next(5) > 2;
        if (isWon)
        {
            fails.OnMatchWon();
            Profile.SetMaximumUnlockedLevel(Profile.MaximumUnlockedLevelIndex + 1);
        }

        GameplayService.Instance.DispatchOnMatchStandsEvent(isWon ? MatchState.Won : MatchState.Quit);
        place.DestroyNow();
        Look();
        return isWon;
    }

    /// <summary>He buys the first one, and others now and then.</summary>
    private string Close(SceneNode place, StateIdentifier popup)
    {
        var (display, offer) = (place.GetComponent<RKMSingleDisplayComponent>()!, place.GetComponent<RKMSingleDisplayComponent>()!.CurrentOffer!);
        // While nothing is in bought he always tries to buy, and the left side then settles it
        // without a draw. Later he buys about one time in four.
        if ((bought.Count == 0 || random.Next(4) == 0) && offer.Config.GetAction("buy", out var buy))
        {
            StoreCustomer.FillPurse();
            game.Call(() =>
            {
                ActionManager.ExecuteAction(buy, offer, display);
                return true;
            });
            customer.AwaitQuestion();
            customer.Answer("Buy");
            game.StepUntil(() => !popup.IsOpen());
            game.StepUntil(StateIdentifier.PurchaseCompletePopupState.IsOpen);
            StateIdentifier.PurchaseCompletePopupState.Exit(ignoreCustomExitCallback: true);
            // A deal such as help_coins stays after a purchase. Recording it would make Look fail
            // on an offer that is rightly still there.
            if (buy.LimitKillsOffer)
            {
                bought.Add(offer.Config.OfferName);
            }
        }

        // A purchase has closed the popup already. Escape is only for the offers that he turns
        // down.
        if (popup.IsOpen())
        {
            Player.Tap(KeyCode.Escape);
        }

        game.StepUntil(() => !popup.IsOpen());
        game.Pass(1);
        return offer.Config.OfferName;
    }

    private void Pass(TimeSpan time)
    {
        // The steps come before the look, so that deals whose time ran out during the jump can be
        // ended first.
        Application.Clock.Shift += time;
        game.Step(2);
        Look();
    }

    /// <summary>No deal is there for longer than it should be, comes again too soon, or after it was bought.</summary>
    private void Look()
    {
        foreach (var offer in Deals)
        {
            var (name, start, now) = (offer.Config.OfferName, offer.LastActivationTimestamp, PromoManager.CurrentTimestamp);
            // The longest stay in days by the first part of the name: winter_2026 may last 16
            // days, from 18 December up to 3 January, and starter_1 three.
            var days = name.Split('_')[0] switch { "help" => 1, "winter" => 16, _ => 3 };
            Assert.True(now - start < days * 86_400, $"{name} is there since {WallClock.ToDate(start)}, and it is {WallClock.ToDate(now)}.");
            Assert.DoesNotContain(name, bought);
            var isAgain = begun.TryGetValue(name, out var before);
            // An equal start means the same stay seen again, so only a new start is measured
            // against the old one.
            if (isAgain && before != start)
            {
                // Days between two starts. The 1000 is longer than the simulated year, so starter
                // and winter deals may not come twice.
                var rest = name.Split('_')[0] switch { "help" => 8, "city" => 31, _ => 1000 };
                Assert.True(start - before >= rest * 86_400, $"{name} has come again on {WallClock.ToDate(start)}.");
            }

            // For a deal not seen before, the earlier start is 0 and thus differs. As begun is
            // updated below, each stay is counted once.
            if (before != start && IsOfAnEarlierCity(offer))
            {
                // Others may come with the same win, but none of another city that he has left.
                Assert.NotEqual(lastReturn, start);
                // Help deals and those that began with the same win are left out. The rest must
                // have begun at least a week earlier.
                Assert.All(begun.Where(deal => !deal.Key.StartsWith("help_", StringComparison.Ordinal) && deal.Value != start), deal =>
                    Assert.True(start - deal.Value >= 7 * 86_400, $"{name} has come soon after {deal.Key}."));
                (lastReturn, returned) = (start, returned + 1);
            }

            // Written last, because the checks above need the previous start.
            begun[name] = start;
        }
    }

    /// <summary>
    /// Looks in the start conditions for a range of levels that ends below the highest open one.
    /// The index is one less than the level: for a range of 16 to 21, index 21 means that level 22
    /// is open and the city is left. Ranges that begin at 1 don't count.
    /// </summary>
    private static bool IsOfAnEarlierCity(Offer deal) =>
        deal.Config.OfferName.StartsWith("city_", StringComparison.Ordinal)
        && deal.Config.StartTriggerConfig!.WillActivate.Questions.SelectMany(question => question.Entries)
            .Any(answer => answer.Value is true && answer.UserPropertyInfo is IntUserPropertyInfo { Min: > 1 } levels && levels.Max <= Profile.MaximumUnlockedLevelIndex);
}
