namespace Rackmoor;

/// <summary>The scene in which a level is played. It plays the one of <see cref="LevelVariables.currentLevel"/>.</summary>
public static class GameplayScene
{
    public const string Name = "Gameplay";

    public static SceneTemplate CreateTemplate() => new(Name, Compose);

    public static IEnumerable<SceneNode> Compose() =>
    [
        ComposeTable(new() { winPopup = StateIdentifier.WinState, outOfTurnsPopup = StateIdentifier.OutOfTurnsState, outOfTurnsAdPopupBlueprint = StateIdentifier.OutOfTurnsAdState }),
        MatchHud.Compose(),
        new("State") { new EnterStateIdentifier(StateIdentifier.GameplayState) },
    ];

    /// <summary>Only the table, and what one plays it with.</summary>
    public static SceneNode ComposeTable(Match? match = null)
    {
        var view = TableCamera.Create();
        var camera = view.GetComponent<Camera>()!;
        return new("Table") { view, MatchFloor.Create(camera), MatchTemplate.Compose(match), MatchControls.Compose(camera) };
    }
}
