using System.Collections;
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using Runa;
using Runa.Desktop;

namespace Rackmoor.Start;

/// <summary>How long a player waits who starts the game: for its first picture, for a map that takes a click, and the very first time for the coach who greets him. Once more with a server that takes all questions and answers none.</summary>
internal static class StartBench
{
    public const string Once = "once";
    public const string Taught = "taught";
    public const string Silent = "silent";

    private const int Starts = 5;

    private static double SinceStart => (TimeProvider.System.GetLocalNow() - Process.GetCurrentProcess().StartTime).TotalMilliseconds;

    /// <summary>Starts the game several times, each time as a new process, and prints the medians.</summary>
    public static int Run()
    {
        var firsts = Enumerable.Range(0, Starts).Select(_ => MeasureFirst()).ToArray();
        using var home = new TemporaryHome();
        Measure(Taught);
        var times = Enumerable.Range(0, Starts).Select(_ => Measure(Once)).ToArray();
        using var silence = new TcpListener(IPAddress.Loopback, 0);
        silence.Start();
        var silent = Enumerable.Range(0, Starts).Select(_ => Measure(Silent, $"http://{silence.LocalEndpoint}").End);
        Console.WriteLine($"{{\"bench\":\"start\",\"picture\":{Median(times.Select(time => time.Picture)):F0},\"map\":{Median(times.Select(time => time.End)):F0},\"first\":{Median(firsts):F0},\"silent\":{Median(silent):F0}}}");
        return 0;
    }

    /// <summary>Starts the game here, prints both times and ends it.</summary>
    /// <param name="isTaught">The player has had all lessons from now on.</param>
    /// <param name="server">The one that it asks.</param>
    public static int RunOnce(bool isTaught = false, string server = "") => GameWindow.Run(GameIdentity.Window, _ =>
    {
        GameStart.Play(server: server);
        if (isTaught)
        {
            FTUETrackers.CompleteAll();
        }

        Application.Routines.Start(Watch());
    });

    internal static bool TakesClicksOnMap() => StateIdentifier.SagaMapState.IsOpen() && !BlackOverlayService.Instance.IsBlockingInput;

    private static IEnumerator Watch()
    {
        yield return new WaitForEndOfFrame();
        yield return null;
        var picture = SinceStart;
        yield return new WaitUntil(() => TakesClicksOnMap() || IsGreeted());
        Console.WriteLine($"{picture:F0} {SinceStart:F0}");
        Application.Quit();
    }

    private static bool IsGreeted() => Popup.GetInstance<FTUEPopup>(StateIdentifier.FtueTutorialState) is { CurrentStepIndex: 0 };

    private static double MeasureFirst()
    {
        using var home = new TemporaryHome();
        return Measure(Once).End;
    }

    private static (double Picture, double End) Measure(params string[] way)
    {
        using var game = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["bench", "start", .. way]) { RedirectStandardOutput = true })!;
        var times = game.StandardOutput.ReadToEnd().Split(' ').Select(double.Parse).ToArray();
        game.WaitForExit();
        return (times[0], times[1]);
    }

    private static double Median(IEnumerable<double> values) => values.Order().ElementAt(Starts / 2);
}
