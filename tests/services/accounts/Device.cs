using System.IO.Compression;
using System.Net;
using System.Net.Http.Headers;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Tests.Services.Accounts;

/// <summary>One of a player's computers, as the accounts service sees it.</summary>
internal sealed class Device(ServerInside server, string name) : IDisposable
{
    private readonly HttpClient client = new(server.CreateHandler());

    public string? LoginToken { get; private set; }

    public string? SessionToken { get; private set; }

    public async Task<(HttpStatusCode Status, JsonObject? Answer)> SignIn(string? credentials = null, string realm = "guest", string? playerName = null)
    {
        var result = await Ask("POST", "session", new { realm, issue_to = name, options = new { name = playerName }, credentials });
        if (result.Answer is { } answer)
        {
            (SessionToken, LoginToken) = (answer["session-token"]!.GetValue<string>(), answer["login-token"]!.GetValue<string>());
            client.DefaultRequestHeaders.Authorization = new AuthenticationHeaderValue("Bearer", SessionToken);
        }

        return result;
    }

    public async Task<(HttpStatusCode Status, JsonObject? Answer)> Ask(string method, string path, object? body = null)
    {
        using var request = new HttpRequestMessage(new(method), "http://server/accounts/v1.0/" + path);
        if (body is not null)
        {
            request.Content = new StringContent(body as string ?? JsonSerializer.Serialize(body), Encoding.UTF8, "application/json");
        }

        using var response = await client.SendAsync(request);
        var text = await response.Content.ReadAsStringAsync();
        return (response.StatusCode, text.StartsWith('{') ? JsonNode.Parse(text)!.AsObject() : null);
    }

    public async Task<(HttpStatusCode Status, string Text)> Read(string path)
    {
        using var response = await client.GetAsync("http://server/accounts/v1.0/" + path);
        return (response.StatusCode, await response.Content.ReadAsStringAsync());
    }

    public static string Pack(string json)
    {
        var packed = new MemoryStream();
        using (var zip = new GZipStream(packed, CompressionLevel.Fastest))
        {
            zip.Write(Encoding.UTF8.GetBytes(json));
        }

        return Convert.ToBase64String(packed.ToArray());
    }

    /// <summary>A copy of a game, whole unless told otherwise.</summary>
    public static Dictionary<string, string> Copy(int level, string? data = null, string? digest = null, string summary = """{"progression":{}}""")
    {
        data ??= Pack("{\"progression\":{\"level\":" + level + "}}");
        digest ??= Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(data)));
        return new() { ["data"] = data, ["metadata"] = Pack($$"""{"digest":"{{digest}}","summary":{{summary}}}""") };
    }

    public void Dispose() => client.Dispose();
}
