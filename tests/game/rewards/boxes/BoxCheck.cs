using Korvelin.Configuration;
using Rackmoor;

namespace Tests.Game.Rewards;

/// <summary>Finds what is wrong with the tables of all that comes out of boxes.</summary>
internal static class BoxCheck
{
    /// <summary>One more may come for a video.</summary>
    private const int MostCards = PrizeCards.CardContainerMaximumAmount - 1;

    private static MidCityRewardLevels Levels => Get<MidCityRewardLevels>();

    private static DailyBonusWeights Boosters => Get<DailyBonusWeights>();

    private static DailyBonusBoxes DailyBoxes => Get<DailyBonusBoxes>();

    private static IEnumerable<IGrouping<string, MysteryBoxesAvailableEntity>> MysteryBoxes => Get<MysteryBoxesAvailable>().Values.GroupBy(row => row.BoxID);

    private static IEnumerable<ProgressiveVideoRewardsPrize> Ladder => Get<ProgressiveVideoRewardsPrizes>().Values;

    private static SevenDayLoginRewards Calendar => Get<SevenDayLoginRewards>();

    /// <summary>Each names the row that is at fault.</summary>
    public static IEnumerable<string> FindFaults() =>
    [
        .. Levels.Keys.Where(level => level < 1 || level > WorldLayoutService.Instance.WorldLayoutData!.LastLevelIndex + 1).Select(level => $"box of level {level}: there is no such level"),
        .. Levels.Values.Where(level => level.QelBundleKey.Length > 0).SelectMany(level => FindLostPrize($"box of level {level.LevelNumber}", "cue:", level.QelBundleKey)),
        .. Boosters.Values.SelectMany(booster => FindLostPrize("dailyBonusWeights", booster.Key, booster.QelBundleKey)),
        .. Get<MysteryBoxesAvailable>().Values.SelectMany(row => FindLostPrize(row.BoxID, row.Reward, row.RewardBundleID)),
        .. Ladder.SelectMany(row => FindLostPrize($"step {row.Step}", row.Reward, row.RewardBundleID)),
        .. FindEmpty(),
        .. Enumerable.Range(1, RewardedVideoAd.ProgressiveRewardRewardedVideo.MaximumViews).Where(step => !ProgressiveVideoRewardsRewardHandler.TryGetRewardsForStep(step, out _)).Select(step => $"step {step} has no prize"),
        .. from week in new[] { "first", "default" } from day in Enumerable.Range(1, 7) where !Calendar.ContainsKey($"{week}_{day}") select $"calendar: {week}_{day} has no box",
        .. Calendar.Values.SelectMany(day => FindLostPrize($"calendar: {day.Day}", day.BoxID, "")),
        .. FindCuesInTwoBoxes(),
        .. FindCrowded(),
    ];

    private static T Get<T>() where T : class, ITable => ConfigurationService.Get<T>();

    private static IEnumerable<string> FindLostPrize(string place, string product, string bundle)
    {
        var needsBundle = product == ProductIds.InfiniteLives || product.StartsWith("cue:", StringComparison.Ordinal);
        if (MysteryBoxesService.IsBox(product) ? MysteryBoxes.All(box => box.Key != product) : product != "cue:" && EconomyWrapper.GetProduct(product) is null)
        {
            yield return $"{place}: there is no {product}";
        }
        else if ((needsBundle || bundle.Length > 0) && EconomyWrapper.GetBundle(bundle) is null)
        {
            yield return $"{place}: there is no bundle {bundle} for {product}";
        }
    }

    private static IEnumerable<string> FindEmpty() =>
    [
        .. Levels.Values.Where(level => level is { QelBundleKey: "", RandomConsumablesAmount: < 1 }).Select(level => $"box of level {level.LevelNumber} can be empty"),
        .. DailyBoxes.Values.Where(box => box.NumPrizes < 1).Select(box => $"{box.Key} can be empty"),
        .. MysteryBoxes.Where(box => !box.Any(IsCertain)).Select(box => $"{box.Key} can be empty"),
        .. Get<DailyBonusCoinPrizes>().Values.Where(prize => prize.CoinsReward < 1).Select(prize => $"{prize.Key} can be empty"),
    ];

    /// <summary>One of those that take turns always comes.</summary>
    private static bool IsCertain(MysteryBoxesAvailableEntity row) => row.RewardAmount > 0 && (row.RewardType == MysteryBoxesService.RewardTypeRequiredPrize
        || row is { RewardType: MysteryBoxesService.RewardTypeRandomPrize, PrizeChance: > 0 });

    private static IEnumerable<string> FindCuesInTwoBoxes() => Levels.Values.Select(level => level.QelBundleKey)
        .Concat(Get<MysteryBoxesAvailable>().Values.Select(row => row.RewardBundleID))
        .Concat(StarRoadSystem.Instance!.Prizes!.Select(prize => prize.qelBundleKey))
        .SelectMany(bundle => EconomyWrapper.GetBundle(bundle)?.Products ?? []).Where(product => product.Type == "cue")
        .GroupBy(cue => cue.TextId).Where(cue => cue.Count() > 1).Select(cue => $"{cue.Key} lies in {cue.Count()} boxes");

    private static IEnumerable<string> FindCrowded() => Levels.Values.Select(level => ($"box of level {level.LevelNumber}", 1 + level.RandomConsumablesAmount))
        .Concat(DailyBoxes.Values.Select(box => (box.Key, box.NumPrizes)))
        .Concat(MysteryBoxes.Select(box => (box.Key, box.Count(row => row.RewardType != MysteryBoxesService.RewardTypeRandomPrize) + (box.Any(row => row.RewardType == MysteryBoxesService.RewardTypeRandomPrize) ? 1 : 0))))
        .Where(box => box.Item2 > MostCards).Select(box => $"{box.Item1} can hold {box.Item2} cards, but only {MostCards} fit");
}
