using Korvelin.Configuration;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Draws what lies in the boxes of the daily bonus, and coins and boosters for other boxes too.</summary>
public static class DailyBonusRewardHandler
{
    private static PlayerData Player => PlayerDataService.Instance.PlayerData;

    /// <summary>A box of the daily bonus, with the settings of its opening.</summary>
    /// <param name="boxName">Empty for the one that is due.</param>
    public static RewardBoxData GetReward(string? boxName = null)
    {
        var name = string.IsNullOrEmpty(boxName) ? GetBoxName(Player.MetaGame.ConsecutiveDailyBonusCount) : boxName;
        var (hasCoins, consumables) = GetPrizeAmounts(ConfigurationService.Get<DailyBonusBoxes>()[name]);
        var box = CreateBox(name);
        box.SetCoins(hasCoins ? GetCoinReward() : 0);
        box.AddConsumables(GetRandomConsumables(consumables));
        return box;
    }

    /// <summary>An empty one.</summary>
    public static RewardBoxData CreateBox(string name, BoxRewardType type = BoxRewardType.Random)
    {
        var box = new RewardBoxData(type, TransactionsContextKeys.DAILY_BONUS);
        box.SetBoxName(name);
        box.SetAnimationSettings(new()
        {
            fadeoutOnComplete = true,
            showRibbon = true,
            ribbonTitle = LocalizationKeys.DAILY_BONUS_RIBBON_TITLE.Localize(),
            ribbonSubTitle = LocalizationKeys.DAILY_BONUS_RIBBON_SUBTITLE.Localize(),
            boxSprite = RewardBoxVisual.Values.Find(name)?.Sprite,
        });
        return box;
    }

    /// <summary>The boxes take turns, and a new player begins with the first.</summary>
    /// <param name="streak">So many days in a row the player has come, today included.</param>
    public static string GetBoxName(int streak) => ConfigurationService.Get<DailyBonusBoxes>().GetAt(GetBoxIndex(streak)).Key;

    public static int GetBoxIndex(int streak) => ~streak & 1;

    /// <summary>Coins take the place of one booster.</summary>
    public static (bool HasCoins, int Consumables) GetPrizeAmounts(DailyBonusBoxe box)
    {
        var hasCoins = Application.Random.Unit() <= box.FirstPrizeCoinChance;
        return (hasCoins, box.NumPrizes - (hasCoins ? 1 : 0));
    }

    public static int GetCoinReward() => ConfigurationService.Get<DailyBonusCoinPrizes>().Values.PickRandom().CoinsReward;

    /// <summary>Who has lost lately gets more of what helps him. The same one can come several times.</summary>
    public static string[] GetRandomConsumables(int amount)
    {
        var most = ConfigurationService.Get<FailsCounterSettings>()["default"].Max;
        var weights = ConfigurationService.Get<DailyBonusWeights>().Values.Select(row => new RewardProbabilityHelper.RewardWeight(row.VariableChanceRate, row.Key, row.FixedChanceRate));
        var chances = RewardProbabilityHelper.ProcessRewardProbabilities([.. weights], Math.Clamp(Player.Profile.FailsCounter + 1, 0, most));
        return [.. Enumerable.Range(0, amount).Select(_ => Draw(chances, Application.Random.Unit()))];
    }

    /// <summary>Rounding can leave the last one a little short of 1.</summary>
    private static string Draw(RewardProbabilityHelper.RewardChanceEntry[] chances, float roll) =>
        chances.FirstOrDefault(chance => chance.MaximumChance >= roll, chances[^1]).RewardId;
}
