/*
 * Checks how the server keeps a player's saved game: what comes back, who may replace it, how the
 * operator's gifts travel with it and which requests are refused. Both devices are signed in to
 * one account before each test, so a conflict is one between two computers of the same player. PUT
 * gives way to a copy that the sender doesn't know of, while POST replaces it regardless.
 * Device.Copy gives equal data for equal arguments, which lets a test make a copy again and
 * compare it with the stored one.
 */
using System.Net;
using System.Text.Json.Nodes;

namespace Tests.Services.Accounts;

public sealed class StoreTests : IAsyncLifetime
{
    private readonly ServerInside server = new();
    private readonly Device first;
    private readonly Device second;

    public StoreTests() => (first, second) = (new(server, "first"), new(server, "second"));

    /// <summary>
    /// A constructor can't await, so signing in happens here. The order matters: the second device
    /// needs the token that the first has just got.
    /// </summary>
    public async Task InitializeAsync()
    {
        await first.SignIn();
        await second.SignIn(first.LoginToken);
    }

    public Task DisposeAsync()
    {
        first.Dispose();
        second.Dispose();
        server.Dispose();
        return Task.CompletedTask;
    }

    [Fact]
    public async Task ACopyComesBackAsItWasSent()
    {
        // Without a copy even the index is NotFound.
        Assert.Equal(HttpStatusCode.NotFound, (await first.Ask("GET", "store?index=true")).Status);
        // The summary is JSON inside a JSON string, and only the inner one has half a surrogate
        // pair. The copy as a whole is valid, so it must be accepted and come back unchanged,
        // which fails if the server decodes and rewrites the inner text.
        var copy = Device.Copy(1, summary: """{"progression":{"profile_summary":"{\"vandrelUserID\":\"\\ud800\"}"}}""");
        var sent = (await first.Ask("PUT", "store", copy)).Answer!;

        var index = (await second.Ask("GET", "store?index=true")).Answer!;
        var whole = (await second.Ask("GET", "store")).Answer!;
        // The other device reads exactly what the sender got as the answer.
        Assert.Equal(sent.ToJsonString(), index.ToJsonString());
        Assert.Equal(("first", copy["metadata"], copy["data"]), (Text(whole["index"]!["d"]), Text(whole["index"]!["m"]), Text(whole["data"])));
    }

    [Fact]
    public async Task ANewerCopyIsReplacedOnlyByWhoKnowsOfIt()
    {
        await first.Ask("PUT", "store", Device.Copy(1));
        // The second device hasn't seen the first one's copy and is refused. The refusal counts as
        // telling it, so the same request passes the next time.
        Assert.Equal(HttpStatusCode.Conflict, (await second.Ask("PUT", "store", Device.Copy(2))).Status);
        Assert.Equal(HttpStatusCode.OK, (await second.Ask("PUT", "store", Device.Copy(2))).Status);

        // The first device doesn't know of copy 2, but POST doesn't ask. Afterwards the newest
        // copy is its own, and PUT is enough again.
        Assert.Equal(HttpStatusCode.OK, (await first.Ask("POST", "store", Device.Copy(3))).Status);
        Assert.Equal(HttpStatusCode.OK, (await first.Ask("PUT", "store", Device.Copy(4))).Status);
        // Reading the index is enough to know of a copy; the whole needn't be fetched.
        await second.Ask("GET", "store?index=true");
        Assert.Equal(HttpStatusCode.OK, (await second.Ask("PUT", "store", Device.Copy(5))).Status);
    }

    [Fact]
    public async Task AClockSetBackMakesNoCopyOlder()
    {
        server.Ahead = TimeSpan.FromHours(2);
        var before = (await first.Ask("PUT", "store", Device.Copy(1))).Answer!["index"]!["t"]!.GetValue<long>();
        // The clock falls back by two hours between the copies. The later one must still get the
        // higher time, so the server can't simply take what its clock says.
        server.Ahead = TimeSpan.Zero;

        Assert.True((await first.Ask("PUT", "store", Device.Copy(2))).Answer!["index"]!["t"]!.GetValue<long>() > before);
    }

