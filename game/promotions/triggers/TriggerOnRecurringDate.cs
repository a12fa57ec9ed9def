/*
 * Works out when a recurring date comes next and leaves the waiting to TriggerOnDateBase.
 * CalculateNextTimestamp moves forward from the given time in steps, first the minute, then the
 * hour, then the day, and none of them goes back.
 */
namespace Korvelin.PromoSystem;

/// <summary>Waits for dates that come again, such as each Monday at 10:00.</summary>
public sealed class TriggerOnRecurringDate : TriggerOnDateBase
{
    public TriggerOnRecurringDate(TriggerOnRecurringDateConfig config, TriggerCallback callback) : base(config, callback)
    {
    }

    private TriggerOnRecurringDate()
    {
    }

    /// <returns>The next time after this one that the date comes.</returns>
    public static long CalculateNextTimestamp(RecurringDate recurringDate, long timestamp)
    {
        var next = WallClock.ToDate(timestamp);
        // Goes to the next full minute even from second 0, so the result is later than the given
        // time: 10:00:00 becomes 10:01:00.
        next = next.AddSeconds(60 - next.Second);
        if (recurringDate.Minute >= 0)
        {
            // From 10:20 to minute 15 is -5, which becomes 55 minutes and gives 11:15.
            next = next.AddMinutes(Forward(recurringDate.Minute - next.Minute, 60));
        }

        if (recurringDate.Hour >= 0)
        {
            // After the minutes, as they can run into another hour: from 11:15 to hour 10 is 23
            // hours ahead.
            next = next.AddHours(Forward(recurringDate.Hour - next.Hour, 24));
        }

        // The day comes last, because the hour may already have crossed midnight.
        // RecurringType.Yearly adds 1 since its Month counts from zero.
        return WallClock.ToTimestamp(recurringDate.RecurringType switch
        {
            RecurringType.Weekly => next.AddDays(Forward((int)recurringDate.Weekday - (int)next.DayOfWeek, 7)),
            RecurringType.Monthly => FindDay(next, recurringDate.Day, static _ => true),
            RecurringType.Yearly => FindDay(next, recurringDate.Day, month => month == (int)recurringDate.Month + 1),
            _ => next,
        });
    }

    protected override bool Fits(TriggerConfig triggerConfig) => triggerConfig is TriggerOnRecurringDateConfig;

    protected override long GetClosestActivationTimestamp(long timestamp) =>
        ((TriggerOnRecurringDateConfig)Config).RecurringDates.Select(date => CalculateNextTimestamp(date, timestamp)).DefaultIfEmpty(-1).Min();

    /// <summary>
    /// One added round is enough while both values lie within it.
    /// </summary>
    private static int Forward(int difference, int round) => difference < 0 ? difference + round : difference;

    /// <summary>Months that are too short for the day are passed over.</summary>
    private static DateTime FindDay(DateTime from, int day, Func<int, bool> isMonth)
    {
        // Within eight years there is a 29 February, also around 1900 and 2100.
        for (var month = from.AddDays(1 - from.Day); month.Year <= from.Year + 8; month = month.AddMonths(1))
        {
            var length = DateTime.DaysInMonth(month.Year, month.Month);
            var wanted = day == RecurringDate.LastDay ? length : day;
            // Day 31 passes over April. A day already gone in the first month is refused: from 20
            // March, day 5 gives 5 April.
            if (isMonth(month.Month) && wanted <= length && month.AddDays(wanted - 1) is var found && found >= from)
            {
                return found;
            }
        }

        throw new InvalidOperationException($"There is no day {day} in this month.");
    }
}
