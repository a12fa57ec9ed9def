using static Korvelin.Localization.LocalizationKeys;

namespace Korvelin.Core;

public static class TimeSpanExtensions
{
    /// <summary>In the player's language, with the two largest units that count: "2h5m", "5m10s", "10s".</summary>
    public static string ToLocalizedText(this TimeSpan duration)
    {
        var minutes = TIME_MINUTE_SINGLE_TEXT.FormatLocalized(duration.Minutes);
        var seconds = TIME_SECOND_SINGLE_TEXT.FormatLocalized(duration.Seconds);
        return duration.TotalHours >= 1 ? TIME_TWO_UNITS.FormatLocalized(TIME_HOUR_TEXT.FormatLocalized((int)duration.TotalHours), minutes)
            : duration.Minutes >= 1 ? TIME_TWO_UNITS.FormatLocalized(minutes, seconds)
            : seconds;
    }
}
