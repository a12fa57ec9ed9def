namespace Korvelin.Core;

public static class UnixTimeHelper
{
    /// <summary>Seconds since 1970. A time of no stated kind is taken as local.</summary>
    public static double ToUnixTimestamp(DateTime dateTime)
    {
        // The game's time zone is the clock's, which need not be the machine's.
        var offset = dateTime.Kind == DateTimeKind.Utc
            ? TimeSpan.Zero
            : Application.Clock.LocalTimeZone.GetUtcOffset(DateTime.SpecifyKind(dateTime, DateTimeKind.Unspecified));
        return (dateTime - offset - DateTime.UnixEpoch).TotalSeconds;
    }

    public static DateTime ToDateTime(double unixTimestamp, DateTimeKind kind)
    {
        var utc = DateTime.UnixEpoch.AddSeconds(unixTimestamp);
        return kind == DateTimeKind.Local
            ? DateTime.SpecifyKind(TimeZoneInfo.ConvertTimeFromUtc(utc, Application.Clock.LocalTimeZone), DateTimeKind.Local)
            : utc;
    }
}
