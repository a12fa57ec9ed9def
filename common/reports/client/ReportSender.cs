using System.Net;
using System.Text;

namespace Korvelin.Analytics;

/// <summary>Takes packages to the collector.</summary>
internal sealed class ReportSender(string address, EnvironmentProperties environment)
{
    private static readonly TimeSpan TimeLimit = TimeSpan.FromSeconds(15);

    private readonly ServerClient server = SharedHttp.CreateClient(address, TimeLimit, finishesAtEnd: true);

    /// <summary>Never fails.</summary>
    public Task<Delivery> Send(QueuedEvent[] events) => Application.Workers.Run(async () =>
    {
        try
        {
            var body = Encoding.UTF8.GetBytes(ReportPackage.Write(events, Application.Clock.GetUtcNow().Ticks));
            using var content = new ByteArrayContent(body);
            content.Headers.ContentType = new("text/plain", "utf-8");
            using var response = await server.SendAsync(HttpMethod.Post, address, content: content, headers:
            [
                ("Accept", "application/json"),
                ("apikey", environment.ApiKey),
                ("checksum", ReportPackage.Sign(body, environment.HmacKey)),
            ]);
            return response.StatusCode switch
            {
                HttpStatusCode.OK when Json.Deserialize(await response.Content.ReadAsStringAsync()) is Dictionary<string, object?> answer =>
                    new Delivery(true, new(answer.GetValueOrDefault("content") as List<object?> ?? [])),
                HttpStatusCode.OK => new(false, Reason: "It answers something else."),
                // Sent again, they would block all that come after them.
                HttpStatusCode.BadRequest or HttpStatusCode.Unauthorized or HttpStatusCode.RequestEntityTooLarge =>
                    new(true, Reason: $"It refuses them for good: {await response.Content.ReadAsStringAsync()}"),
                _ => new(false, Reason: $"It answers {(int)response.StatusCode}."),
            };
        }
        catch (Exception e)
        {
            // Whatever it is, also the game's end.
            return new(false, Reason: e.Message);
        }
    });
}

/// <summary>What became of a package.</summary>
/// <param name="IsDone">Its events need not be sent again.</param>
/// <param name="Response">Null when it wasn't taken.</param>
/// <param name="Reason">Why not.</param>
internal readonly record struct Delivery(bool IsDone, ServerResponse? Response = null, string Reason = "");
