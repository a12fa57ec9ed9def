using System.Diagnostics;

namespace Runa.Desktop;

/// <summary>
/// Keeps frames evenly apart. Usually the screen does that: showing a frame waits for its next refresh. Where it does not,
/// we sleep until a sixtieth of a second is over.
/// </summary>
internal sealed class FramePace
{
    private const double Period = 1 / 60.0;
    private const int Proof = 10;

    /// <summary>How much later a frame comes at rest, unless something happens to the window.</summary>
    private const int RestMilliseconds = 50;

    private long last = Stopwatch.GetTimestamp();
    private long next;
    private int earlyFrames;

    /// <summary>Called when a frame is over.</summary>
    /// <param name="refreshRate">Of the screen, in a second.</param>
    /// <param name="isPresented">For one that is not, no screen waits; that says nothing about it.</param>
    /// <param name="isAtRest">The next frame may come later; a click or a key still brings it at once.</param>
    public void WaitForNextFrame(int refreshRate, bool isPresented, bool isAtRest)
    {
        var now = Stopwatch.GetTimestamp();
        if (isPresented && earlyFrames < Proof)
        {
            // A screen that waits never takes many frames in a row before their time.
            earlyFrames = Stopwatch.GetElapsedTime(last, now).TotalSeconds < 0.9 / refreshRate ? earlyFrames + 1 : 0;
            last = next = now;
            return;
        }

        next = Math.Max(next + (long)(Period * Stopwatch.Frequency), now);
        var milliseconds = (next - now) * 1000 / Stopwatch.Frequency;
#pragma warning disable RS0030 // Between two frames the whole thread has nothing to do.
        Thread.Sleep((int)milliseconds);
#pragma warning restore RS0030
        if (isAtRest)
        {
            Sdl.WaitForEvent(RestMilliseconds);
            next = Stopwatch.GetTimestamp();
        }

        last = Stopwatch.GetTimestamp();
    }
}
