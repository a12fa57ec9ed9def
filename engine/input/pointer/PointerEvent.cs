using System.Numerics;

namespace Runa;

/// <summary>
/// What one pointer is doing, told to the components it does it to. Each pointer has one such object and reuses it: read
/// it inside the handler, don't keep it.
/// </summary>
public sealed class PointerEvent
{
    public const int Mouse = -1;

    /// <summary>-1 is the mouse; fingers count from 0.</summary>
    public int PointerId { get; internal set; } = Mouse;

    /// <summary>The button that this is about: <see cref="InputEvent.LeftButton"/> and so on.</summary>
    public int Button { get; internal set; }

    /// <summary>In pixels from the window's lower left corner.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Where the button went down.</summary>
    public Vector2 PressPosition { get; internal set; }

    /// <summary>How far the pointer moved since the last event.</summary>
    public Vector2 Movement { get; internal set; }

    /// <summary>How far the wheel was turned, in notches.</summary>
    public Vector2 Scroll { get; internal set; }

    /// <summary>The camera that showed what was pressed; null on an overlay.</summary>
    public Camera? PressCamera { get; internal set; }

    /// <summary>The topmost object under the pointer now; null when there is none.</summary>
    public SceneNode? Hit { get; internal set; }

    /// <summary>The topmost object under the pointer when the button went down.</summary>
    public SceneNode? PressHit { get; internal set; }

    /// <summary>False when nothing lies under the pointer.</summary>
    public bool IsHitValid => Hit.Exists();

    /// <summary>How many clicks in quick succession this is: 2 for a double click.</summary>
    public int Clicks { get; internal set; }

    public bool IsDragging { get; internal set; }
}
