using System.Text;

namespace Korvelin.Holdry;

/// <summary>Sends requests to the accounts server. No answer is an answer too.</summary>
/// <param name="address">What all paths begin with.</param>
/// <param name="finishesAtEnd">The game's end leaves its requests a moment.</param>
internal sealed class AccountsServer(string address, bool finishesAtEnd)
{
    private static readonly TimeSpan TimeLimit = TimeSpan.FromSeconds(15);

    private readonly ServerClient client = SharedHttp.CreateClient(address, TimeLimit, finishesAtEnd);

    public Task<Answer> SendAsync(HttpMethod method, string path, string? bearerToken, Dictionary<string, object?>? body) => Application.Workers.Run(async () =>
    {
        try
        {
            using var content = body is null ? null : new StringContent(Json.Serialize(body), Encoding.UTF8, "application/json");
            using var response = await client.SendAsync(method, "v1.0/" + path, bearerToken, content);
            var text = await response.Content.ReadAsStringAsync();
            return new Answer(response.StatusCode, response.ReasonPhrase ?? $"{response.StatusCode}", text, Read(text));
        }
        catch (Exception e)
        {
            // Whatever it is, also the game's end.
            return new Answer(null, $"Connection failed:{e.Message}", "", null);
        }
    });

    private static Dictionary<string, object?>? Read(string text)
    {
        try
        {
            return Json.Deserialize(text) as Dictionary<string, object?>;
        }
        catch (Exception e) when (e is FormatException or OverflowException)
        {
            return null;
        }
    }
}
