/*
 * Measures lessons in two stages. Run without a name starts the program anew for each lesson and
 * waits for it, so they never run at once. Run with a name brings the game to the map, executes
 * that lesson's command and times 60 frames once its popup state is open.
 */
using System.Diagnostics;
using Runa.Desktop;

namespace Rackmoor.Start;

/// <summary>The longest frame of each lesson's first second. Each has a game of its own: what has been shown before takes less time.</summary>
internal static class LessonsBench
{
    private const int Frames = 60;

    public static int Run()
    {
        foreach (var name in LessonsPage.Create().Commands.OfType<LessonCommand>().Select(command => command.name))
        {
            using var lesson = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["bench", "lessons", name]))!;
            lesson.WaitForExit();
        }

        return 0;
    }

    public static int Run(string name)
    {
        using var game = new OffscreenGame(1600, 900, _ => GameStart.Play(), waitsForWork: false);
        FTUETrackers.CompleteAll();
        Wait(game, StartBench.TakesClicksOnMap);
        // Throws unless exactly one lesson has this name.
        var command = LessonsPage.Create().Commands.OfType<LessonCommand>().Single(command => command.name == name);
        command.Execute();
        var state = command.lesson().popupState;
        Wait(game, () => !state.IsOpen());
        var times = new List<double>();
        while (times.Count < Frames)
        {
            var begin = Stopwatch.GetTimestamp();
            // Passes on the length of the last timed frame if it was longer than the screen's, so
            // game time keeps up with real time: after 50 ms the next step gets 0.05. With nothing
            // timed yet the default of 0 loses to the screen's frame.
            game.Step(Math.Max(OffscreenGame.Frame, times.LastOrDefault()));
            var time = Stopwatch.GetElapsedTime(begin).TotalSeconds;
            if (state.IsOpen())
            {
                times.Add(time);
            }
        }

        Console.WriteLine($"{{\"bench\":\"lessons\",\"lesson\":\"{name}\",\"longestFrame\":{times.Max() * 1000:F0}}}");
        return 0;
    }

    private static void Wait(OffscreenGame game, Func<bool> condition)
    {
        while (!condition())
        {
            game.Step();
        }
    }
}
