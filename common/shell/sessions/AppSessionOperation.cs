/*
 * Compares the current UTC time with the last played date in the player data to tell whether a new
 * session begins. Loading hooks the pause and quit events, runs CheckSession and then sets or
 * raises the session count; later those events run CheckSession again. Loading, pausing and
 * quitting store the last played date, while a return from the background only reads it, so idle
 * time counts from the pause.
 */
using System.Collections;
using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Counts how often the player plays, and notices when he comes back after a long time.</summary>
[DebuggableClass("App Session")]
public sealed class AppSessionOperation : LoadOperation
{
    private const string TimeoutSettingKey = "timeOut";

    private DateTime sessionStartTime;

    /// <summary>The window was minimised for so long that the game should start afresh.</summary>
    public event Action? OnAppBackgroundIdleTimeExpiredEvent;

    public event Action? OnNewSessionStartedEvent;

    public bool FirstSessionEver { get; private set; }

    /// <summary>Days change at midnight UTC.</summary>
    public bool FirstSessionOfTheDay { get; private set; }

    public TimeSpan SessionTime => Now - sessionStartTime;

    private static DateTime Now => Application.Clock.GetUtcNow().UtcDateTime;

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    private static MetaGameData MetaGame => PlayerDataService.Instance.PlayerData.MetaGame;

    public void CheckSession(bool restoredFromBackground = false)
    {
        var now = Now;
        // Must come before the date is stored below: afterwards the player would never seem new,
        // nor the day.
        CompareWithLastSession(now);
        // The gap is taken without its sign, so a clock set back counts too. With a timeout of
        // 600, a gap of 600 seconds is not enough and 601 is.
        var isIdleTimeExpired = restoredFromBackground && IsIdleTimeExpired(now);
        if (isIdleTimeExpired)
        {
            // Only an expired idle time counts here; the first session of a day that begins
            // without one raises the event but leaves the count alone.
            IncrementSessionCount();
        }

        if (!restoredFromBackground)
        {
            MetaGame.SetLastPlayedSessionDate(now);
        }

        if (isIdleTimeExpired || FirstSessionEver || FirstSessionOfTheDay)
        {
            BeginSession(now);
        }

        NoteFirstSession(now);
        if (isIdleTimeExpired)
        {
            OnAppBackgroundIdleTimeExpiredEvent?.Invoke();
        }
    }

    /// <summary>
    /// The flag is turned round: false means that the window is back, which is the only case that
    /// tests the idle time.
    /// </summary>
    public void OnApplicationPaused(bool isPaused) => CheckSession(!isPaused);

    public void OnApplicationQuitting() => CheckSession(false);

    public void ResetSessionCount() => Profile.SetSessionCount(1);

    public void IncrementSessionCount() => Profile.IncreaseSessionCount(1);

    [DebuggableAction("Print Session Count")]
    public void PrintSessionCount() => DebugMenu.Instance?.Log($"{Profile.SessionCount} sessions");

    /// <summary>As if the player had begun a day earlier.</summary>
    [DebuggableAction("Force Retain +1 Day")]
    public void IncreaseRetainOneDay() =>
        Profile.SetFirstPlayedSessionDate((Profile.HasFirstPlayedSessionDate ? Profile.FirstPlayedSession : Now) - TimeSpan.FromDays(1));

    /// <summary>As if the window had been minimised for long enough.</summary>
    [DebuggableAction("Force Background Reload")]
    public void ForceBackgroundReload()
    {
        // Takes the steps of a return after a long idle time, without the test of the timeout and
        // likewise without storing the last played date.
        var now = Now;
        CompareWithLastSession(now);
        IncrementSessionCount();
        BeginSession(now);
        NoteFirstSession(now);
        OnAppBackgroundIdleTimeExpiredEvent?.Invoke();
    }

    protected override void OnEnable() => DebugMenu.RegisterDebuggableObject(this);

    protected override void OnDisable() => DebugMenu.UnregisterDebuggableObject(this);

    protected override IEnumerator LoadInternalEnumerator()
    {
        if (ApplicationEvents.Instance is { } events)
        {
            // It may run again.
            events.Paused -= OnApplicationPaused;
            events.Quitting -= OnApplicationQuitting;
            events.Paused += OnApplicationPaused;
            events.Quitting += OnApplicationQuitting;
        }

        // Listeners to OnNewSessionStartedEvent run within this call, before the count changes
        // below. FirstSessionEver still tells how things stood before the date was stored.
        CheckSession(false);
        if (FirstSessionEver)
        {
            ResetSessionCount();
        }
        else
        {
            IncrementSessionCount();
        }

        yield break;
    }

    /// <summary>While the tables are still loading nobody has been away for long.</summary>
    private static bool IsIdleTimeExpired(DateTime now) =>
        ConfigurationService.IsLoaded<IdleAppRestartSettings>()
        && ConfigurationService.Get<IdleAppRestartSettings>().TryGetValue(TimeoutSettingKey, out var setting)
        && (now - MetaGame.LastPlayedSessionDateTimeVariable).Duration().TotalSeconds > setting.BackgroundTimeout;

    private void CompareWithLastSession(DateTime now)
    {
        FirstSessionEver = !MetaGame.HasLastPlayedSessionDate;
        // Compares calendar dates, not hours: last played at 23:50 and now 00:10 gives true after
        // 20 minutes. Without a stored date it is true and the date isn't read.
        FirstSessionOfTheDay = FirstSessionEver || MetaGame.LastPlayedSessionDateTimeVariable.Date != now.Date;
    }

    private void BeginSession(DateTime now)
    {
        sessionStartTime = now;
        OnNewSessionStartedEvent?.Invoke();
    }

    private static void NoteFirstSession(DateTime now)
    {
        // Written once and then kept, so later sessions don't move the player's first day.
        if (!Profile.HasFirstPlayedSessionDate)
        {
            Profile.SetFirstPlayedSessionDate(now);
        }
    }
}
