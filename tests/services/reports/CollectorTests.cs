/*
 * Checks the collection of the game's reports: what is accepted, how much and for how long, and
 * what the operator's commands make of it. Reports go in over HTTP through a Reporter, which
 * stands for one player, and the results are read back through the server's "ask" command. Its
 * "deal" command puts players into the groups of a test, and the answer to a report tells the game
 * about it. Time is moved through the server's clock or through the age of an event, so no test
 * waits for real hours or days.
 */
using System.Net;

namespace Tests.Services.Reports;

public sealed class CollectorTests : IDisposable
{
    /// <summary>
    /// This is the name of a test that "deal" knows; any other name has to be one that it refuses.
    /// </summary>
    private const string Refill = "LivesToPlay_ConsumableCosts_v1";

    private readonly ServerInside server = new();
    private readonly Reporter reporter;

    public CollectorTests() => reporter = new(server);

    public void Dispose()
    {
        reporter.Dispose();
        server.Dispose();
    }

    /// <summary>An answer that got lost makes the game send everything again.</summary>
    [Fact]
    public async Task WhatComesTwiceIsStoredOnce()
    {
        // The second round is the same event with a higher age, as when the game sends it again
        // later. The age must therefore not count when events are compared, and the answer is the
        // same both times.
        foreach (var age in new[] { 0, 60_000 })
        {
            Assert.Equal((HttpStatusCode.OK, "{}"), await reporter.Report("share_links", "\"action\":\"open\"", age: age));
        }

        // Another action or another stamp makes an event of its own: four are sent, and 1 + 1 + 1
        // = 3 are stored.
        await reporter.Report("share_links", "\"action\":\"share\"");
        await reporter.Report("share_links", "\"action\":\"open\"", stamp: 2);
        Assert.Equal("3", Ask("SELECT count(*) FROM events"));
    }

    /// <summary>
    /// The one accepted row is the measure for the others: an event needs its timestamp and age,
    /// and the package its global parameters and at least one event. Having no player is allowed,
    /// but an unknown one is not.
    /// </summary>
    [Theory]
    [InlineData("", HttpStatusCode.BadRequest)]
    [InlineData("""{"events":{"a":[{"timestamp":1,"event_age":0}]}}""", HttpStatusCode.BadRequest)]
    [InlineData("""{"global_parameters":{"timestamp":1,"user_id":null,"session_id":null},"events":{}}""", HttpStatusCode.BadRequest)]
    [InlineData("""{"global_parameters":{"timestamp":1,"user_id":null,"session_id":null},"events":{"a":[{}]}}""", HttpStatusCode.BadRequest)]
    [InlineData("""{"global_parameters":{"timestamp":1,"user_id":null,"session_id":null},"events":{"a":[5]}}""", HttpStatusCode.BadRequest)]
    [InlineData("""{"global_parameters":{"timestamp":1,"user_id":null,"session_id":null},"events":{"a":[{"timestamp":1,"event_age":0}]}}""", HttpStatusCode.OK)]
    [InlineData("""{"global_parameters":{"timestamp":1,"user_id":"bob","session_id":null},"events":{"a":[{"timestamp":1,"event_age":0}]}}""", HttpStatusCode.BadRequest)]
    [InlineData("""{"global_parameters":{"timestamp":1,"user_id":null,"session_id":null},"events":{"\ud800":[{"timestamp":1,"event_age":0}]}}""", HttpStatusCode.BadRequest)]
    [Trait("Runs", "Once")]
    public async Task WhatNoGameSendsIsRefused(string body, HttpStatusCode status) => Assert.Equal(status, (await reporter.Send(body)).Status);

    /// <summary>Whoever has no key learns nothing about the form, but nobody reads a long body to the end.</summary>
    [Fact]
    [Trait("Runs", "Once")]
    public async Task TheSizeCountsFirstAndThenTheChecksum()
    {
        // The body isn't JSON either, but the wrong checksum is answered first, so the sender
        // doesn't learn that.
        Assert.Equal(HttpStatusCode.Unauthorized, (await reporter.Send("no JSON", checksum: "wrong")).Status);
        // The body is one byte over a mebibyte. With the same wrong checksum the answer is now
        // about the size, so that is checked before.
        Assert.Equal(HttpStatusCode.RequestEntityTooLarge, (await reporter.Send(new string(' ', 1024 * 1024 + 1), checksum: "wrong")).Status);
    }

