using System.Security.Cryptography;
using System.Text;

namespace Korvelin.Analytics;

/// <summary>Events as they go to the collector.</summary>
internal static class ReportPackage
{
    /// <param name="events">Of the same player and session; at least one.</param>
    /// <param name="now">In ticks of UTC.</param>
    public static string Write(QueuedEvent[] events, long now)
    {
        var body = new StringBuilder($"{{\"global_parameters\":{{\"timestamp\":{now / TimeSpan.TicksPerMillisecond},{events[0].Parameters[1..]},\"events\":{{");
        var separator = "";
        foreach (var type in events.GroupBy(item => item.Type).OrderBy(type => type.Key, StringComparer.Ordinal))
        {
            body.Append(separator).Append(Json.Serialize(type.Key)).Append(":[").AppendJoin(',', type.Select(item => Write(item, now))).Append(']');
            separator = ",";
        }

        return body.Append("}}").ToString();
    }

    /// <summary>Shows the collector that nothing of it was damaged on the way.</summary>
    [System.Diagnostics.CodeAnalysis.SuppressMessage("Security", "CA5350:Do Not Use Weak Cryptographic Algorithms", Justification = "The collector wants it.")]
    public static string Sign(byte[] body, string hmacKey) => Convert.ToBase64String(HMACSHA1.HashData(Encoding.UTF8.GetBytes(hmacKey), body));

    private static string Write(QueuedEvent item, long now)
    {
        var start = $"{{\"timestamp\":{item.Time / TimeSpan.TicksPerMillisecond},\"event_age\":{(now - item.Time) / TimeSpan.TicksPerMillisecond}";
        return item.Json.Length > 2 ? $"{start},{item.Json[1..]}" : $"{start}}}";
    }
}
