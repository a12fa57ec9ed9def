using Microsoft.Xna.Framework.Graphics;

namespace Runa.Desktop;

/// <summary>
/// Draws of each frame only what looks different from the one in the window, mostly nothing: a game rests a lot, and
/// without a graphics card each frame is hard work.
/// </summary>
internal sealed class ChangedFrames(GraphicsDevice device, Display display) : IDisplay, IDisposable
{
    /// <summary>Seconds after which also the slightest move is shown.</summary>
    private const double LongestWait = 0.1;

    /// <summary>Seconds without a plain change.</summary>
    private const double Rest = 0.5;

    /// <summary>After a change of its window a system may lose more than one frame.</summary>
    private const int FramesAfterLoss = 10;

    /// <summary>The share of the window from which on it is quicker to draw all of it.</summary>
    private const float LargeShare = 0.5f;

    private readonly FrameCopy shown = new();
    private readonly ChangedAreas areas = new();

    // Keeps the last frame, which a window does not once it was presented.
    private RenderTarget2D? stage;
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
        var change = lostFrames > 0 ? FrameChange.Everywhere : shown.Compare(frame, areas);
        changedAt = change >= FrameChange.Plain ? now : changedAt;
        HasDrawn = change >= FrameChange.Plain || (change == FrameChange.Slight && now - shownAt >= LongestWait);
        if (!HasDrawn)
        {
            return;
        }

        var (width, height) = ((int)Application.Screen.Width, (int)Application.Screen.Height);
        if (stage is null || stage.Width != width || stage.Height != height)
        {
            stage?.Dispose();
            stage = display.Stage = DeviceTextures.Target(device, width, height);
            change = FrameChange.Everywhere;
        }

        var isAll = change == FrameChange.Everywhere || areas.Size > LargeShare * width * height;
        display.Show(frame, isAll ? [] : areas.All);
        display.ShowStage();
        shown.Take(frame);
        shownAt = now;
        lostFrames = Math.Max(0, lostFrames - 1);
    }

    public void Dispose() => stage?.Dispose();
}
