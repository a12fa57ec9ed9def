namespace Runa.Desktop;

/// <summary>
/// Draws a frame only when it looks different from the one that is in the window: a game rests most of the time, and
/// without a graphics card each frame is hard work.
/// </summary>
internal sealed class ChangedFrames(IDisplay display) : IDisplay
{
    /// <summary>Seconds after which also the slightest move is shown.</summary>
    private const double LongestWait = 0.1;

    /// <summary>After a change of its window a system may lose more than one frame.</summary>
    private const int FramesAfterLoss = 10;

    /// <summary>Seconds without a plain change.</summary>
    private const double Rest = 0.5;

    private readonly FrameCopy shown = new();
    private int lostFrames = FramesAfterLoss;
    private double shownAt;
    private double changedAt;

    /// <summary>Whether the last frame was drawn, and now waits to be presented.</summary>
    public bool HasDrawn { get; private set; }

    /// <summary>Nothing moves, or so slowly that nobody misses a frame.</summary>
    public bool IsAtRest => Application.Time.RealNow - changedAt > Rest;

    /// <summary>The window may have lost what was in it.</summary>
    public void DrawAnew() => lostFrames = FramesAfterLoss;

    public void Show(DrawList frame)
    {
        var now = Application.Time.RealNow;
        var change = lostFrames > 0 ? FrameChange.Plain : shown.Compare(frame);
        changedAt = change == FrameChange.Plain ? now : changedAt;
        HasDrawn = change == FrameChange.Plain || (change == FrameChange.Slight && now - shownAt >= LongestWait);
        if (!HasDrawn)
        {
            return;
        }

        lostFrames = Math.Max(0, lostFrames - 1);
        shown.Take(frame);
        shownAt = now;
        display.Show(frame);
    }
}
