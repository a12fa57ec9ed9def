/*
 * Sends numbered events from a ReportingGame to a real collector held by ServerInside, and breaks
 * the line, the game, the server or the queue file on the way. The pattern is the same in most
 * tests: report, let time pass or close the game, then compare what the collector holds with the
 * numbers that must have arrived. Line.Listener decides about a request: it can throw, give an
 * answer of its own, or return null to let the request through. Closing a game sends what waits or
 * leaves it in the queue file, where the next Open finds it.
 */
using Korvelin.Analytics;
using Korvelin.Core;
using Korvelin.VandrelEvents;
using Tests.Services;
using static Tests.Common.Reports.ReportingGame;

namespace Tests.Common.Reports;

/// <summary>What is reported arrives once, whatever breaks.</summary>
public sealed class ReportClientTests : IDisposable
{
    private readonly ServerInside server = new();

    public enum Accident
    {
        None,
        GameKilled,
        ServerRestarted,
    }

    public void Dispose() => server.Dispose();

    [Fact]
    public void APackageIsWrittenAndSignedAsTheCollectorWantsIt()
    {
        // Events carry their time in ticks, the package in milliseconds. The package is written at
        // end, so the box event, 1500 milliseconds older, gets an event_age of 1500 and the match
        // gets 0.
        const long Start = 63_902_000_000_000 * TimeSpan.TicksPerMillisecond;
        const string Parameters = """{"user_id":"0f8fad5b-d9cb-469f-a165-70867728950e","session_id":"7c9e6679-7425-40de-944b-e07fc1f90ae7"}""";
        var end = Start + 1500 * TimeSpan.TicksPerMillisecond;
        // The match is handed in first but written last, under its own type. The null of the box
        // event is left out of the text altogether.
        var body = ReportPackage.Write([new("match", Parameters, end, () => "{}"), new("box_interaction", Parameters, Start, new BoxInteraction("shop", "box_gold", null).Write)], end);

        Assert.Equal(
            """{"global_parameters":{"timestamp":63902000001500,"user_id":"0f8fad5b-d9cb-469f-a165-70867728950e","session_id":"7c9e6679-7425-40de-944b-e07fc1f90ae7"}"""
                + ""","events":{"box_interaction":[{"timestamp":63902000000000,"event_age":1500,"context":"shop","product_id":"box_gold"}],"match":[{"timestamp":63902000001500,"event_age":0}]}}""",
            body);
        // The signature is made from the bytes of the body, so another order or one more space
        // would change it. The cast to byte is enough because this body is plain ASCII.
        Assert.Equal("gCt+OB5m8/cgic9I4ZUX4H/eUIY=", ReportPackage.Sign([.. body.Select(sign => (byte)sign)], "11111111-2222-3333-4444-555555555555"));
    }

    [Theory]
    [InlineData(Break.Before, Accident.None)]
    [InlineData(Break.Answer, Accident.None)]
    [InlineData(Break.Before, Accident.GameKilled)]
    [InlineData(Break.Answer, Accident.GameKilled)]
    [InlineData(Break.Answer, Accident.ServerRestarted)]
    public void WhereverARequestBreaksAllArrivesOnce(Break way, Accident accident)
    {
        // Counts through the requests: the break hits the first one, then in a new game the
        // second, up to the fourth.
        for (var at = 0; at < 4; at++)
        {
            // The collector's database goes while the server is down, so that Collected holds
            // nothing from the pass before.
            server.Restart(() => Array.ForEach(Directory.GetFiles(server.Folder, "reports.db*"), File.Delete));
            using var game = new ReportingGame(server);
            Dictionary<string, byte[]>? disk = null;
            (game.Line.At, game.Line.Way) = (at, way);
            // For a kill, the disk is copied at the very moment of the break. The game runs on for
            // the rest of the twelve seconds, but is then opened from that copy, as if it had died
            // right there.
            game.Line.OnBroken = accident switch
            {
                Accident.GameKilled => () => disk = game.Game.ReadDisk(),
                Accident.ServerRestarted => game.RestartServer,
                _ => null,
            };
            for (var round = 0; round < 3; round++)
            {
                // Two packages, the second of which is short.
                game.Report(25);
                game.Game.Pass(12);
                if (disk is not null)
                {
                    game.Game.Kill(disk);
                    game.Line.Mend();
                    game.Open();
                    disk = null;
                }

                game.Line.Mend();
            }

            // Leaves time for the tries that are still due after the last break.
            game.Game.Pass(60);
            // With fewer requests the break would never have happened, and the test would prove
            // nothing.
            Assert.True(game.Line.Requests.Count > at);
            // Three rounds of 25 make 1 to 75: a lost report leaves a gap, one that was sent twice
            // appears twice.
            Assert.Equal(game.Reported, game.Collected);
            Assert.False(File.Exists(game.QueueFile));
        }
    }

