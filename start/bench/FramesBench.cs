using System.Diagnostics;
using Runa.Desktop;

namespace Rackmoor.Start;

/// <summary>How long a full frame takes.</summary>
internal static class FramesBench
{
    public static int Run(string[] args)
    {
        using var game = new OffscreenGame(1600, 900);
        CrowdStage.Compose().Enter();
        for (var i = 0; i < 60; i++)
        {
            game.Step();
        }

        const int Frames = 300;
        var times = new double[Frames];
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
        {
            var begin = Stopwatch.GetTimestamp();
            game.Step();
            times[i] = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
        }
        garbage = (GC.GetAllocatedBytesForCurrentThread() - garbage) / Frames;
        var mean = Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
        Array.Sort(times);
        Console.WriteLine($"{{\"bench\":\"frames\",\"frames\":{Frames},\"median\":{times[Frames / 2]:F2},\"p95\":{times[Frames * 95 / 100]:F2},\"mean\":{mean:F2},\"garbage\":{garbage}}}");
        if (args.Length > 0)
        {
            game.Save(args[0]);
        }

        return 0;
    }
}
