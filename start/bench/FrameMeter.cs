/*
 * Takes a timestamp in each update and keeps the distance to the one before. The count starts at
 * -60 to let the game warm up; update 0 sets the baseline for garbage, updates 1 to 600 fill the
 * array, and the last of them prints and quits.
 */
using System.Diagnostics;
using Runa;

namespace Rackmoor.Start;

/// <summary>Takes the time from frame to frame, prints the result and ends the game.</summary>
internal sealed class FrameMeter : SceneComponent
{
    private const int WarmUp = 60;
    private const int Frames = 600;

    private readonly double[] milliseconds = new double[Frames];
    private int frame = -WarmUp;
    private long last;
    private long garbage;

    protected override void OnUpdate()
    {
        var now = Stopwatch.GetTimestamp();
        if (frame == 0)
        {
            garbage = GC.GetAllocatedBytesForCurrentThread();
        }
        else if (frame > 0)
        {
            // Update 1 goes to index 0 and update 600 to index 599.
            milliseconds[frame - 1] = Stopwatch.GetElapsedTime(last, now).TotalMilliseconds;
        }

        if (frame == Frames)
        {
            Print((GC.GetAllocatedBytesForCurrentThread() - garbage) / Frames);
            Application.Quit();
            // One more update would write to index 600, past the end.
            Enabled = false;
        }

        frame++;
        last = now;
    }

    private void Print(long garbagePerFrame)
    {
        Array.Sort(milliseconds);
        Console.WriteLine(
            $"{{\"bench\":\"frames\",\"frames\":{Frames},\"median\":{milliseconds[Frames / 2]:F2},\"p95\":{milliseconds[Frames * 95 / 100]:F2},\"garbage\":{garbagePerFrame}}}");
    }
}
