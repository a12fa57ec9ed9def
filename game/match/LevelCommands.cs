namespace Rackmoor;

/// <summary>The ways into a level and out of it, for every popup and button that leads there.</summary>
public sealed class LevelCommands
{
    private static readonly PerGame<LevelCommands> instance = new(() => new());

    /// <summary>Starts the same level again.</summary>
    public Command again = new ReplayLevelCommand { scene = GameplayScene.Name, shouldFade = true };

    /// <summary>Leads to the other levels.</summary>
    public Command leave = new CheckForContentUpdateAndLoadSceneCommand { scene = SagaMapScene.Name, shouldFade = true, contentUpdateCheckOperation = StartUp.Instance.contentUpdateCheck };

    public static LevelCommands Instance => instance.Value;
}
