using Microsoft.Xna.Framework.Graphics;

namespace Runa.Desktop;

/// <summary>
/// Draws of each frame only what looks different from the one in the window, mostly nothing: a game rests a lot, and
/// without a graphics card each frame is hard work.
/// </summary>
internal sealed class ChangedFrames(GraphicsDevice device, Display display) : IDisplay, IDisposable
{
    /// <summary>Seconds between two frames that show also the slightest moves.</summary>
    private const double SlightPeriod = 0.055;

    /// <summary>Seconds without a fast move.</summary>
    private const double Rest = 0.15;

    /// <summary>Seconds after the player did something: what answers him may begin slowly.</summary>
    private const double RestAfterInput = 0.5;

    /// <summary>After a change of its window a system may lose more than one frame.</summary>
    private const int FramesAfterLoss = 10;

    /// <summary>The share of the window from which on it is quicker to draw all of it.</summary>
    private const float LargeShare = 0.5f;

    private readonly FrameCopy shown = new();
    private readonly ChangedAreas areas = new();
    private readonly KeptPicture picture = new(device, display);
    private int lostFrames = FramesAfterLoss;
    private double slightShownAt;
    private double changedAt;
    private double inputAt;

    /// <summary>Whether the last frame was drawn, and now waits to be presented.</summary>
    public bool WantsPresent { get; private set; }

    /// <summary>Nothing moves, or so slowly that nobody misses a frame.</summary>
    public bool IsAtRest => Application.Time.RealNow - changedAt > Rest && Application.Time.RealNow - inputAt > RestAfterInput;

    /// <summary>The window may have lost what was in it.</summary>
    public void DrawAnew() => lostFrames = FramesAfterLoss;

    public void Show(DrawList frame)
    {
        var now = Application.Time.RealNow;
        var withoutSlight = now - slightShownAt < SlightPeriod;
        var sinceAll = Math.Min(now - slightShownAt, Math.Max(SlightPeriod, Application.Time.UnscaledDeltaTime));
        var change = lostFrames > 0 ? FrameChange.Everywhere : shown.Compare(frame, areas, withoutSlight, (float)sinceAll);
        changedAt = change >= FrameChange.Fast ? now : changedAt;
        inputAt = Application.Input.Events.Count > 0 ? now : inputAt;
        WantsPresent = false;
        if (change == FrameChange.None)
        {
            return;
        }

        var all = new Rect(0, 0, Application.Screen.Width, Application.Screen.Height);
        var isSmall = change != FrameChange.Everywhere && areas.Size < LargeShare * all.Width * all.Height;
        if (!isSmall)
        {
            areas.Clear();
            areas.Add(all);
        }

        var isHeld = withoutSlight && isSmall;
        if (isHeld)
        {
            shown.HoldCalm(frame);
        }

        WantsPresent = picture.Draw(frame, areas.All, isNew: change == FrameChange.Everywhere);
        shown.Take(frame, isHeld);
        slightShownAt = isHeld ? slightShownAt : now;
        lostFrames = Math.Max(0, lostFrames - 1);
    }

    public void Dispose() => picture.Dispose();
}
