namespace Rackmoor;

/// <summary>Gives a control the look of a thick button: its face follows the control's state, and what lies on it sinks along.</summary>
public sealed class ButtonLook(Color color, bool isRound = false) : SceneComponent
{
    private Control? control;

    public Color Color
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }
    = color;

    /// <summary>Switched off, the button looks as if it were on.</summary>
    public bool LooksUsable
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>The colour of the letters on a light button. Others have white ones with an outline.</summary>
    public Color? Letters { get; set; }

    /// <summary>What lies on the face.</summary>
    public SceneNode? Top { get; init; }

    protected override void OnEnable()
    {
        control = GetComponent<Control>();
        control?.StateChanged += Show;
        AtEnd(() => control?.StateChanged -= Show);
        Show();
    }

    private void Show()
    {
        if (!IsActiveAndEnabled)
        {
            return;
        }

        var state = control?.State ?? ControlState.Normal;
        if (state == ControlState.Disabled && LooksUsable)
        {
            state = ControlState.Normal;
        }

        if (GetComponent<Image>() is { } image)
        {
            image.Picture = new ButtonFace(Color, state == ControlState.Selected ? ControlState.Normal : state, isRound);
        }

        if (Top is not null)
        {
            var height = Node.Rect.Rect.Height;
            var sunk = state == ControlState.Pressed ? ButtonFace.GetTravel(height) : 0;
            Top.Rect.AnchoredPosition = Top.Rect.AnchoredPosition with { Y = ButtonFace.GetLip(height) * 0.3f - sunk };
            Recolour(Top, state);
        }
    }

    /// <summary>The letters' outline has the button's colour.</summary>
    private void Recolour(SceneNode top, ControlState state)
    {
        if (top.GetComponent<Label>() is { } label)
        {
            var style = TextStyles.OnButton(ButtonFace.GetTone(Color, state == ControlState.Disabled ? state : ControlState.Normal), label.Style.Size);
            label.Style = Letters is { } letters ? style with { Color = letters, Outline = null, Thickness = 0 } : style;
        }
    }
}