    [Fact]
    [Trait("Runs", "Once")]
    public async Task NobodyFillsTheDisk()
    {
        // What went wrong may be long, but even of that there is an end.
        const int Crash = 30_000;
        // 5000 characters are too many for a match. A crash may have 30,000, as the package below
        // shows, but not 40,000.
        Assert.Equal(HttpStatusCode.BadRequest, (await reporter.Report("match", Text(5000))).Status);
        Assert.Equal(HttpStatusCode.BadRequest, (await reporter.Report("crash", Text(40_000))).Status);
        // Twenty crashes make about 600,000 characters, which stays below the limit for a single
        // request. Three dollar signs are needed because the JSON itself has double braces.
        var events = string.Join(',', Enumerable.Repeat($$$"""{"timestamp":1,"event_age":0,{{{Text(Crash)}}}}""", 20));
        var package = $$$"""{"global_parameters":{"timestamp":1,"user_id":"{{{reporter.Player}}}","session_id":null},"events":{"crash":[{{{events}}}]}}""";
        // 37 packages come to about 22 million characters and pass; one more is too much. They are
        // all alike, so it is what a player sends that counts, not what is stored.
        for (var count = 0; count < 37; count++)
        {
            Assert.Equal(HttpStatusCode.OK, (await reporter.Send(package)).Status);
        }

        Assert.Equal(HttpStatusCode.TooManyRequests, (await reporter.Send(package)).Status);
        // The limit is each player's own: another one can still report, and an hour later so can
        // the first.
        using var another = new Reporter(server);
        Assert.Equal(HttpStatusCode.OK, (await another.Report("match")).Status);
        server.Ahead = TimeSpan.FromHours(1);
        Assert.Equal(HttpStatusCode.OK, (await reporter.Report("match")).Status);

        static string Text(int length) => $"\"text\":\"{new string('x', length)}\"";
    }

    [Fact]
    public async Task AfterAYearReportsGo()
    {
        await reporter.Report("old");
        server.Ahead = TimeSpan.FromDays(10);
        await reporter.Report("new");
        // The old report is 366 days old now and the new one 356, so just one of them is past the
        // year.
        server.Ahead = TimeSpan.FromDays(366);
        server.Restart();
        // The server clears up some time after its start, so the test has to wait for it. Until
        // then the query gives both types.
        await Wait.Until(() => Ask("SELECT group_concat(type) FROM events") == "new");
    }

    /// <summary>A terminal would obey them.</summary>
    [Fact]
    [Trait("Runs", "Once")]
    public async Task WhatReportsBringIsOnlyShown()
    {
        await reporter.Report("crash", "\"ended\":true,\"errors\":[\"\\u001b[31mred\\u0007\\u202e\"]");
        // The first two control characters become visible signs, and the one that turns the
        // direction of writing becomes a replacement character. The rest of the colour code stays
        // as harmless text.
        Assert.Contains("␛[31mred␇�", server.Call("ask", "crashes").Said);
    }

