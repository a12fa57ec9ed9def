using Korvelin.Configuration;
using Korvelin.Core;
using Rackmoor;

namespace Tests.Game.Rewards;

public sealed class BoxContentTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public BoxContentTests()
    {
        game.OpenWhole();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
    }

    public static TheoryData<string, Action> Faults => new()
    {
        { "table_midCityRewardLevels.json, row 999: there is no such level", () => Table<MidCityRewardLevels>()[999] = new() { LevelNumber = 999, RandomConsumablesAmount = 1 } },
        { "table_midCityRewardLevels.json, row 15: there is no bundle cue:lost 1", () => Table<MidCityRewardLevels>()[15] = new() { LevelNumber = 15, QelBundleKey = "cue:lost 1" } },
        { "table_midCityRewardLevels.json, row 5: its box can be empty", () => Table<MidCityRewardLevels>()[5] = new() { LevelNumber = 5 } },
        { "table_midCityRewardLevels.json, row 5: its box can hold 6 cards", () => Table<MidCityRewardLevels>()[5] = new() { LevelNumber = 5, RandomConsumablesAmount = 5 } },
        { "cue:classic lies in 2 boxes", () => Table<MidCityRewardLevels>()[15] = new() { LevelNumber = 15, QelBundleKey = "cue:classic 1" } },
        { "table_dailyBonusWeights.json, row cons:Lost: there is no cons:Lost", () => Table<DailyBonusWeights>()["cons:Lost"] = new() { Key = "cons:Lost" } },
        { "table_dailyBonusWeights.json, row cons:InfiniteLives: cons:InfiniteLives needs a bundle", () => Table<DailyBonusWeights>()[ProductIds.InfiniteLives] = new() { Key = ProductIds.InfiniteLives } },
        { "table_mysteryBoxesAvailable.json: box_test can be empty", () => Table<MysteryBoxesAvailable>()[new("box_test", "coin")] = new() { BoxID = "box_test", Reward = "coin", RewardAmount = 5, RewardType = "random-independent", PrizeChance = 0.5f } },
        { "table_progressiveVideoRewardsPrizes.json, row 5, box_lost: there is no box_lost", () => Table<ProgressiveVideoRewardsPrizes>()[new(5, "box_lost")] = new() { Step = 5, Reward = "box_lost" } },
        { "table_progressiveVideoRewardsPrizes.json: step 4 has no prize", () => Table<ProgressiveVideoRewardsPrizes>().Remove(new(4, ProductIds.InfiniteLives)) },
        { "table_sevenDayLoginRewards.json: first_3 has no box", () => Table<SevenDayLoginRewards>().Remove("first_3") },
        { "table_sevenDayLoginRewards.json, row default_7: there is no box_lost", () => Table<SevenDayLoginRewards>()["default_7"] = new() { Day = "default_7", BoxID = "box_lost" } },
    };

    public void Dispose() => game.Dispose();

    [Trait("Checks", "Content")]
    [Fact]
    public void AllThatComesOutOfBoxesIsSound() => Tests.Faults.ExpectNone(BoxCheck.FindFaults());

    /// <summary>Who changes the coins in a box has to change its words, too.</summary>
    [Trait("Checks", "Content")]
    [Theory]
    [InlineData("login_chest_name", "box_login_chest")]
    [InlineData("mystery_box_subtitle", "box_progressive_video_rewards")]
    public void TheWordsNameTheCoinsThatABoxHolds(string text, string box)
    {
        var coins = Table<MysteryBoxesAvailable>()[new(box, ProductIds.Coins)].RewardAmount;
        Tests.Faults.ExpectNone(Application.Content.List("texts")
            .Select(address => (Address: address, Words: (string)((Dictionary<string, object?>)Json.Deserialize(Application.Content.ReadText(address))!)[text]!))
            .Where(found => !BoxCheck.SaysFirst(found.Words, coins, Path.GetFileName(found.Address)[..2]))
            .Select(found => $"{found.Address}: {text} says \"{found.Words}\", but {box} holds {coins} coins."));
    }

    [Theory]
    [InlineData("en ja ko zh", "1000 coins|1,000 coins|コイン1,000枚、ショット3回|1,000金币，加3杆|1 000 coins", "1.000 coins|1,0 coins|1,00 coins|100,0 coins|1,0000 coins|1,000,000 coins|1,001 coins|11,000 coins|coins")]
    [InlineData("de es fr it pl pt ru tr", "1000 Münzen|1.000 monedas, 3 tiros|1 000 pièces|1\u00A0000 monet|Монеты: 1\u202F000, удары: 3|1'000 monete|1’000 Münzen", "1,000 jeton|1.0 jeton|100.0 jeton|1.000,5 jeton|10 000 jeton|1 00 jeton|999 jeton")]
    public void ANumberInATextIsReadAsItsLanguageWritesIt(string languages, string right, string wrong) => Assert.All(languages.Split(' '), language =>
    {
        Assert.All(right.Split('|'), words => Assert.True(BoxCheck.SaysFirst(words, 1000, language), words));
        Assert.All(wrong.Split('|'), words => Assert.False(BoxCheck.SaysFirst(words, 1000, language), words));
    });

    [Theory]
    [MemberData(nameof(Faults), DisableDiscoveryEnumeration = true)]
    public void AFaultIsFoundByItsName(string fault, Action make)
    {
        make();
        Assert.StartsWith(fault, Assert.Single(BoxCheck.FindFaults()));
    }

    private static T Table<T>() where T : class, ITable => ConfigurationService.Get<T>();
}
