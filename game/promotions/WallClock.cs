namespace Korvelin.PromoSystem;

/// <summary>The time of offers: what the player's clock shows, as seconds since 1970. -1 stands for no time.</summary>
public static class WallClock
{
    public static long Now => ToTimestamp(Application.Clock.GetLocalNow().DateTime);

    public static long ToTimestamp(DateTime shown) => (long)Math.Floor((shown - DateTime.UnixEpoch).TotalSeconds);

    public static DateTime ToDate(long timestamp) => DateTime.UnixEpoch.AddSeconds(timestamp);
}
