using System.Globalization;
using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The calendar: seven gifts, drawn when the first of them is due.</summary>
public sealed partial class DailyBonusOperation
{
    public const int PeriodDurationInDays = 7;

    private const string FirstPeriodRewardsTemplate = "first_{0}";
    private const string DefaultPeriodRewardsTemplate = "default_{0}";

    /// <summary>Takes the place of a day that has nothing.</summary>
    private const string DefaultFixedRewardsTemplate = "default";

    private static LoginRewardsData Calendar => PlayerDataService.Instance.PlayerData.LoginRewards;

    /// <summary>A list for each day. When all are collected, the next seven take their place.</summary>
    public static IReadOnlyList<IReadOnlyList<RewardInfo>> GetRewardsForPeriod()
    {
        var isUsedUp = Calendar.HasRewards && Record.ConsecutiveDailyBonusCount >= PeriodDurationInDays;
        if (isUsedUp || !Calendar.HasRewards)
        {
            Calendar.IsFirstPeriod &= !isUsedUp;
            GenerateRewardsForPeriod();
        }

        return Calendar.NextPeriodRewards;
    }

    /// <summary>Begins seven new days.</summary>
    public static void GenerateRewardsForPeriod()
    {
        Record.ResetConsecutiveDailyBonus();
        Calendar.ResetRewards();
        var template = Calendar.IsFirstPeriod ? FirstPeriodRewardsTemplate : DefaultPeriodRewardsTemplate;
        for (var day = 1; day <= PeriodDurationInDays; day++)
        {
            var rewards = Draw(string.Format(CultureInfo.InvariantCulture, template, day));
            Calendar.AddNextRewards(rewards.Count > 0 ? rewards : Draw(DefaultFixedRewardsTemplate));
        }
    }

    private static List<RewardInfo> Draw(string day)
    {
        List<RewardInfo> rewards = [];
        if (ConfigurationService.Get<SevenDayLoginRewards>().GetValueOrDefault(day) is not { } row || !MysteryBoxesService.TryGetBoxRewardsByBoxID(row.BoxID, out rewards))
        {
            Application.Log.Error($"The calendar has nothing for the day {day}");
        }

        return rewards;
    }
}