    [Fact]
    public async Task WhatTheOperatorSendsComesUntilTheGameHasIt()
    {
        // The exit code tells the kind of failure: 0 is done, 1 is an item or a player that
        // doesn't exist, 2 is an amount that is no number.
        Assert.Equal(0, server.Command("message", "1", "coin", "500"));
        Assert.Equal(0, server.Command("message", "1", "cons:Undo", "-2"));
        Assert.Equal(1, server.Command("message", "1", "gold", "5"));
        Assert.Equal(1, server.Command("message", "9", "coin", "5"));
        Assert.Equal(2, server.Command("message", "1", "coin", "many"));

        // Gifts alone don't make a copy; they wait and come with the answer to the first one.
        Assert.Equal(HttpStatusCode.NotFound, (await first.Ask("GET", "store?index=true")).Status);
        var batch = (await first.Ask("PUT", "store", Device.Copy(1))).Answer!;
        // Both messages come as one batch in the order in which they were sent. The sign chooses
        // the action and stays in the delta: -2 becomes Remove with -2.
        Assert.Equal("""[{"action":"Add","item":"coin","delta":500},{"action":"Remove","item":"cons:Undo","delta":-2}]""", batch["bo"]!.ToJsonString());

        // What is written meanwhile waits: the game may have opened the first batch already.
        server.Give("1", "coin", 7);
        // Neither asking without a receipt nor naming another batch moves things on: the same
        // batch comes with the same id.
        foreach (var path in new[] { "store", "store?index=true", "store?index=true&got=another" })
        {
            var again = (await second.Ask("GET", path)).Answer!;
            Assert.Equal((batch["bo"]!.ToJsonString(), Text(batch["bo_id"])), (again["bo"]!.ToJsonString(), Text(again["bo_id"])));
        }

        // With the clock set back, an id made from the time alone would sort before the last one,
        // and the ordinal comparison below would fail.
        server.Ahead = TimeSpan.FromHours(-2);
        // Naming the batch's id confirms it: it is gone, and what waited meanwhile comes as the
        // next.
        var next = (await first.Ask("GET", $"store?index=true&got={Text(batch["bo_id"])}")).Answer!;
        Assert.Equal("""[{"action":"Add","item":"coin","delta":7}]""", next["bo"]!.ToJsonString());
        Assert.True(string.CompareOrdinal(Text(next["bo_id"]), Text(batch["bo_id"])) > 0);
        // With nothing left the answer has no "bo" at all, rather than an empty list.
        Assert.False((await first.Ask("GET", $"store?index=true&got={Text(next["bo_id"])}")).Answer!.ContainsKey("bo"));
    }

    /// <summary>
    /// The bodies go from the outside in: no JSON, the wrong shape, text that can't be decoded,
    /// then copies with one damaged part each. The one with 4,194,304 spaces packs small and is too
    /// long only once it is unpacked. Cutting 24 characters, a multiple of four, leaves valid
    /// Base64, so only the packed data ends too early.
    /// </summary>
    public static TheoryData<string> DamagedCopies => new(
        "no JSON",
        "[]",
        "{}",
        """{"data":1,"metadata":2}""",
        """{"data":"\ud800","metadata":""}""",
        """{"\ud800":"","data":""}""",
        Json(Device.Copy(1, digest: "\\ud800")),
        Json(Device.Copy(1, data: "no Base64")),
        Json(Device.Copy(1, data: Convert.ToBase64String("not packed"u8))),
        Json(Device.Copy(1, data: Device.Pack("[]"))),
        Json(Device.Copy(1, data: Device.Pack("""{"progression":1}"""))),
        Json(Device.Copy(1, data: Device.Pack("{\"progression\":{}" + new string(' ', 4 * 1024 * 1024) + "}"))),
        Json(Device.Copy(1, data: Device.Copy(1)["data"]![..^24])),
        Json(Device.Copy(1, digest: "0123")),
        Json(Device.Copy(1, summary: "[]")),
        Json(Device.Copy(1, summary: """{"progression":1}""")));

    [Theory]
    [MemberData(nameof(DamagedCopies))]
    [Trait("Runs", "Once")]
    public async Task ACopyThatNoGameCouldReadIsRefused(string body)
    {
        // A good copy is there first, so that the end can show that a refused one leaves it alone.
        await first.Ask("PUT", "store", Device.Copy(1));

        // POST never conflicts with an older copy, so only the damage can be the reason for a
        // refusal.
        Assert.Equal(HttpStatusCode.BadRequest, (await first.Ask("POST", "store", body)).Status);
        Assert.Equal(Device.Copy(1)["data"], Text((await first.Ask("GET", "store")).Answer!["data"]));
    }

    [Fact]
    public async Task ARequestHasLimits()
    {
        // The text alone has 1,048,576 characters, and the JSON around it takes the body over one
        // mebibyte.
        Assert.Equal(HttpStatusCode.RequestEntityTooLarge, (await first.Ask("POST", "store", new { data = new string('A', 1024 * 1024) })).Status);
        Assert.Equal(HttpStatusCode.BadRequest, (await first.Ask("POST", "session", new { realm = "guest", issue_to = new string('A', 201) })).Status);
        Assert.Equal(HttpStatusCode.BadRequest, (await first.Ask("POST", "session", new { realm = "guest" })).Status);
        Assert.Equal(HttpStatusCode.BadRequest, (await first.Ask("POST", "session", new { realm = "unheard of", issue_to = "first" })).Status);
        // The escape stands for a null character, which a receipt may not hold.
        Assert.Equal(HttpStatusCode.BadRequest, (await first.Ask("GET", "store?got=%00")).Status);
    }

    [Fact]
    [Trait("Runs", "Once")]
    public async Task AServerWhoseFileIsDamagedDoesNotStart()
    {
        await first.Ask("PUT", "store", Device.Copy(1));
        // The damage is done while the server is stopped, and the start itself must fail rather
        // than a later request.
        Assert.Throws<IOException>(() => server.Restart(beforeStart: () =>
        {
            using var file = File.OpenWrite(Path.Combine(server.Folder, "accounts.db"));
            // OpenWrite doesn't shorten the file, so its first 4096 bytes stay and it still begins
            // like a sound one. Zeros replace the bytes 4096 to 24,095.
            file.Position = 4096;
            file.Write(new byte[20_000]);
        }));
    }

    /// <summary>
    /// A missing node gives null, so that a comparison fails with both values shown instead of an
    /// exception.
    /// </summary>
    private static string? Text(JsonNode? node) => node?.GetValue<string>();

    private static string Json(Dictionary<string, string> copy) => System.Text.Json.JsonSerializer.Serialize(copy);
}
