using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>When the next gift comes. Both sides of each comparison are the same clock's: the server's where there is one.</summary>
public sealed partial class DailyBonusOperation
{
    private const string Reminder = "dailyBonus";
    private const int SecondsOfDay = 24 * 60 * 60;

    /// <summary>Below zero while the next gift lies ahead.</summary>
    public TimeSpan SimulatedTimeToNextReward => GetTimeForNextReward(Now);

    /// <summary>How long after the next midnight this is. Without a date it is never.</summary>
    public TimeSpan GetTimeForNextReward(DateTime target) => HasTime ? target - NextDay : TimeSpan.MaxValue;

    /// <summary>From now until the player is to be reminded of his next gift; below zero when that time is over.</summary>
    public int GetNextNotificationTimeInSeconds()
    {
        var delay = ConfigurationService.Get<NotificationDefinitions>().GetValueOrDefault(Reminder)?.SecondsDelay ?? SecondsOfDay;
        if (debugNotificationDelay is { } soon)
        {
            // It holds once.
            debugNotificationDelay = null;
            return soon;
        }

        return (int)(LastOrNow.AddSeconds(delay) - Now).TotalSeconds;
    }

    private static DateTime LastOrNow => Record.HasLastDailyBonusDateTime ? Record.LastDisplayedDailyBonus : Now;

    private static DateTime NextDay => LastOrNow.Date.AddDays(1);
}
