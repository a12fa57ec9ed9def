namespace Rackmoor;

/// <summary>What catches the presses for a control. Those that just miss it count too: on the table behind they would spoil the aim.</summary>
internal static class ControlReach
{
    private const float Margin = 12;

    public static SceneNode Create() => new("Reach", Place.Fill(-Margin, -Margin, -Margin, -Margin)) { new NonDrawingGraphic() };
}
