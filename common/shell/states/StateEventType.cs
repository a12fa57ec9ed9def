namespace Rackmoor;

public enum StateEventType
{
    OnWillEnter = 0,
    OnEntered = 1,
    OnWillExit = 2,

    /// <summary>A popup's comes twice: when it begins to fade out, and when it is closed.</summary>
    OnExited = 3,
    OnEnteredForeground = 4,
    OnEnteredBackground = 5,
    OnUserPressedEscape = 6,
}
