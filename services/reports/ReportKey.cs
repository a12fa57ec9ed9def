using System.Collections.Immutable;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Rackmoor.Services.Reports;

/// <summary>With this the games of an environment sign what they send. It lies in every game: it finds damage, not liars.</summary>
/// <param name="Environment">Development, staging or production.</param>
/// <param name="ApiKey">Names the environment.</param>
/// <param name="HmacKey">Is never sent.</param>
internal sealed record ReportKey(string Environment, string ApiKey, string HmacKey)
{
    /// <summary>The same file comes with each build of the game.</summary>
    private static string FileName => Path.Combine(AppContext.BaseDirectory, "content/reports.json");

    public static ImmutableArray<ReportKey> ReadAll()
    {
        using var file = JsonDocument.Parse(File.ReadAllBytes(FileName));
        return [.. file.RootElement.EnumerateObject().Select(entry => new ReportKey(entry.Name, entry.Value.GetProperty("apiKey").GetString()!, entry.Value.GetProperty("hmacKey").GetString()!))];
    }

    public bool HasSigned(ReadOnlySpan<byte> body, string checksum) =>
        CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(Sign(body)), Encoding.UTF8.GetBytes(checksum));

    /// <summary>The protocol wants this kind of hash.</summary>
    [System.Diagnostics.CodeAnalysis.SuppressMessage("Security", "CA5350:Do Not Use Weak Cryptographic Algorithms", Justification = "It finds damage, not liars.")]
    private string Sign(ReadOnlySpan<byte> body) => Convert.ToBase64String(HMACSHA1.HashData(Encoding.UTF8.GetBytes(HmacKey), body));
}
