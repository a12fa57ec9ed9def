namespace Rackmoor;

/// <summary>The plain dark look of the developers' tools: nobody takes them for a part of the game.</summary>
internal static class DebugLook
{
    public static readonly Color Sheet = Color.Hex("#151A25F7");
    public static readonly Color Sunk = Color.Hex("#0D111A");
    public static readonly Color Line = Color.Hex("#2B3446");
    public static readonly Color Hint = Color.Hex("#8793AB");
    public static readonly Color Page = Color.Hex("#8FC1FF");

    public static readonly TextStyle Text = new() { Size = 19, Color = Color.Hex("#E8ECF5") };
    public static readonly TextStyle Small = Text with { Size = 16, Color = Color.Hex("#C6CEDF") };

    /// <summary>Lights up under the pointer.</summary>
    public static Color OfRow(ControlState state) => state switch
    {
        ControlState.Highlighted => Color.Hex("#263148"),
        ControlState.Pressed => Color.Hex("#35466A"),
        _ => Color.Clear,
    };

    public static SceneNode CreateLine(RectTransform place) => new("Line", place) { new RawImage { Color = Line, IsHitTarget = false } };
}

/// <summary>Lets the plain area beside it follow the state of the control there.</summary>
internal sealed class DebugRowLook : SceneComponent
{
    protected override void OnWake()
    {
        GetComponent<Control>()!.StateChanged += Show;
        Show();
    }

    private void Show() => GetComponent<RawImage>()!.Color = DebugLook.OfRow(GetComponent<Control>()!.State);
}
