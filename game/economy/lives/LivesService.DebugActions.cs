/*
 * Gives the debug menu actions that change lives, modifiers, the clock and the test group. Lives
 * and modifiers are mostly changed through the service's own methods, so the usual limits and
 * events apply. Actions that go through Log also print the state that results.
 */
using Korvelin.ABTest;

namespace Korvelin.Economy.Lives;

/// <summary>Lets developers have as many lives, and as much time, as they need.</summary>
public sealed partial class LivesService
{
    private const string CostsTest = "LivesToPlay_ConsumableCosts_v1";

    [DebuggableAction("Print Information")]
    private void PrintInformation() => DebugMenu.Instance?.Log(ToString());

    [DebuggableAction("Add Infinity Lives for 2 Hours")]
    private void AddTwoInfiniteHours() => Log(() => AddInfiniteLives(120));

    [DebuggableAction("Add Infinity Lives for 60 minutes")]
    private void AddInfiniteHour() => Log(() => AddInfiniteLives(60));

    [DebuggableAction("Add Infinity Lives for 1 minute")]
    private void AddInfiniteMinute() => Log(() => AddInfiniteLives(1));

    [DebuggableAction("Deplete all modifier")]
    private void DepleteAllModifiers() => Log(() => DepleteModifiers(_ => true));

    /// <summary>
    /// Does nothing at a full stock. Otherwise the wait for the next life starts again, which
    /// AddLife avoids.
    /// </summary>
    [DebuggableAction("Add 1 life", "%#a")]
    private void AddOneLife() => Log(() => AddLives(1, new("debug_menu_add_live"), resetTimer: true));

    [DebuggableAction("Refill Lives")]
    private void RefillNow() => Log(RefillLives);

    [DebuggableAction("Remove 1 life", "%#r")]
    private void RemoveOneLife() => Log(() => SubtractLife());

    /// <summary>
    /// With 5 lives it takes 5 and ends at 0. With none it opens the out-of-lives popup, and while
    /// endless lives run it takes nothing.
    /// </summary>
    [DebuggableAction("Remove all lives")]
    private void RemoveAllLives() => Log(() => SubtractLives((int)LivesAmount, allowBellowZero: false, forceResetTimer: false));

    /// <summary>It moves the clock of the menu's page "Time", which leads back to the real time.</summary>
    [DebuggableAction("Set Now to +24 hours")]
    private void SetNowToTomorrow() => Log(() => Application.Clock.Shift += TimeSpan.FromDays(1));

    [DebuggableAction("Set Now to -24 hours")]
    private void SetNowToYesterday() => Log(() => Application.Clock.Shift -= TimeSpan.FromDays(1));

    /// <summary>
    /// At an interval of 1800 seconds the last change is put 1790 seconds back, so 10 are left. For
    /// a player who owes 2 lives, TimeToNextLife still adds two whole intervals.
    /// </summary>
    [DebuggableAction("Set next recharge 10 seconds")]
    private void RechargeSoon() => Log(() => Data.SetLastLifeChangeTime(Now - TimeSpan.FromSeconds(RechargeIntervalSeconds - 10)));

    [DebuggableAction("Force Ab Test to Control")]
    private void ForceAbTestToControl() => ABTestService.SetUserGroups((CostsTest, "Control"));

    [DebuggableAction("Force Ab Test to Cheaper")]
    private void ForceAbTestToCheaper() => ABTestService.SetUserGroups((CostsTest, "groupA"));

    [DebuggableAction("Force Ab Test to Expensive")]
    private void ForceAbTestToExpensive() => ABTestService.SetUserGroups((CostsTest, "groupB"));

    /// <summary>
    /// The action's own result is dropped, so a refused change shows only as unchanged values.
    /// </summary>
    private void Log(Action action)
    {
        action();
        PrintInformation();
    }
}
