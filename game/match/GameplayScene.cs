namespace Rackmoor;

/// <summary>The scene in which a level is played. It plays the one of <see cref="LevelVariables.currentLevel"/>.</summary>
public static class GameplayScene
{
    public const string Name = "Gameplay";

    public static SceneTemplate CreateTemplate() => new(Name, Compose);

    public static IEnumerable<SceneNode> Compose()
    {
        var again = new ReplayLevelCommand { scene = Name, shouldFade = true };
        var leave = new LeaveLevelCommand();
        var question = LeaveConfirmationPanel.CreateBlueprint(leave, again);
        var lost = LosePopup.CreateBlueprint(again, leave);
        var match = new Match
        {
            winPopup = WinPanel.CreateBlueprint(leave, again),
            outOfTurnsPopup = OutOfTurnsPanel.CreateBlueprint(question, lost),
            leaveCommand = leave,
        };
        var menu = InGameMenuPopup.CreateBlueprint(new ReplayLevelScript(again, question), SettingsPopup.CreateBlueprint(), new QuitMatchCommand(leave, question, lost));
        return
        [
            ComposeTable(match),
            MatchHud.Compose(menu),
            new("State") { new EnterStateIdentifier(StateIdentifier.GameplayState) },
        ];
    }

    /// <summary>Only the table, and what one plays it with.</summary>
    public static SceneNode ComposeTable(Match? match = null)
    {
        var view = TableCamera.Create();
        var camera = view.GetComponent<Camera>()!;
        return new("Table") { view, MatchFloor.Create(camera), MatchTemplate.Compose(match), MatchControls.Compose(camera) };
    }
}
