using Korvelin.Configuration;
using Korvelin.Economy.Lives;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Rewards;

/// <summary>What the player gets out of boxes.</summary>
public sealed class BoxPrizesTests : IDisposable
{
    /// <summary>So often each box is opened: every prize comes, the rarest a dozen times.</summary>
    private const int Openings = 150;

    private static readonly string[] Boosters = [ProductIds.AimBoost, ProductIds.InfiniteLives, ProductIds.Reposition, ProductIds.ExtraShots, ProductIds.Undo];

    private readonly HeadlessGame game = new();

    public BoxPrizesTests()
    {
        game.OpenWhole();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
    }

    public static TheoryData<string, string[]> Boxes => new()
    {
        { "5", [ProductIds.Coins, .. Boosters] },
        { "15", ["cue:black_matte"] },
        { "25", [ProductIds.Coins, .. Boosters] },
        { "35", ["cue:composite"] },
        { "small", [ProductIds.Coins, .. Boosters] },
        { "big", [ProductIds.Coins, .. Boosters] },
        { "box_progressive_video_rewards", [ProductIds.Coins, ProductIds.AimBoost, ProductIds.Reposition, ProductIds.ExtraShots, ProductIds.Undo] },
    };

    private static BoxRewardService Service => BoxRewardService.Instance;

    private static double EndlessMinutes => LivesService.Instance.GetActiveModifiers().Sum(modifier => modifier.RemainingDuration.TotalMinutes);

    public void Dispose() => game.Dispose();

    [Theory]
    [MemberData(nameof(Boxes), DisableDiscoveryEnumeration = true)]
    public void TheCardsAddUpToWhatThePlayerGets(string box, string[] prizes)
    {
        var seen = new HashSet<string>();
        for (var i = 0; i < Openings; i++)
        {
            var reward = Create(box);
            var before = prizes.ToDictionary(prize => prize, CountOwned);
            Service.AddRewardToQueue(reward);
            var promised = reward.OpenBoxAnimationSettings!.cards.ToLookup(FindProduct, CountOnCard);
            Assert.All(prizes, prize => Assert.Equal(promised[prize].Sum(), CountOwned(prize) - before[prize], 0.01));
            seen.UnionWith(promised.Select(card => card.Key));
        }

        Assert.Equal(prizes.Order(), seen.Order());
    }

    [Fact]
    public void ACueComesIntoThePlayersHand()
    {
        Service.AddRewardToQueue(Create("15"));
        Assert.Equal("cue:black_matte", CuesService.Instance.EquippedCueData!.CueProductId);
    }

    [Fact]
    public void OneIsPaidOnceHoweverOftenItIsHandedOver()
    {
        var reward = new RewardData(TransactionsContextKeys.MID_CITY);
        reward.SetCoins(50);
        reward.AddProduct(ProductIds.ExtraShots, "cons:Shots 3", 1);
        reward.AddProduct(ProductIds.ExtraShots, null, 1);
        reward.AddProduct(ProductIds.InfiniteLives, "cons:InfiniteLives 60", 2);
        var (coins, shots) = (CountOwned(ProductIds.Coins), CountOwned(ProductIds.ExtraShots));
        reward.AddToThePlayer();
        reward.AddToThePlayer();
        reward.AddToPlayerAsBox();
        Assert.Equal((50, 6), (CountOwned(ProductIds.Coins) - coins, CountOwned(ProductIds.ExtraShots) - shots));
        Assert.Equal(120, EndlessMinutes, 0.1);
        Assert.Equal(0, TestWallet.GetAmount(ProductIds.InfiniteLives));
    }

    /// <summary>What can't be given gets no card, and a box with nothing else doesn't come.</summary>
    [Fact]
    public void NoCardPromisesWhatTheCatalogueHasNoMore()
    {
        var isNoted = false;
        var reward = new RewardData(TransactionsContextKeys.MID_CITY);
        reward.AddProduct("cue:lost", "cue:lost 1", 1);
        reward.AddToPlayerAsBox(() => isNoted = true);
        game.ExpectError("cue:lost");
        Assert.Equal((0, false), (Service.boxRewardsVariable.RewardsOnQueueCount, isNoted));

        var box = new RewardBoxData(BoxRewardType.Random, TransactionsContextKeys.MID_CITY);
        box.AddBundleKeys("nothing 1");
        box.AddConsumables([ProductIds.Undo, "cons:Lost", ProductIds.Undo]);
        Service.AddRewardToQueue(box);
        game.ExpectError("nothing 1");
        game.ExpectError("cons:Lost");
        Assert.Equal([ProductIds.Undo, ProductIds.Undo], box.OpenBoxAnimationSettings!.cards.Select(FindProduct));
    }

