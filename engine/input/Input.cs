using System.Numerics;

namespace Runa;

/// <summary>
/// What the player did since the last frame, in order. Every press counts, also one that ended within the frame.
/// </summary>
public sealed class Input
{
    private readonly List<InputEvent> arriving = [];
    private readonly List<InputEvent> events = [];
    private readonly HashSet<KeyCode> held = [];
    private readonly HashSet<int> buttons = [];
    private bool isDropping;

    /// <summary>The events of this frame. Pointer moves between two other events are merged into one.</summary>
    public IReadOnlyList<InputEvent> Events => events;

    public Vector2 PointerPosition { get; private set; }

    /// <summary>The pointer is in the window.</summary>
    public bool HasPointer { get; private set; }

    /// <summary>The text that was typed in this frame.</summary>
    public string Text => string.Concat(events.Where(e => e.Kind == InputKind.Text).Select(e => e.Character));

    /// <summary>The player asked to go back one step.</summary>
    public bool WentBack => WentDown(KeyCode.Escape);

    /// <summary>Called by the host, and by tests that play.</summary>
    public void Feed(InputEvent happened) => arriving.Add(happened);

    public bool IsHeld(KeyCode key) => held.Contains(key);

    public bool IsButtonHeld(int button) => buttons.Contains(button);

    public bool WentDown(KeyCode key)
    {
        foreach (var happened in events)
        {
            if (happened.Kind == InputKind.KeyDown && happened.Key == key)
            {
                return true;
            }
        }

        return false;
    }

    public bool IsAnyKeyHeld => held.Count > 0;

    /// <summary>
    /// Forgets what the player does until the next frame begins: nobody could see the game react, during a loading pause,
    /// say. A button that was held and let go meanwhile clicks nothing.
    /// </summary>
    public void DropPending() => isDropping = true;

    /// <summary>The event has been answered: for everybody else it did not happen.</summary>
    internal void Use(int index) => events.RemoveAt(index);

    internal void BeginFrame()
    {
        events.Clear();
        foreach (var happened in arriving)
        {
            Apply(happened);
        }

        arriving.Clear();
        if (isDropping)
        {
            events.Clear();
            isDropping = false;
        }
    }

    private void Apply(InputEvent happened)
    {
        switch (happened.Kind)
        {
            case InputKind.KeyDown when !held.Add(happened.Key):
                // The system repeats a held key: a text field wants that, the game counts presses.
                happened = happened with { Kind = InputKind.KeyRepeat };
                break;
            case InputKind.KeyUp:
                held.Remove(happened.Key);
                break;
            case InputKind.PointerDown:
                buttons.Add(happened.Button);
                break;
            case InputKind.PointerUp:
                buttons.Remove(happened.Button);
                break;
            case InputKind.PointerLeave:
                HasPointer = false;
                break;
        }

        if (happened.Kind is InputKind.PointerMove or InputKind.PointerDown or InputKind.PointerUp)
        {
            PointerPosition = happened.Position;
            HasPointer = true;
        }

        if (happened.Kind == InputKind.PointerMove && events.Count > 0 && events[^1].Kind == InputKind.PointerMove)
        {
            events[^1] = happened;
            return;
        }

        events.Add(happened with
        {
            WithControl = IsHeld(KeyCode.LeftControl) || IsHeld(KeyCode.RightControl) || IsHeld(KeyCode.LeftMeta) || IsHeld(KeyCode.RightMeta),
            WithShift = IsHeld(KeyCode.LeftShift) || IsHeld(KeyCode.RightShift),
        });
    }
}
