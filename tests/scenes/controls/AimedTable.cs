namespace Rackmoor.Scenes;

/// <summary>A table with three balls, the cue aimed at one of them.</summary>
internal static class AimedTable
{
    public static ControlVariables Controls => ControlVariables.Instance;

    public static Cue Cue => CueVariables.Instance.currentCue.Value!;

    /// <summary>The knob of the power bar.</summary>
    public static SceneNode Knob => Application.Scenes.FindNode("Knob")!;

    public static LevelLayout Layout => new()
    {
        Table = "standard",
        CueBall = new(-61, 0),
        Balls = [new() { Number = 1, At = new(23, 0) }, new() { Number = 3, At = new(90, 40) }, new() { Number = 12, At = new(-15, -33) }],
    };

    public static void Enter(bool hasNewControls = false)
    {
        var options = Korvelin.Rackmoor.PlayerDataService.Instance.PlayerData.Options;
        options.SetControlsTypeSetByUser(true);
        options.SetNewControlsSetByUser(hasNewControls);
        PracticeTable.Compose(Layout).Enter();
    }

    public static void AimAtFirst() => Cue.LookAt(new(23, -4.5f));
}
