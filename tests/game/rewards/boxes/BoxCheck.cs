using System.Globalization;
using System.Text.RegularExpressions;
using Korvelin.Configuration;
using Rackmoor;
using Tests.Common.Config;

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

    /// <summary>Each names the file and the row that is at fault.</summary>
    public static IEnumerable<string> FindFaults() =>
    [
        .. ConfigurationCheck.FindLost(typeof(MidCityRewardLevels), typeof(DailyBonusWeights), typeof(MysteryBoxesAvailable), typeof(ProgressiveVideoRewardsPrizes)),
        .. Levels.Keys.Where(level => level < 1 || level > WorldLayoutService.Instance.WorldLayoutData!.LastLevelIndex + 1).Select(level => $"{RowOf<MidCityRewardLevels>(level)}: there is no such level."),
        .. Boosters.Values.SelectMany(booster => FindLostPrize(RowOf<DailyBonusWeights>(booster.Key), booster.Key, booster.QelBundleKey)),
        .. Get<MysteryBoxesAvailable>().Values.SelectMany(row => FindLostPrize(RowOf<MysteryBoxesAvailable>($"{row.BoxID}, {row.Reward}"), row.Reward, row.RewardBundleID)),
        .. Ladder.SelectMany(row => FindLostPrize(RowOf<ProgressiveVideoRewardsPrizes>($"{row.Step}, {row.Reward}"), row.Reward, row.RewardBundleID)),
        .. FindEmpty(),
        .. Enumerable.Range(1, RewardedVideoAd.ProgressiveRewardRewardedVideo.MaximumViews).Where(step => !ProgressiveVideoRewardsRewardHandler.TryGetRewardsForStep(step, out _)).Select(step => $"{FileOf<ProgressiveVideoRewardsPrizes>()}: step {step} has no prize."),
        .. from week in new[] { "first", "default" } from day in Enumerable.Range(1, 7) where !Calendar.ContainsKey($"{week}_{day}") select $"{FileOf<SevenDayLoginRewards>()}: {week}_{day} has no box.",
        .. Calendar.Values.SelectMany(day => FindLostPrize(RowOf<SevenDayLoginRewards>(day.Day), day.BoxID, "")),
        .. FindCuesInTwoBoxes(),
        .. FindCrowded(),
    ];

    /// <summary>Whether this is the first number in a text. Thousands may be set apart in the way of its language, or by a space.</summary>
    public static bool SaysFirst(string words, int number, string language)
    {
        var written = Regex.Match(words, @"\d+(?:[.,'’ \u00A0\u202F]\d+)*").Value;
        string[] marks = language is "en" or "ja" or "ko" or "zh" ? [","] : [".", "'", "’"];
        return marks.Concat(["", " ", "\u00A0", "\u202F"]).Any(mark => written == number.ToString("N0", new NumberFormatInfo { NumberGroupSeparator = mark }));
    }

    private static T Get<T>() where T : class, ITable => ConfigurationService.Get<T>();

    private static string FileOf<T>() => TableRuntimeInfo.Of(typeof(T)).FileName;

    private static string RowOf<T>(object key) => $"{FileOf<T>()}, row {key}";

    private static IEnumerable<string> FindLostPrize(string place, string product, string bundle)
    {
        var needsBundle = product == ProductIds.InfiniteLives || product.StartsWith("cue:", StringComparison.Ordinal);
        if (MysteryBoxesService.IsBox(product) ? MysteryBoxes.All(box => box.Key != product) : EconomyWrapper.GetProduct(product) is null)
        {
            yield return $"{place}: there is no {product}.";
        }
        else if (needsBundle && bundle.Length == 0)
        {
            yield return $"{place}: {product} needs a bundle.";
        }
    }

    private static IEnumerable<string> FindEmpty() =>
    [
        .. Levels.Values.Where(level => level is { QelBundleKey: "", RandomConsumablesAmount: < 1 }).Select(level => $"{RowOf<MidCityRewardLevels>(level.LevelNumber)}: its box can be empty."),
        .. DailyBoxes.Values.Where(box => box.NumPrizes < 1).Select(box => $"{RowOf<DailyBonusBoxes>(box.Key)}: it can be empty."),
        .. Get<DailyBonusCoinPrizes>().Values.Where(prize => prize.CoinsReward < 1).Select(prize => $"{RowOf<DailyBonusCoinPrizes>(prize.Key)}: it can be empty."),
        .. MysteryBoxes.Where(box => !box.Any(IsCertain)).Select(box => $"{FileOf<MysteryBoxesAvailable>()}: {box.Key} can be empty."),
    ];

    /// <summary>One of those that take turns always comes.</summary>
    private static bool IsCertain(MysteryBoxesAvailableEntity row) => row.RewardAmount > 0 && (row.RewardType == MysteryBoxesService.RewardTypeRequiredPrize
        || row is { RewardType: MysteryBoxesService.RewardTypeRandomPrize, PrizeChance: > 0 });

    private static IEnumerable<string> FindCuesInTwoBoxes() => Levels.Values.Select(level => level.QelBundleKey)
        .Concat(Get<MysteryBoxesAvailable>().Values.Select(row => row.RewardBundleID))
        .Concat(StarRoadSystem.Instance!.Prizes!.Select(prize => prize.qelBundleKey))
        .SelectMany(bundle => EconomyWrapper.GetBundle(bundle)?.Products ?? []).Where(product => product.Type == "cue")
        .GroupBy(cue => cue.TextId).Where(cue => cue.Count() > 1).Select(cue => $"{cue.Key} lies in {cue.Count()} boxes: see {FileOf<MidCityRewardLevels>()}, {FileOf<MysteryBoxesAvailable>()} and {FileOf<StarRoadPrizes>()}.");

    private static IEnumerable<string> FindCrowded() => Levels.Values.Select(level => (Box: RowOf<MidCityRewardLevels>(level.LevelNumber), Cards: 1 + level.RandomConsumablesAmount))
        .Concat(DailyBoxes.Values.Select(box => (Box: RowOf<DailyBonusBoxes>(box.Key), Cards: box.NumPrizes)))
        .Concat(MysteryBoxes.Select(box => (Box: $"{FileOf<MysteryBoxesAvailable>()}, {box.Key}", Cards: box.Count(row => row.RewardType != MysteryBoxesService.RewardTypeRandomPrize) + (box.Any(row => row.RewardType == MysteryBoxesService.RewardTypeRandomPrize) ? 1 : 0))))
        .Where(box => box.Cards > MostCards).Select(box => $"{box.Box}: its box can hold {box.Cards} cards, but only {MostCards} fit.");
}
