namespace KVNotifications.LocalNotifications;

/// <summary>Moves what would come at night into the morning, one reminder some time after the other.</summary>
public sealed class SafeTimeSpanCalculator(SafeTimeSpanCalculator.SafeTimeSpan safeTs)
{
    /// <summary>How many were moved since the last reset.</summary>
    public int NumDelayedNotifications { get; private set; }

    public void Reset() => NumDelayedNotifications = 0;

    /// <param name="time">The player's own.</param>
    public bool IsQuiet(DateTimeOffset time) => safeTs.EndHour < safeTs.BeginHour
        ? time.Hour >= safeTs.BeginHour || time.Hour < safeTs.EndHour
        : time.Hour >= safeTs.BeginHour && time.Hour < safeTs.EndHour;

    /// <summary>The time itself when it is not in the quiet hours.</summary>
    public DateTimeOffset GetSafeTime(DateTimeOffset time)
    {
        if (!IsQuiet(time))
        {
            return time;
        }

        var isEvening = safeTs.EndHour < safeTs.BeginHour && time.Hour >= safeTs.BeginHour;
        return new DateTimeOffset(time.Date, time.Offset)
            .AddDays(isEvening ? 1 : 0)
            .AddHours(safeTs.EndHour)
            .AddMinutes(safeTs.MinutesToWaitWhenPushIsDelayed * NumDelayedNotifications++)
            .AddSeconds(Application.Random.Next(safeTs.MaxAdditionalRandomSecondsForDelayedNotifications));
    }

    /// <summary>The hours in which a player is not disturbed, by his own clock.</summary>
    public sealed record SafeTimeSpan
    {
        public int BeginHour { get; init; } = 22;

        public int EndHour { get; init; } = 7;

        /// <summary>Between two reminders that were moved.</summary>
        public int MinutesToWaitWhenPushIsDelayed { get; init; } = 30;

        public int MaxAdditionalRandomSecondsForDelayedNotifications { get; init; } = 1800;
    }
}
