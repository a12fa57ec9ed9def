using System.Net;
using System.Text;
using System.Text.Json;
using Rackmoor.Services.Accounts;
using Rackmoor.Services.Host;
using Rackmoor.Services.Reports;
using Tests.Services.Reports;

namespace Tests.Services.Accounts;

public sealed class DeletionTests : IDisposable
{
    private readonly ServerInside server = new();
    private readonly Device first;
    private readonly Device second;

    public DeletionTests() => (first, second) = (new(server, "first"), new(server, "second"));

    public void Dispose()
    {
        first.Dispose();
        second.Dispose();
        server.Dispose();
    }

    [Fact]
    public async Task ThePlayerCanChangeHisMindUntilTheDeadline()
    {
        var token = await SignIn(first);
        Assert.Equal(token, await SignIn(second, first.LoginToken));
        Assert.Equal((HttpStatusCode.NotFound, null), await Forget("GET", token));
        Assert.Equal((HttpStatusCode.NotFound, null), await Forget("DELETE", token));

        var asked = await Forget("POST", token);
        Assert.InRange(asked.Deadline!.Value, TimeProvider.System.GetUtcNow().AddDays(14).AddMinutes(-1).ToUnixTimeSeconds(), TimeProvider.System.GetUtcNow().AddDays(14).ToUnixTimeSeconds());
        server.Ahead = TimeSpan.FromDays(3);
        Assert.Equal(asked, await Forget("POST", token));
        Assert.Equal(asked, await Forget("GET", token));
        Assert.Equal((HttpStatusCode.OK, null), await Forget("DELETE", token));
        Assert.Equal((HttpStatusCode.NotFound, null), await Forget("GET", token));

        await Forget("POST", token);
        server.Ahead = TimeSpan.FromDays(17.1);
        Assert.Equal((HttpStatusCode.Gone, null), await Forget("DELETE", token));
    }

    [Fact]
    public async Task OnlyTheAccountsOwnTokenCounts()
    {
        await SignIn(first);
        foreach (var method in new[] { "GET", "POST", "DELETE" })
        {
            Assert.All([null, "", "nobody's", first.LoginToken, first.SessionToken], token => Assert.Equal((HttpStatusCode.Unauthorized, null), Forget(method, token).Result));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    [Trait("Runs", "Once")]
    public async Task AfterTheDeadlineTheFilesHoldNothingOfHim(bool wasDown)
    {
        using var reporter = new Reporter(server);
        using var another = new Reporter(server);
        var token = await SignIn(first);
        await first.Ask("PUT", "link", new { provider = "apple", credentials = "fox" });
        await first.SignIn("fox", "apple", "Reynard");
        var summary = JsonSerializer.Serialize(new { progression = new { profile_summary = $$"""{"vandrelUserID":"{{reporter.Player}}"}""" } });
        await first.Ask("POST", "store", Device.Copy(1, summary: summary));
        var copy = Device.Copy(2);
        await first.Ask("POST", "store", copy);
        await reporter.Report("his_event");
        await another.Report("another_event");
        Assert.All([reporter.Player, "his_event", "Reynard", copy["data"]], text => Assert.Contains(text, ReadFiles()));

        await Forget("POST", token);
        server.Ahead = TimeSpan.FromDays(14.1);
        if (wasDown)
        {
            server.Restart();
        }

        Assert.Equal(HttpStatusCode.OK, (await Forget("GET", token)).Status);
        var left = ReadFiles();
        Assert.All(["his_event", "Reynard", copy["data"]], text => Assert.DoesNotContain(text, left));
        Assert.Contains("another_event", left);

        // A game that hasn't learnt of it yet may still report.
        using (var unaware = new Reporter(server) { Player = reporter.Player })
        {
            await unaware.Report("late_event");
        }

        server.Restart();
        await Wait.Until(() => !ReadFiles().Contains("late_event", StringComparison.Ordinal));

        // His other computers learn of it for a year, and make no new account out of what they have.
        using var other = new Device(server, "other");
        Assert.Equal(HttpStatusCode.Forbidden, (await other.SignIn(first.LoginToken)).Status);
        server.Ahead = TimeSpan.FromDays(400);
        server.Restart();
        using var late = new Device(server, "late");
        Assert.Equal(HttpStatusCode.OK, (await late.SignIn(first.LoginToken)).Status);
        await Wait.Until(() => !ReadFiles().Contains(reporter.Player, StringComparison.Ordinal));
    }

    /// <summary>Players ask meanwhile, and must not wait for the end.</summary>
    [Fact]
    public async Task MuchIsDeletedInPieces()
    {
        const int Many = 20_000;
        using var reporter = new Reporter(server);
        var token = await SignIn(first);
        await Forget("POST", token);
        await server.Keep<AccountDatabase, int>(records => records.Change($"INSERT INTO report_ids (account, id) VALUES (1, {reporter.Player})"));
        await server.Keep<AccountDatabase, int>(records => records.Change($"""
            WITH RECURSIVE numbers (n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM numbers WHERE n < {Many})
            INSERT INTO sessions (hash, account, device, expires, shown) SELECT CAST(CAST(n AS TEXT) AS BYTEA), 2, 'old', 0, 0 FROM numbers
            """));
        await server.Keep<ReportDatabase, int>(records => records.Change($"""
            WITH RECURSIVE numbers (n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM numbers WHERE n < {Many})
            INSERT INTO events (player, environment, type, time, members, digest) SELECT {reporter.Player}, '', '', {long.MaxValue}, '', CAST(CAST(n AS TEXT) AS BYTEA) FROM numbers
            """));

        server.Ahead = TimeSpan.FromDays(14.1);
        await Task.WhenAll(
            Watch<AccountDatabase>($"SELECT count(*) FROM sessions"),
            Watch<ReportDatabase>($"SELECT count(*) FROM events"),
            Forget("GET", token)).WaitAsync(TimeSpan.FromMinutes(1), TimeProvider.System);

        async Task Watch<TDatabase>(FormattableString count)
            where TDatabase : Database
        {
            await Task.Yield(); // the others begin, too
            var seen = new HashSet<long>();
            while (!seen.Contains(0))
            {
                seen.Add(await server.Keep<TDatabase, long>(records => records.Find(count, row => row.GetInt64(0))));
            }

            Assert.Contains(seen, left => left is > 0 and < Many);
        }
    }

    private static async Task<string> SignIn(Device device, string? loginToken = null) => (await device.SignIn(loginToken)).Answer!["gdpr-token"]!.GetValue<string>();

    private async Task<(HttpStatusCode Status, long? Deadline)> Forget(string method, string? token)
    {
        using var client = new HttpClient(server.CreateHandler());
        using var request = new HttpRequestMessage(new(method), "http://server/accounts/v1.0/forget");
        request.Headers.TryAddWithoutValidation("Authorization", token is null ? null : $"Bearer {token}");
        using var response = await client.SendAsync(request);
        var text = await response.Content.ReadAsStringAsync();
        return (response.StatusCode, text.Length == 0 ? null : JsonDocument.Parse(text).RootElement.GetProperty("deadline").GetInt64());
    }

    private string ReadFiles() => string.Concat(Directory.GetFiles(server.Folder).Select(file =>
    {
        using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        using var reader = new StreamReader(stream, Encoding.Latin1);
        return reader.ReadToEnd();
    }));
}
