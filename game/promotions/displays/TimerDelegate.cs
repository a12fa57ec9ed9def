/*
 * Splits a time span into units from largest to smallest, has the localization delegate word each,
 * and joins only the leading ones.
 */
namespace Korvelin.PromoSystem;

/// <summary>Writes how long an offer lasts.</summary>
public class TimerDelegate
{
    /// <param name="span">The time left.</param>
    /// <param name="numberOfDateComponents">So many units at most: "2d 05h" has two.</param>
    public virtual string GetTimeLeftString(TimeSpan span, int numberOfDateComponents)
    {
        var texts = PromoManager.LocalizationDelegate;
        // Below two days the hours run on instead of a day part: 1 day 5 hours gives 29 hours, 2
        // days 5 hours gives 2 and 5.
        var (days, hours) = span.Days >= 2 ? (span.Days, span.Hours) : (0, (int)span.TotalHours);
        var parts = new List<string>(5);
        if (days >= 7)
        {
            parts.Add(texts.ReplaceTimeStringWeeksComponent($"{days / 7}"));
            parts.Add(texts.ReplaceTimeStringDaysComponent($"{days % 7}"));
        }
        else if (days > 0)
        {
            parts.Add(texts.ReplaceTimeStringDaysComponent($"{days}"));
        }

        if (span.TotalHours >= 1)
        {
            parts.Add(texts.ReplaceTimeStringHoursComponent($"{hours:D2}"));
        }

        if (span.TotalMinutes >= 1)
        {
            parts.Add(texts.ReplaceTimeStringMinutesComponent($"{span.Minutes:D2}"));
        }

        parts.Add(texts.ReplaceTimeStringSecondsComponent($"{span.Seconds:D2}"));
        // Seconds are added for every span, so at least one part remains, even when 0 or fewer are
        // asked for.
        return string.Join(' ', parts.Take(Math.Max(numberOfDateComponents, 1)));
    }
}
