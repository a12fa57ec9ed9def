/*
 * Couples a headless game and its Vandrel client to a collector run by ServerInside, through a
 * BrokenLine that tests can break. Report queues events numbered from 1; Reported lists these
 * numbers and Collected asks the collector's database for those that arrived, so the two can be
 * compared directly. The count outlives closing and opening the game, as does the line.
 */
using Korvelin.Analytics;
using Korvelin.Core;
using Korvelin.VandrelEvents;
using Tests.Services;

namespace Tests.Common.Reports;

/// <summary>A game that reports to a collector, over a line that can break.</summary>
internal sealed class ReportingGame : IDisposable
{
    public const string User = "0f8fad5b-d9cb-469f-a165-70867728950e";

    private readonly ServerInside server;
    private int reported;

    public ReportingGame(ServerInside server)
    {
        this.server = server;
        Line = new() { Server = new(server.CreateHandler()) };
        Open();
    }

    public HeadlessGame Game { get; } = new();

    public BrokenLine Line { get; }

    public static Vandrel Client => Vandrel.Instance;

    public string QueueFile => Path.Combine(Game.Folder, "data/Vandrel.data");

    /// <summary>What the collector holds, one after the other.</summary>
    public string[] Collected => [.. server.Call("ask", "SELECT members ->> 'step' AS step FROM events WHERE type = 'ftue' ORDER BY CAST(step AS INTEGER)").Said.Split('\n').Skip(1).Select(line => line.Trim()).Where(line => line.Length > 0)];

    /// <summary>What it must hold in the end.</summary>
    public IEnumerable<string> Reported => Enumerable.Range(1, reported).Select(number => $"{number}");

    /// <summary>
    /// Can be called again after the game was closed or killed. The network is replaced before the
    /// game opens, so that its requests go over the line from the start. Setup has to succeed
    /// before the client is given its ids and started, and each opening is a new session.
    /// </summary>
    public void Open(string address = "http://127.0.0.1/reports")
    {
        SharedHttp.ReplaceNetwork(Line, framesWait: true);
        Game.Open();
        var setup = Game.Call(() => Client.Setup(address, EnvironmentsDefinition.GetEnvironmentProperties("development")!));
        Game.StepUntil(() => setup.IsCompletedSuccessfully);
        (Client.UserId, Client.SessionId) = (User, $"{Guid.NewGuid()}");
        Game.Call(() =>
        {
            Client.Start();
            return true;
        });
    }

    public void Report(int count = 1)
    {
        for (var i = 0; i < count; i++)
        {
            new Ftue($"{++reported}").Queue();
        }

        Game.Step();
    }

    /// <summary>The collector ends and begins anew.</summary>
    public void RestartServer()
    {
        server.Restart();
        // The old handler belonged to the server that has ended; without a new one the line would
        // lead nowhere.
        Line.Server = new(server.CreateHandler());
    }

    public void Dispose() => Game.Dispose();
}
