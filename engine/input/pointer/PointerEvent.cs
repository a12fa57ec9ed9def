using System.Numerics;

namespace Runa;

/// <summary>
/// What one pointer is doing, told to the components it does it to. Each button of the mouse counts as a pointer. The
/// object is used again for the next event: read it inside the handler, don't keep it.
/// </summary>
public sealed class PointerEvent
{
    internal PointerEvent(int button)
    {
        Button = button;
        PointerId = -1 - button;
    }

    /// <summary>-1, -2 and -3 are the mouse with its left, right and middle button; fingers count from 0.</summary>
    public int PointerId { get; }

    /// <summary><see cref="InputEvent.LeftButton"/> and so on.</summary>
    public int Button { get; }

    /// <summary>In pixels from the window's lower left corner.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Where the button went down.</summary>
    public Vector2 PressPosition { get; internal set; }

    /// <summary>How far the pointer moved since this was last told.</summary>
    public Vector2 Movement { get; internal set; }

    /// <summary>How far the wheel was turned, in notches.</summary>
    public Vector2 Scroll { get; internal set; }

    /// <summary>The camera that showed what was pressed; null when that lies on an overlay.</summary>
    public Camera? PressCamera { get; internal set; }

    /// <summary>The topmost object under the pointer now.</summary>
    public SceneNode? Hit { get; internal set; }

    /// <summary>Something lies under the pointer.</summary>
    public bool IsHitValid => Hit.Exists();

    /// <summary>The topmost object under the pointer when the button went down.</summary>
    public SceneNode? PressHit { get; internal set; }

    /// <summary>How many clicks in quick succession this is: 2 for a double click.</summary>
    public int Clicks { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>The press ended, but the player did not let go: the game lost it, or what was pressed is gone.</summary>
    public bool IsCancelled { get; internal set; }
}