    [Fact]
    public async Task AMatchCountsOnceHoweverOftenTheWindowWasMinimised()
    {
        // A minimised window reports the match as dismissed, and the game goes on under the same
        // id. So match 1 comes three times and ends with the last outcome.
        await Match(1, "dismiss", turns: 1, seconds: 10);
        await Match(1, "dismiss", turns: 2, seconds: 20);
        await Match(1, "out_of_shots", turns: 4, seconds: 30);
        await Match(2, "out_of_shots", turns: 4, seconds: 30);
        await Match(3, "clear_level", turns: 4, seconds: 30);
        // Nobody played a turn here, so this match must not appear in the table.
        await Match(4, "dismiss", turns: 0, seconds: 30);

        // The parts of match 1 are added up: 10 + 20 + 30.
        Assert.Equal("60", Ask("SELECT seconds FROM matches WHERE match = '1'"));
        // Matches 1, 2 and 3 count. Two of them were lost, which is 67%, and none was left,
        // because the dismissals of match 1 were not its end.
        Assert.Equal(
            """
            Where do players lose?
            level  matches  lost  left
                7        3   67%    0%  █████████████
            """,
            server.Call("ask", "lost").Said.TrimEnd());
        // All reports are three hours old now, and the question looks back only two. The command
        // is told of the moved clock by an option of its own.
        server.Ahead = TimeSpan.FromHours(3);
        Assert.Contains("Nothing yet.", server.Call("ask", "lost", "2h", "--clock", "3h").Said);
        // An unknown or empty question gives 2. A statement that would change the data gives 1,
        // since questions may only read.
        Assert.Equal(2, server.Command("ask", "lots"));
        Assert.Equal(2, server.Command("ask", ""));
        Assert.Equal(1, server.Command("ask", "DELETE FROM events"));

        Task Match(int id, string outcome, int turns, int seconds) => reporter.Report(
            "match", $"\"match_id\":\"{id}\",\"level\":7,\"outcome\":\"{outcome}\",\"turns_played\":{turns},\"duration\":{seconds},\"star_obtained\":0");
    }

    [Fact]
    public async Task APlayerIsDealtOnceAndStaysInHisGroup()
    {
        const string Nothing = "{}";
        Assert.Equal(Nothing, (await reporter.Report("client_init")).Answer);
        // An unknown test and an unknown group give 1, a share above 100 percent gives 2.
        Assert.Equal((1, 1, 2), (server.Command("deal", "unknown", "groupA=50"), server.Command("deal", Refill, "groupX=50"), server.Command("deal", Refill, "groupA=101")));
        // A group may be named only once. Two shares of 2,000,000,000 would add up to -294,967,296
        // in an int and so seem to be below 100.
        Assert.Equal((2, 2), (server.Command("deal", Refill, "groupA=10", "groupA=20"), server.Command("deal", Refill, "groupA=2000000000", "groupB=2000000000")));
        Assert.Equal(0, server.Command("deal", Refill, "groupA=100"));

        // Only "client_init" asks for a group; another event gets the empty answer though
        // everybody is to be dealt.
        Assert.Equal(Nothing, (await reporter.Report("init")).Answer);
        var first = $$"""{"content":[{"type":"user_property","name":"{{Refill}}","value":"groupA"}]}""";
        Assert.Equal(first, (await reporter.Report("client_init", stamp: 2)).Answer);
        // The new shares hold for whoever comes from now on: the first player stays in groupA, and
        // a new one comes to groupB.
        server.Command("deal", Refill, "groupB=100");
        Assert.Equal(first, (await reporter.Report("client_init", stamp: 3)).Answer);
        using var other = new Reporter(server);
        Assert.Contains("groupB", (await other.Report("client_init")).Answer);

        // What he did before he was dealt says nothing of the test.
        await reporter.Report("virtual_currency_purchase", "\"product_id\":\"cons:life_refill\",\"currency_amount\":500", age: 600_000);
        // The purchase before has an age that puts it ahead of the deal, so its 500 don't count.
        // One purchase of 200 remains.
        await reporter.Report("virtual_currency_purchase", "\"product_id\":\"cons:life_refill\",\"currency_amount\":200");
        Assert.Matches(@"groupA +1 +cons:life_refill +1 +200 +1\n", server.Call("ask", "bought", Refill).Said);
        // Switching the test off ends it for players too who have a group already.
        server.Command("deal", Refill, "off");
        Assert.Equal(Nothing, (await reporter.Report("client_init", stamp: 4)).Answer);
    }

    /// <summary>
    /// The first line of the output is the heading, so this takes the second. It suits queries with
    /// one row and one column only.
    /// </summary>
    private string Ask(string sql) => server.Call("ask", sql).Said.Split('\n')[1].Trim();
}
