/*
 * Times how long the game is held up by queueing an event and by the paused step after it. Run
 * opens an application on a temporary folder, steps it until the setup of Vandrel has completed,
 * and only then sets a session and starts it. Measure goes over 2,000 events twice, and only the
 * second pass is printed.
 */
using System.Diagnostics;
using Korvelin.Analytics;
using Korvelin.VandrelEvents;
using Runa;

namespace Rackmoor.Start;

/// <summary>How long the game stands still for something that it reports. The rest is done elsewhere.</summary>
internal static class ReportsBench
{
    private const int Events = 2000;
    private const double Frame = 1 / 60.0;

    public static int Run()
    {
        using var home = new TemporaryHome();
        using var game = new Application(new()
        {
            ContentFolder = Path.Combine(AppContext.BaseDirectory, "content"),
            DataFolder = home.Folder,
            ConfigFolder = home.Folder,
            CacheFolder = home.Folder,
        });
        Application.Scenes.Register(new("", () => []));
        GameStart.Run("", new BuiltInAssets { bootstrapSettings = new([]) });
        SilentAccounts.Install();
        var setup = Vandrel.Instance.Setup("https://localhost/reports", new("", ""));
        while (!setup.IsCompleted)
        {
            // Steps the game instead of blocking on the task, as nothing else would step it
            // meanwhile.
            game.StepPaused(Frame);
        }

        Vandrel.Instance.SessionId = $"{Guid.NewGuid()}";
        Vandrel.Instance.Start();
        // Warms up the code; its result is dropped.
        Measure(game);
        Console.WriteLine($"{{\"bench\":\"reports\",\"event_us\":{Measure(game) / Events:F1}}}");
        return 0;
    }

    /// <summary>In microseconds: making them, and what of their sending comes back to the game.</summary>
    private static double Measure(Application game)
    {
        var time = 0.0;
        for (var i = 0; i < Events; i++)
        {
            var start = Stopwatch.GetTimestamp();
            new ProductsObtained($"{i}", "play_level", Vandrel.Instance.SessionId, "booster", "cons:Undo", "undo", i, VandrelRefId.GenerateUniqueRefId()).Queue();
            game.StepPaused(Frame);
            // Adds up queueing and step together. The sum is for all events, and Run divides it:
            // 50,000 microseconds would be printed as 25.0.
            time += Stopwatch.GetElapsedTime(start).TotalMicroseconds;
        }

        return time;
    }
}