    [Fact]
    public void AMysteryBoxHoldsEachPrizeAsOftenAsTheTableSays()
    {
        var table = ConfigurationService.Get<MysteryBoxesAvailable>();
        Add("coin", "required", 1);
        Add(ProductIds.Undo, "random", 3);
        Add(ProductIds.AimBoost, "random", 1);
        Add(ProductIds.ExtraShots, "random-independent", 1);
        Add(ProductIds.Reposition, "random-independent", 0.2f);
        Add("cue:flame", "random-independent", 0);
        Add("cue:ruby", "someday", 1);
        var drawn = new Dictionary<string, int>();
        for (var i = 0; i < 4000; i++)
        {
            Assert.True(MysteryBoxesService.TryGetBoxRewards("box_test", out var rows));
            rows.ForEach(row => drawn[row.Reward] = drawn.GetValueOrDefault(row.Reward) + 1);
        }

        Assert.Equal((4000, 4000, 4000), (drawn["coin"], drawn[ProductIds.ExtraShots], drawn[ProductIds.Undo] + drawn[ProductIds.AimBoost]));
        Assert.InRange(drawn[ProductIds.Undo], 2850, 3150);
        Assert.InRange(drawn[ProductIds.Reposition], 680, 920);
        Assert.DoesNotContain(drawn.Keys, reward => reward.StartsWith("cue:", StringComparison.Ordinal));

        void Add(string reward, string type, float chance) =>
            table[new("box_test", reward)] = new() { BoxID = "box_test", Reward = reward, RewardAmount = 1, RewardType = type, PrizeChance = chance };
    }

    [Fact]
    public void AnUnknownBoxIsASmallOne()
    {
        var reward = Create("box_lost");
        game.ExpectError("box_lost");
        Assert.Single(reward.GenerateCards(false, true));
    }

    /// <summary>A box among the prizes comes by itself, before the others.</summary>
    [Fact]
    public void SeveralPrizesShareABox()
    {
        var isNoted = false;
        MysteryBoxesService.Instance.SendToPlayerAsBox(
            "Today",
            [new(ProductIds.Coins, 40, null), new("box_progressive_video_rewards", 1, null), new(ProductIds.ExtraShots, 2, "cons:Shots 3")],
            TransactionsContextKeys.DAILY_BONUS,
            () => isNoted = true);
        Assert.True(isNoted);
        Assert.Equal(["box_progressive_video_rewards", ""], TakeAll().Select(box => (box.OpenBoxAnimationSettings!.ribbonTitle, box.RewardName)).Select(box => box is ("Today", var name) ? name : "no title"));
    }

    /// <summary>Whoever has lost lately gets more of what helps him, whatever boxes he opened before.</summary>
    [Theory]
    [InlineData(0, 0.08)]
    [InlineData(10, 0.22)]
    public void ExtraShotsComeMoreOftenAfterLostMatches(int lost, double share)
    {
        DailyBonusRewardHandler.GetRandomConsumables(1);
        PlayerDataService.Instance.PlayerData.Profile.SetFailsCounter(lost);
        Assert.InRange(DailyBonusRewardHandler.GetRandomConsumables(20_000).Count(id => id == ProductIds.ExtraShots) / 20_000.0, share - 0.015, share + 0.015);
    }

    private static List<RewardData> TakeAll()
    {
        var boxes = new List<RewardData>();
        while (Service.boxRewardsVariable.TryDequeue(out var box))
        {
            boxes.Add(box);
        }

        return boxes;
    }

    private static RewardData Create(string box)
    {
        if (int.TryParse(box, out var level))
        {
            return MidCityRewardManager.CreateBox(level);
        }

        if (!MysteryBoxesService.IsBox(box))
        {
            return DailyBonusRewardHandler.GetReward(box);
        }

        var reward = new RewardData(TransactionsContextKeys.PROGRESSIVE_REWARDS, box);
        Assert.True(MysteryBoxesService.Instance.TryGetMysteryBoxRewardDataByBoxID(box, reward));
        return reward;
    }

    private static double CountOwned(string product) => product == ProductIds.InfiniteLives ? EndlessMinutes : TestWallet.GetAmount(product);

    private static string FindProduct(OpenBoxAnimationSettings.Card card) =>
        card.cueIdentifier ?? Boosters.Append(ProductIds.Coins).Single(product => RewardService.Instance.productVisuals.GetVisualForProductByID(product)!.Sprite == card.RewardVisualData.sprite);

    private static double CountOnCard(OpenBoxAnimationSettings.Card card) =>
        Math.Max(1, card.count) * (card.RewardVisualData.iconText is [.. var minutes, 'm'] ? int.Parse(minutes) : card.RewardVisualData.amount);
}
