using Korvelin.ABTest;
using Korvelin.Wallet;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Rewards;

/// <summary>A gift for each day on which the player comes, whatever his clock does.</summary>
public sealed class DailyBonusTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public DailyBonusTests() => Open();

    private static DailyBonusOperation Bonus => StartUp.Instance.dailyBonus;

    private static MetaGameData Record => PlayerDataService.Instance.PlayerData.MetaGame;

    public void Dispose() => game.Dispose();

    /// <summary>The clock begins at noon.</summary>
    [Theory]
    [InlineData("1 2 3", "small big small", "1 2 3")]
    [InlineData("1 2 4 5 6", "small big big small big", "1 2 0 1 2")]
    [InlineData("1 1 1.4 1.6", "small  big", "1  2")]
    [InlineData("1 366 2 3", "small big small", "1 0 1")]
    public void ChestsTakeTurnsAndAMissedDayBringsABigOne(string days, string boxes, string streaks)
    {
        var (opened, counted) = (new List<string>(), new List<string>());
        foreach (var day in days.Split(' '))
        {
            Application.Clock.Shift = TimeSpan.FromDays(double.Parse(day));
            var before = Record.LastDisplayedDailyBonus;
            Bonus.CalculateDailyBonus();
            if (Record.LastDisplayedDailyBonus != before && BoxRewardService.Instance.boxRewardsVariable.TryDequeue(out var box))
            {
                opened.Add(box.RewardName);
                counted.Add($"{Record.ConsecutiveDailyBonusCount}");
            }
        }

        Assert.Equal((string.Join(' ', boxes.Split(' ', StringSplitOptions.RemoveEmptyEntries)), string.Join(' ', streaks.Split(' ', StringSplitOptions.RemoveEmptyEntries))), (string.Join(' ', opened), string.Join(' ', counted)));
    }

    [Fact]
    public void TheCalendarWaitsForWhoStaysAwayAndBeginsAnewAfterSevenGifts()
    {
        ABTestService.SetUserGroups(("SevenDayLogin_v1", "groupA"));
        Assert.False(Bonus.IsConsecutive);
        var given = new List<string>();
        for (var day = 1; day <= 28; day += 2)
        {
            Application.Clock.Shift = TimeSpan.FromDays(day);
            var before = CountAll();
            Bonus.CalculateDailyBonus();
            Bonus.CalculateDailyBonus();
            given.Add(string.Join('+', CountAll().Where(now => now.Value != before.GetValueOrDefault(now.Key)).Select(now => $"{now.Key} {now.Value - before.GetValueOrDefault(now.Key)}")));
        }

        string[] week = ["coin 100", "cons:AimBoost 1", "coin 150", "cons:Undo 1", "lives 30", "cons:Reposition 1"];
        Assert.Equal([.. week, "cue:test_tube 1", .. week, "coin 300+cons:Shots 3"], given);
    }

    /// <summary>Whoever has watched both films in the evening finds "One more?" in the morning's chest all the same.</summary>
    [Theory]
    [InlineData("control")]
    [InlineData("groupA")]
    public void EachGiftBringsItsExtraCard(string group)
    {
        ABTestService.SetUserGroups(("SevenDayLogin_v1", group));
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(10);
        var film = RewardedVideoAd.ExtraCardRewardedVideo;
        film.ResetAdPlacement();
        PlayerDataService.Instance.PlayerData.Advertising.SetPlacementLimit(film.PlacementId, 0);
        Assert.False(film.IsMeetingRequirementsToShowCard());

        Bonus.CalculateDailyBonus();
        Assert.True(BoxRewardService.Instance.boxRewardsVariable.TryDequeue(out var box));
        Assert.Single(PrizeCards.Compose(box.OpenBoxAnimationSettings!), card => card.GetComponentInChildren<CardPrizeAdsExtraCard>(includeInactive: true) is not null);
    }

    /// <summary>Who waits for a server is told so.</summary>
    [Fact]
    public void WithoutADateThereIsNoGiftIfTheServerHasToTellIt()
    {
        Bonus.needsServerTime = true;
        Assert.Equal((false, TimeSpan.MaxValue), (Bonus.IsDailyBonusAvailable(), Bonus.GetTimeForNextReward(default)));
        Bonus.needsServerTime = false;
        Assert.True(Bonus.IsDailyBonusAvailable());
    }

    /// <summary>Of the calendar, endless lives too: the minutes that still run.</summary>
    private static Dictionary<string, long> CountAll() => new(WalletServiceProvider.Implementation.GetAllAmounts().Select(held => KeyValuePair.Create(held.Product.TextId, held.Amount)))
    {
        ["lives"] = (long)Math.Round(Record.LivesServiceData.ActiveModifiers.Where(modifier => modifier.IsActive).Sum(modifier => modifier.Duration) / 60),
    };

    private void Open()
    {
        game.OpenWhole();
        TestWallet.Fill();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
        PlayerDataService.Instance.PlayerData.Profile.IncreaseSessionCount(2);
    }
}