    /// <summary>Those who never come back matter most.</summary>
    [Fact]
    public void WhatWaitsAtTheEndGoesOutThen()
    {
        using var game = new ReportingGame(server);
        // No time passes before the game closes, so closing itself has to send all of them.
        game.Report(45);
        game.Game.Close();
        Assert.Equal(game.Reported, game.Collected);
    }

    [Fact]
    public void WithoutACollectorReportsWaitAndTheOldestGo()
    {
        using var game = new ReportingGame(server);
        game.Line.Listener = static _ => throw new HttpRequestException("Nobody is there.");
        game.Report(5100);
        // An hour holds twelve waits of five minutes, hence at least 12 tries; the short waits at
        // the start add a few.
        game.Game.Pass(3600);
        // Twice as long after each try, up to five minutes.
        Assert.InRange(game.Line.Requests.Count, 12, 20);
        game.Game.Close();

        game.Line.Listener = static _ => null;
        game.Open();
        var sending = game.Game.Call(Client.SendAll);
        game.Game.StepUntil(() => sending.IsCompleted, 60);
        // 5000 of the 5100 are kept, so 1 to 100 are missing and the rest arrive in order.
        Assert.Equal(game.Reported.Skip(100), game.Collected);
    }

    /// <summary>Cut or damaged anywhere, also in the middle of a line.</summary>
    [Fact]
    public void WhatIsWholeInADamagedFileStillCounts()
    {
        using var game = new ReportingGame(server);
        game.Line.Listener = static _ => throw new HttpRequestException("Nobody is there.");
        game.Report(3);
        game.Game.Close();
        var whole = File.ReadAllBytes(game.QueueFile);
        var line = whole.AsSpan().IndexOf((byte)'\n') + 1;
        // Line one stays whole, line two loses its first 30 bytes, line three stays whole, and
        // half a line follows without an end. The cuts rely on the first two lines being equally
        // long, which holds for one-digit numbers.
        File.WriteAllBytes(game.QueueFile, [.. whole[..line], .. whole[(line + 30)..(2 * line)], .. whole[(2 * line)..], .. whole[..(line / 2)]]);
        var later = new QueuedEvent("ftue", "", 63_902_000_000_000 * TimeSpan.TicksPerMillisecond, () => "{}");
        File.AppendAllText(game.QueueFile, $"\n{later.ToLine($"http://127.0.0.1/reports {EnvironmentsDefinition.GetEnvironmentProperties("development")!.ApiKey}")}\n");
        File.WriteAllText(Path.Combine(game.Game.Folder, "data/SCP.data"), "{\"collector\":");

        // The line is still dead in this run, so report 4 has to be stored beside the survivors.
        // Only the run after it can send, and 2 is the one number missing.
        game.Open();
        game.Report();
        game.Game.Close();
        game.Line.Listener = static _ => null;
        game.Open();
        game.Game.Close();
        Assert.Equal(["1", "3", "4"], game.Collected);
    }

    [Theory]
    [InlineData(400, false)]
    [InlineData(401, false)]
    [InlineData(413, false)]
    [InlineData(404, true)]
    [InlineData(500, true)]
    [InlineData(503, true)]
    public void OnlyWhatWouldBlockAllOthersIsGivenUp(int status, bool comesLater)
    {
        using var game = new ReportingGame(server);
        game.Line.Listener = _ => new((System.Net.HttpStatusCode)status) { Content = new StringContent("{}") };
        game.Report();
        // Time enough for the first try to be refused. After 400, 401 or 413 report 1 is dropped,
        // and after the others it is kept and arrives along with 2.
        game.Game.Pass(6);
        game.Line.Listener = static _ => null;
        game.Report();
        game.Game.Pass(30);
        Assert.Equal(comesLater ? ["1", "2"] : ["2"], game.Collected);
    }

    /// <summary>What was meant for the players' collector must not get to a tester's, nor the other way round.</summary>
    [Fact]
    public void WhatWaitsForAnotherCollectorIsDropped()
    {
        using var game = new ReportingGame(server);
        game.Line.Listener = static _ => throw new HttpRequestException("Nobody is there.");
        game.Report();
        game.Game.Close();
        game.Line.Listener = static _ => null;
        // This address leads to the same server here, as the arrival of 2 shows, so report 1 would
        // be seen if it were sent.
        game.Open("http://127.0.0.1:9/reports");
        game.Report();
        game.Game.Close();
        Assert.Equal(["2"], game.Collected);
    }

    [Fact]
    public void TwoEqualEventsOfAMomentCountAsTwo()
    {
        using var game = new ReportingGame(server);
        new Ftue("1").Queue();
        new Ftue("1").Queue();
        // The same kind of event by way of the dispatcher, with a letter outside ASCII. Collected
        // sorts by number, and a text without one counts as 0, which puts it first.
        EventDispatcher.GlobalInstance.Publish("analytics_event", new Dictionary<string, object> { ["event_name"] = "ftue", ["payload"] = new Dictionary<string, object> { ["step"] = "ü" } });
        game.Game.Close();
        Assert.Equal(["ü", "1", "1"], game.Collected);
    }
}
