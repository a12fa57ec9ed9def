using System.Numerics;

namespace Runa;

public enum InputKind
{
    PointerMove,
    PointerDown,
    PointerUp,

    /// <summary>The pointer left the window.</summary>
    PointerLeave,
    Wheel,
    KeyDown,

    /// <summary>The system repeats a held key.</summary>
    KeyRepeat,
    KeyUp,
    Text,

    /// <summary>The system's input method shows a word that the player has not finished; an empty one ends it.</summary>
    Draft,
}

/// <summary>One thing that the player did, as the host heard it. Places are in pixels from the window's lower left corner.</summary>
public readonly record struct InputEvent(InputKind Kind, Vector2 Position = default, int Button = 0, KeyCode Key = KeyCode.None, char Character = '\0')
{
    public const int LeftButton = 0;
    public const int RightButton = 1;
    public const int MiddleButton = 2;

    /// <summary>The control key was held at that moment; on a Mac the command key counts too.</summary>
    public bool WithControl { get; init; }

    public bool WithShift { get; init; }

    /// <summary>The unfinished word. It replaces the one before it.</summary>
    public string Draft { get; init; } = "";
}
