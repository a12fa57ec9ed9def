using Korvelin.Localization;

namespace Rackmoor;

/// <summary>What the player gets, and how many days in a row he has come.</summary>
public sealed partial class DailyBonusOperation
{
    /// <summary>Today follows the day of the last one, or it is his first.</summary>
    public bool ShouldIncreaseDailyBonusStreak() => !Record.HasLastDailyBonusDateTime || IsFreeDailyBonusAvailable()
        || (IsConsecutive ? DaysSinceLast == 1 : DaysSinceLast >= 1);

    /// <summary>The calendar waits for who stays away.</summary>
    public bool ShouldBreakDailyBonusStreak() => IsConsecutive && Record.HasLastDailyBonusDateTime && DaysSinceLast >= 2;

    /// <summary>Gives today's gift, unless he has it already.</summary>
    public void CalculateDailyBonus()
    {
        if (!IsDailyBonusAvailable())
        {
            Note($"Nothing is due. The last one came at {Record.LastDisplayedDailyBonus:u}, the next one comes in {-SimulatedTimeToNextReward:c}.");
        }
        else if (IsConsecutive)
        {
            CalculateConsecutiveDailyBonus();
        }
        else
        {
            CalculateSevenDayLoginReward();
        }
    }

    /// <summary>Shows the days, or the calendar.</summary>
    /// <param name="skipIntro">The days don't slide in.</param>
    public void ShowConsecutiveRewards(bool skipIntro)
    {
        if (!IsConsecutive)
        {
            StateIdentifier.SevenDayLoginRewardsState.Enter();
            return;
        }

        ConsecutiveRewardsAnimation.SetSettings(GetConsecutiveRewardSettings(Record.ConsecutiveDailyBonusCount, skipIntro));
        StateIdentifier.ConsecutiveRewardState.Enter();
    }

    /// <summary>The chest that comes next. The calendar's gifts all lie in a white one.</summary>
    public Sprite? GetNextBox() => IsConsecutive ? GetBox(GetNextStreak()) : RewardBoxVisual.Coin.Sprite;

    private static int DaysSinceLast => (Now.Date - Record.LastDisplayedDailyBonus.Date).Days;

    private void CalculateConsecutiveDailyBonus()
    {
        var streak = GetNextStreak();
        var box = debugReward ?? DailyBonusRewardHandler.GetReward(DailyBonusRewardHandler.GetBoxName(streak));
        debugReward = null;
        box.SetConsecutiveRewardAnimationSettings(GetConsecutiveRewardSettings(streak, skipIntro: false));
        BoxRewardService.Instance.AddRewardToQueue(box, () => NoteCollected(streak));
        lastReward = box;
        Note($"Day {streak} in a row\n{box}");
    }

    private int GetNextStreak() => ShouldBreakDailyBonusStreak() ? 0 : Record.ConsecutiveDailyBonusCount + 1;

    private void CalculateSevenDayLoginReward()
    {
        var rewards = GetRewardsForPeriod()[Record.ConsecutiveDailyBonusCount];
        var day = Record.ConsecutiveDailyBonusCount;
        Note($"Day {day + 1} of the calendar: {string.Join(", ", rewards)}");
        MysteryBoxesService.Instance.SendToPlayerAsBox(LocalizationKeys.DAILY_BONUS_RIBBON_TITLE.Localize(), rewards, TransactionsContextKeys.DAILY_BONUS, () => NoteCollected(day + 1));
    }

    /// <summary>Saved together with what he gets.</summary>
    private static void NoteCollected(int streak)
    {
        Record.SetConsecutiveDailyBonus(streak);
        Record.SetFreeSecondSessionDailyBonusConsumed();
        Record.SetLastDisplayedDailyBonus(Now);

        // Before the chest's cards are composed: a new day has an extra card of its own.
        RewardedVideoAd.ExtraCardRewardedVideo.ResetAdPlacement();
    }

    internal static ConsecutiveRewardAnimationSettings GetConsecutiveRewardSettings(int streak, bool skipIntro) => new(GetBox(streak), GetBox(streak + 1), streak, skipIntro);

    private static Sprite? GetBox(int streak) => RewardBoxVisual.Values.Find(DailyBonusRewardHandler.GetBoxName(streak))?.Sprite;
}
