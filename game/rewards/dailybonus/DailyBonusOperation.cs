using System.Collections;
using Korvelin.Holdry;
using Korvelin.Rackmoor.TimeManagement;

namespace Rackmoor;

/// <summary>
/// Gives the player something each day: a chest that comes by itself after a start, or for some players the next gift of a
/// calendar. Days begin at midnight UTC.
/// </summary>
[DebuggableClass("Daily Bonus")]
public sealed partial class DailyBonusOperation : LoadOperation
{
    /// <summary>The first one comes in the session after this one.</summary>
    public const int MinimumSessionForFreeDailyBonus = 1;

    public readonly DailyBonusSettingsEntityObserver dailyBonusSettingsEntityObserver = new() { entityKey = "default" };
    public readonly SevenDayLoginRewardsAbTestEntityObserver sevenDayLoginRewardsAbTestEntityObserver = new() { entityKey = "default" };

    /// <summary>No gift without a server that tells the date. Most players have none.</summary>
    public bool needsServerTime;

    private readonly List<string> lastRunLog = [];
    private bool isSettled;

    /// <summary>Another computer's game is here, and a gift that comes by itself waits on the map: what else is to open there may follow.</summary>
    public event Action? OnDecidedEvent;

    /// <summary>The player gets chests. Else he has a calendar of seven gifts.</summary>
    public bool IsConsecutive => !sevenDayLoginRewardsAbTestEntityObserver.Entity.Enabled;

    public bool IsEnabled => ignoreABTestGroup || dailyBonusSettingsEntityObserver.Entity.Enabled;

    /// <summary>It may still give something by itself.</summary>
    public bool IsUnderWay { get; private set; }

    /// <summary>The date is known well enough.</summary>
    public bool HasTime => !needsServerTime || TimeService.Instance.IsReliable;

    private static MetaGameData Record => PlayerDataService.Instance.PlayerData.MetaGame;

    private static DateTime Now => TimeService.Instance.GetCurrentTime().UtcNow;

    private static bool IsOnMap => StateIdentifier.SagaMapState.IsOpen();

    public bool IsDailyBonusAvailable()
    {
        if (!IsEnabled || !HasTime || !FTUETracker.FtueTutorialTracker.IsComplete)
        {
            return false;
        }

        PutClockRight();
        return IsFreeDailyBonusAvailable() || (Record.HasLastDailyBonusDateTime && Now.Date > Record.LastDisplayedDailyBonus.Date);
    }

    /// <summary>Nobody has to wait for his first one until the next day.</summary>
    public static bool IsFreeDailyBonusAvailable() =>
        !Record.SecondSessionFreeDailyBonusConsumed && PlayerDataService.Instance.PlayerData.Profile.SessionCount > MinimumSessionForFreeDailyBonus;

    protected override void OnWake() => SessionVariables.Instance.onProgressSettled.OnTriggered += OnProgressSettled;

    protected override void OnEnable() => DebugMenu.RegisterDebuggableObject(this);

    protected override void OnDisable() => DebugMenu.UnregisterDebuggableObject(this);

    /// <summary>It runs behind all others. Who has left the map meanwhile finds his gift there later, at the button.</summary>
    protected override IEnumerator LoadInternalEnumerator()
    {
        lastRunLog.Clear();
        IsUnderWay = !SessionVariables.Instance.isTrial.Value;
        while (IsUnderWay && !IsOnMap)
        {
            yield return null;
        }

        while (IsUnderWay && !isSettled && IsOnMap)
        {
            yield return null;
        }

        Decide();
    }

    /// <summary>Another computer's game is here by now. Before that a gift could be paid twice.</summary>
    private void OnProgressSettled()
    {
        isSettled = true;
        Decide();
        OnDecidedEvent?.Invoke();
    }

    private void Decide()
    {
        if (IsUnderWay && IsOnMap && IsConsecutive)
        {
            HoldryService.DoUnasked(CalculateDailyBonus);
        }

        IsUnderWay = false;
    }

    /// <summary>A clock that was ahead when he got the last one, and is right again, would keep the next one from him.</summary>
    private static void PutClockRight()
    {
        if (Record.LastDisplayedDailyBonus > Now)
        {
            Record.SetLastDisplayedDailyBonus(Now);
        }
    }

    private void Note(string line) => lastRunLog.Add(line);
}
