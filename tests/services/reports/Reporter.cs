using System.Net;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Tests.Services.Reports;

/// <summary>Sends what a game could report.</summary>
internal sealed class Reporter(ServerInside server) : IDisposable
{
    private readonly HttpClient client = new(server.CreateHandler());
    private readonly string session = $"{Guid.NewGuid()}";

    public string Player { get; init; } = $"{Guid.NewGuid()}";

    /// <param name="type">Of the event.</param>
    /// <param name="members">Those that belong to it alone, as JSON without the braces.</param>
    /// <param name="stamp">When it was, by the player's clock.</param>
    /// <param name="age">How long ago, in milliseconds.</param>
    public Task<(HttpStatusCode Status, string Answer)> Report(string type, string members = "", long stamp = 1, long age = 0) =>
        Send(
            $"{{\"global_parameters\":{{\"timestamp\":1,\"user_id\":\"{Player}\",\"session_id\":\"{session}\"}},"
            + $"\"events\":{{\"{type}\":[{{\"timestamp\":{stamp},\"event_age\":{age}{(members.Length > 0 ? "," : "")}{members}}}]}}}}");

    public async Task<(HttpStatusCode Status, string Answer)> Send(string body, string environment = "development", string? checksum = null)
    {
        using var keys = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(DamagedContent.Shipped, "reports.json")));
        var key = keys.RootElement.GetProperty(environment);
        var bytes = Encoding.UTF8.GetBytes(body);
#pragma warning disable CA5350 // The protocol wants it.
        checksum ??= Convert.ToBase64String(HMACSHA1.HashData(Encoding.UTF8.GetBytes(key.GetProperty("hmacKey").GetString()!), bytes));
#pragma warning restore CA5350
        using var request = new HttpRequestMessage(HttpMethod.Post, "http://server/reports") { Content = new ByteArrayContent(bytes) };
        request.Headers.Add("apikey", key.GetProperty("apiKey").GetString());
        request.Headers.Add("checksum", checksum);
        using var response = await client.SendAsync(request);
        return (response.StatusCode, await response.Content.ReadAsStringAsync());
    }

    public void Dispose() => client.Dispose();
}
