using System.Diagnostics;
using Runa.Desktop;

namespace Rackmoor.Start;

/// <summary>Runs a game for some seconds and prints how long its frames take, and the work of all threads for one, which a busy computer changes less.</summary>
internal static class FrameTimes
{
    private const int Frames = 300;

    public static void Print(string bench, OffscreenGame game)
    {
        for (var i = 0; i < 60; i++)
        {
            game.Step();
        }

        var times = new double[Frames];
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        var work = Environment.CpuUsage.TotalTime;
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
        {
            var begin = Stopwatch.GetTimestamp();
            game.Step();
            times[i] = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
        }

        garbage = (GC.GetAllocatedBytesForCurrentThread() - garbage) / Frames;

        // Frames are drawn behind our back: only one that can be read is done.
        game.Read().Dispose();
        var mean = Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
        var cpu = (Environment.CpuUsage.TotalTime - work).TotalMilliseconds / Frames;
        Array.Sort(times);
        Console.WriteLine($"{{\"bench\":\"{bench}\",\"frames\":{Frames},\"median\":{times[Frames / 2]:F2},\"p95\":{times[Frames * 95 / 100]:F2},\"longest\":{times[^1]:F2},\"mean\":{mean:F2},\"work\":{cpu:F2},\"garbage\":{garbage}}}");
    }
}
