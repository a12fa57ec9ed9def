using System.Globalization;
using Korvelin.Rackmoor.TimeManagement;

namespace Rackmoor;

/// <summary>Lets developers choose what lies in the next chest, and when it comes.</summary>
public sealed partial class DailyBonusOperation
{
    /// <summary>The next claim gives it in place of a draw.</summary>
    private RewardBoxData? debugReward;
    private RewardBoxData? lastReward;
    private int? debugNotificationDelay;
    private bool ignoreABTestGroup;

    [DebuggableAction("Set Daily Bonus Notification to 120 Seconds")]
    private void RemindSoon() => debugNotificationDelay = 120;

    [DebuggableAction("Set Coin Box")]
    private void SetCoinBox() => SetBox("coin", 1000);

    [DebuggableAction("Set Small Box")]
    private void SetSmallBox() => SetBox("small", 1000, ProductIds.ExtraShots);

    [DebuggableAction("Set Big Box With Equal Items")]
    private void SetBigBox() => SetBox("big", 1000, ProductIds.ExtraShots, ProductIds.ExtraShots);

    [DebuggableAction("Set Box With Aim Boost")]
    private void SetAimBoostBox() => SetBox("small", 1000, ProductIds.AimBoost);

    [DebuggableAction("Set Box With +3 shots")]
    private void SetShotsBox() => SetBox("small", 1000, ProductIds.ExtraShots);

    [DebuggableAction("Set Box With Infinite Lives")]
    private void SetLivesBox() => SetBox("small", 25, ProductIds.InfiniteLives);

    [DebuggableAction("Set Box With Eagle Cue")]
    private void SetCueBox()
    {
        debugReward = DailyBonusRewardHandler.CreateBox("small", BoxRewardType.Cue);
        debugReward.AddBundleKeys("cue:eagle 1");
    }

    [DebuggableAction("Print Last Reward")]
    private void PrintLastReward() => Print((debugReward ?? lastReward)?.ToString() ?? "No reward to collect");

    [DebuggableAction("Print Server Time")]
    private void PrintServerTime() => Print(TimeService.Instance.IsLastTimeFromServer ? $"Server Time {Now:u}" : "Can't get server time now.");

    [DebuggableAction("Set Last Shown to Yesterday")]
    private void SetLastToYesterday() => Record.SetLastDisplayedDailyBonus(Now.Date.AddDays(-1));

    [DebuggableAction("Set Last Shown to Before Yesterday")]
    private void SetLastToBeforeYesterday() => Record.SetLastDisplayedDailyBonus(Now.Date.AddDays(-2));

    /// <summary>The clock goes on to ten seconds before midnight.</summary>
    [DebuggableAction("Set Daily Bonus to 10 Seconds")]
    private void WaitTenSeconds() => Application.Clock.Shift += Now.Date.AddDays(1) - TimeSpan.FromSeconds(10) - Now;

    [DebuggableAction("Increase Streak")]
    private void IncreaseStreak() => Record.IncreaseConsecutiveDailyBonus();

    [DebuggableAction("Reset Streak")]
    private void ResetStreak() => Record.ResetConsecutiveDailyBonus();

    [DebuggableAction("Reset login rewards to first period")]
    private void ResetCalendar()
    {
        Calendar.IsFirstPeriod = true;
        GenerateRewardsForPeriod();
    }

    [DebuggableAction("Show last run Log")]
    private void PrintLog() => Print(string.Join('\n', lastRunLog));

    [DebuggableAction("Ignore AB test Group")]
    private void IgnoreABTestGroup() => ignoreABTestGroup = true;

    [DebuggableAction("Ask for a server's date, or no more")]
    private void ToggleServerTime()
    {
        needsServerTime = !needsServerTime;
        Print(needsServerTime ? "Without a server there are no gifts" : "The computer's date counts too");
    }

    [DebuggableAction("Show Time Left to Reward")]
    private void PrintTimeLeft() => Print(
        !HasTime ? "Server time not available, cannot check"
        : IsDailyBonusAvailable() ? "Daily bonus is available, showing next time Saga Map enter"
        : string.Create(CultureInfo.InvariantCulture, $"Time to next reward: {-SimulatedTimeToNextReward:hh\\:mm\\:ss}\nServer last time check {Now:u}\nNext Reward at {NextDay:u}"));

    private static void Print(string text) => DebugMenu.Instance?.Log(text);

    private void SetBox(string name, long coins, params string[] boosters)
    {
        debugReward = DailyBonusRewardHandler.CreateBox(name);
        debugReward.SetCoins(coins);
        debugReward.AddConsumables(boosters);
    }
}
