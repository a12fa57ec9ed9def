using System.Collections;
using System.Diagnostics;
using Runa;
using Runa.Desktop;

namespace Rackmoor.Start;

/// <summary>How long a player waits who starts the game: for its first picture, and for a map that takes a click.</summary>
internal static class StartBench
{
    public const string Once = "once";

    private const int Starts = 5;

    private static double SinceStart => (TimeProvider.System.GetLocalNow() - Process.GetCurrentProcess().StartTime).TotalMilliseconds;

    /// <summary>Starts the game several times, each time as a new process, and prints the medians.</summary>
    public static int Run()
    {
        using var home = new TemporaryHome();
        var times = Enumerable.Range(0, Starts).Select(_ => Measure()).ToArray();
        Console.WriteLine($"{{\"bench\":\"start\",\"picture\":{Median(times.Select(time => time.Picture)):F0},\"map\":{Median(times.Select(time => time.Map)):F0}}}");
        return 0;
    }

    /// <summary>Starts the game here, prints both times and ends it.</summary>
    public static int RunOnce() => GameWindow.Run(GameIdentity.Window, _ =>
    {
        GameStart.Play();
        Application.Routines.Start(Watch());
    });

    internal static bool TakesClicksOnMap() => StateIdentifier.SagaMapState.IsOpen() && !BlackOverlayService.Instance.IsBlockingInput;

    private static IEnumerator Watch()
    {
        yield return new WaitForEndOfFrame();
        yield return null;
        var picture = SinceStart;
        yield return new WaitUntil(TakesClicksOnMap);
        Console.WriteLine($"{picture:F0} {SinceStart:F0}");
        Application.Quit();
    }

    private static (double Picture, double Map) Measure()
    {
        using var game = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["bench", "start", Once]) { RedirectStandardOutput = true })!;
        var times = game.StandardOutput.ReadToEnd().Split(' ').Select(double.Parse).ToArray();
        game.WaitForExit();
        return (times[0], times[1]);
    }

    private static double Median(IEnumerable<double> values) => values.Order().ElementAt(Starts / 2);
}
