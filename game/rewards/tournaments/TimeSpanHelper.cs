/*
 * Gives the length of an hour, and TimeService's current universal time as a span.
 */
using Korvelin.Rackmoor.TimeManagement;

namespace Rackmoor;

public static class TimeSpanHelper
{
    public static readonly TimeSpan ONE_HOUR = TimeSpan.FromHours(1);

    /// <summary>Counts from the year 1.</summary>
    public static TimeSpan UTC_NOW => new(TimeService.Instance.GetCurrentTime().UtcNow.Ticks);
}
