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

    /// <summary>The events of this frame. Pointer moves between two other events are merged into one.</summary>
    public IReadOnlyList<InputEvent> Events => events;

    public Vector2 PointerPosition { get; private set; }

    /// <summary>The text that was typed in this frame.</summary>
    public string Text => string.Concat(events.Where(e => e.Kind == InputKind.Text).Select(e => e.Character));

    /// <summary>Called by the host, and by tests that play.</summary>
    public void Feed(InputEvent happened) => arriving.Add(happened);

    public bool IsHeld(KeyCode key) => held.Contains(key);

    public bool IsButtonHeld(int button) => buttons.Contains(button);

    public bool WentDown(KeyCode key) => events.Exists(e => e.Kind == InputKind.KeyDown && e.Key == key);

    public bool IsAnyKeyHeld => held.Count > 0;

    /// <summary>Forgets what came in while nobody could see the game react: during a loading pause, say.</summary>
    public void DropPending() => arriving.Clear();

    internal void BeginFrame()
    {
        events.Clear();
        foreach (var happened in arriving)
        {
            Apply(happened);
        }

        arriving.Clear();
    }

    private void Apply(InputEvent happened)
    {
        switch (happened.Kind)
        {
            case InputKind.KeyDown when !held.Add(happened.Key):
                // The system repeats a held key; the game counts presses.
                return;
            case InputKind.KeyUp:
                held.Remove(happened.Key);
                break;
            case InputKind.PointerDown:
                buttons.Add(happened.Button);
                break;
            case InputKind.PointerUp:
                buttons.Remove(happened.Button);
                break;
        }

        if (happened.Kind is InputKind.PointerMove or InputKind.PointerDown or InputKind.PointerUp)
        {
            PointerPosition = happened.Position;
        }

        if (happened.Kind == InputKind.PointerMove && events.Count > 0 && events[^1].Kind == InputKind.PointerMove)
        {
            events[^1] = happened;
            return;
        }

        events.Add(happened);
    }
}
