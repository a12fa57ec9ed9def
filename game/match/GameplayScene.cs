namespace Rackmoor;

/// <summary>The scene in which a level is played. It plays the one of <see cref="LevelVariables.currentLevel"/>.</summary>
public static class GameplayScene
{
    public const string Name = "Gameplay";

    /// <param name="notes">What other fields of the game show over the display.</param>
    public static SceneTemplate CreateTemplate(params Func<SceneNode>[] notes) => new(Name, () => Compose(notes));

    public static IEnumerable<SceneNode> Compose(params Func<SceneNode>[] notes) =>
    [
        ComposeTable(new() { winPopup = StateIdentifier.WinState, outOfTurnsPopup = StateIdentifier.OutOfTurnsState, outOfTurnsAdPopupBlueprint = StateIdentifier.OutOfTurnsAdState }),
        MatchHud.Compose(notes.Select(compose => compose())),
        new("Song") { new SceneSong(() => Song.Match) },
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
