using System.IO.Compression;
using System.Net.Http.Headers;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Rackmoor.Services.Accounts;

/// <summary>Syncs again and again, as the game does after a level, and remembers what was confirmed.</summary>
internal sealed class Player : IDisposable
{
    private readonly HttpClient client;
    private readonly string name;

    public Player(Uri address, string name)
    {
        this.name = name;
        client = new() { BaseAddress = new(address, "accounts/v1.0/") };
    }

    /// <summary>The number of the last copy that the server said it holds.</summary>
    public int Confirmed { get; private set; }

    public async Task SignIn()
    {
        using var response = await client.PostAsync("session", Json(new { realm = "guest", issue_to = name })).ConfigureAwait(false);
        using var answer = JsonDocument.Parse(await response.EnsureSuccessStatusCode().Content.ReadAsStringAsync().ConfigureAwait(false));
        client.DefaultRequestHeaders.Authorization = new AuthenticationHeaderValue("Bearer", answer.RootElement.GetProperty("session-token").GetString());
    }

    /// <exception cref="HttpRequestException">The server is gone.</exception>
    public async Task Sync(int number)
    {
        using var index = await client.GetAsync("store?index=true").ConfigureAwait(false);
        using var response = await client.PutAsync("store", Json(CreateCopy(number))).ConfigureAwait(false);
        response.EnsureSuccessStatusCode();
        Confirmed = number;
    }

    public async Task<bool> HasLost()
    {
        using var response = await client.GetAsync("store").ConfigureAwait(false);
        if (!response.IsSuccessStatusCode)
        {
            return Confirmed > 0;
        }

        using var answer = JsonDocument.Parse(await response.Content.ReadAsStringAsync().ConfigureAwait(false));
        using var packed = new GZipStream(new MemoryStream(answer.RootElement.GetProperty("data").GetBytesFromBase64()), CompressionMode.Decompress);
        using var data = await JsonDocument.ParseAsync(packed).ConfigureAwait(false);
        return data.RootElement.GetProperty("progression").GetProperty("number").GetInt32() < Confirmed;
    }

    public void Dispose() => client.Dispose();

    /// <summary>About as large as that of somebody who has won 230 levels.</summary>
    private static object CreateCopy(int number)
    {
        var levels = Enumerable.Range(0, 230).Select(level => new { stars = (level + number) % 4, score = level * 7919 % 10_007, attempts = level * number % 13 });
        var data = Pack(new { progression = new { number, levels } });
        var digest = Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(data)));
        return new { data, metadata = Pack(new { digest, summary = new { progression = new { number } } }) };
    }

    private static string Pack(object content)
    {
        using var packed = new MemoryStream();
        using (var packer = new GZipStream(packed, CompressionLevel.Optimal))
        {
            JsonSerializer.Serialize(packer, content);
        }

        return Convert.ToBase64String(packed.ToArray());
    }

    private static StringContent Json(object content) => new(JsonSerializer.Serialize(content), Encoding.UTF8, "application/json");
}
