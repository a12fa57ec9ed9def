using System.Numerics;

namespace Runa;

/// <summary>
/// Tells components what the pointer does to them, and the selected control what is typed. Without one in the game,
/// nothing hears the player; switched off, it lets go of everything. One works at a time: the first that was enabled.
/// </summary>
public sealed class EventSystem : SceneComponent
{
    /// <summary>How far a held pointer moves, in inches, before it drags.</summary>
    private const float DragThreshold = 0.06f;

    private static readonly PerGame<List<EventSystem>> Running = new(static () => []);

    private readonly Hover hover = new();
    private readonly Press[] presses = [new(InputEvent.LeftButton), new(InputEvent.RightButton), new(InputEvent.MiddleButton)];
    private Vector2 position;

    /// <summary>Of several only the first one handles the pointer.</summary>
    public static EventSystem? Current => Running.Value.Count > 0 ? Running.Value[0] : null;

    /// <summary>The control that the player pressed last; a press elsewhere leaves none.</summary>
    public Control? Selected { get; private set; }

    /// <summary>The path of the last control that was pressed in the game itself, not in a tool over it. Null before the first one.</summary>
    public string? LastPressed { get; private set; }

    /// <summary>What is typed goes to the selected control: keys mean letters now.</summary>
    public bool IsTyping => Selected is IKeyHandler;

    public void Select(Control? control)
    {
        var before = Selected;
        if (before == control)
        {
            return;
        }

        Selected = control;
        LastPressed = control is null || ToolLayer.Holds(control.Node) ? LastPressed : control.Node.Path;
        if (before is not null)
        {
            Guard.Run(before, static left => left.OnDeselect());
        }

        if (control is not null)
        {
            Guard.Run(control, static chosen => chosen.OnSelect());
        }
    }

    /// <summary>The pointer is over the object or something below it.</summary>
    public bool IsOver(SceneNode node) => hover.Contains(node);

    /// <summary>What lies below this object stands for something else now: a press that began before must not click it.</summary>
    public void ForgetClick(SceneNode below)
    {
        foreach (var press in presses)
        {
            press.ForgetClick(below);
        }
    }

    /// <summary>Takes away what the player holds: something else has come before it.</summary>
    public void CancelPresses()
    {
        foreach (var press in presses)
        {
            press.Cancel();
        }
    }

    /// <summary>Whoever goes to another window in the middle of a press lets go of it there: nothing may come of that here.</summary>
    protected internal override void OnApplicationFocus(bool hasFocus)
    {
        if (!hasFocus)
        {
            CancelPresses();
        }
    }

    protected internal override void OnEnable() => Running.Value.Add(this);

    protected internal override void OnDisable()
    {
        Running.Value.Remove(this);
        CancelPresses();
        hover.MoveTo(null, presses[0].Pointer);
        Select(null);
    }

    /// <summary>Tells what the player did since the last frame, in order, and where the pointer is now.</summary>
    internal void Deliver()
    {
        foreach (var press in presses)
        {
            press.ForgetGone();
        }

        if (Selected is { IsOperable: false })
        {
            Select(null);
        }

        var input = Application.Input;
        for (var i = 0; i < input.Events.Count && IsActiveAndEnabled; i++)
        {
            if (Answer(input.Events[i]))
            {
                input.Use(i--);
            }
        }

        if (!IsActiveAndEnabled)
        {
            return;
        }

        if (input.HasPointer)
        {
            Follow(input);
        }
        else
        {
            hover.MoveTo(null, presses[0].Pointer);
        }
    }

    /// <summary>Returns true when the event is meant for the selected control or a tool alone.</summary>
    private bool Answer(InputEvent happened)
    {
        switch (happened.Kind)
        {
            case InputKind.PointerMove:
                position = happened.Position;
                return false;
            case InputKind.PointerDown when FindPress(happened.Button) is { } press:
                position = happened.Position;
                Begin(press);
                return ToolLayer.Holds(press.Pointer.PressHit);
            case InputKind.PointerUp when FindPress(happened.Button) is { } press:
                position = happened.Position;
                MoveTo(press, HitTest.At(position));
                press.Release();
                return false;
            case InputKind.PointerLeave:
                return false;
            case InputKind.Wheel:
                return ToolLayer.Holds(Scroll(happened.Position));
            case InputKind.KeyDown when happened.Key == KeyCode.Escape && ToolLayer.Top is { } tool:
                tool.GoBack();
                return true;
            default:
                return Selected is IKeyHandler typing && Type(typing, happened);
        }
    }

    private static bool Type(IKeyHandler control, InputEvent happened)
    {
        var isAnswered = true;
        Guard.Run(control, typing => isAnswered = typing.OnKey(happened));
        return isAnswered;
    }

    private void Begin(Press press)
    {
        var hit = HitTest.At(position);
        var pressed = hit?.Node.GetComponentInParent<Control>();
        Select(pressed is { IsOperable: true } ? pressed : null);
        press.Begin(position, hit);
    }

    /// <summary>Returns what lies under the pointer.</summary>
    private SceneNode? Scroll(Vector2 notches)
    {
        var pointer = presses[0].Pointer;
        var hit = HitTest.At(position);
        pointer.Scroll = notches;
        PointerDelivery.Tell<IScroll>(PointerDelivery.FindHandler<IScroll>(hit?.Node), pointer, static (handler, e) => handler.OnScroll(e));
        pointer.Scroll = default;
        return hit?.Node;
    }

    /// <summary>Objects move under a pointer that rests: what lies there is found anew in each frame.</summary>
    private void Follow(Input input)
    {
        position = input.PointerPosition;
        var hit = HitTest.At(position);
        foreach (var press in presses)
        {
            MoveTo(press, hit);
            if (press.IsHeld && !input.IsButtonHeld(press.Pointer.Button))
            {
                // Its release was dropped during a pause.
                press.Cancel();
            }
        }

        hover.MoveTo(hit?.Node, presses[0].Pointer);
    }

    private void MoveTo(Press press, PointerHit? hit) => press.MoveTo(position, hit, DragThreshold * Application.Screen.DotsPerInch);

    private Press? FindPress(int button) => button >= 0 && button < presses.Length ? presses[button] : null;
}
