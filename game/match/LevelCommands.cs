using System.Collections;

namespace Rackmoor;

/// <summary>The ways into a level and out of it, for every popup and button that leads there.</summary>
public sealed class LevelCommands
{
    private static readonly PerGame<LevelCommands> instance = new(() => new());

    /// <summary>Starts the same level again.</summary>
    public Command again = new ReplayLevelCommand { scene = GameplayScene.Name, shouldFade = true, interlude = CreateBreak };

    /// <summary>Leads to the other levels.</summary>
    public Command leave = new CheckForContentUpdateAndLoadSceneCommand { scene = SagaMapScene.Name, shouldFade = true, contentUpdateCheckOperation = StartUp.Instance.contentUpdateCheck, interlude = CreateBreak };

    public static LevelCommands Instance => instance.Value;

    /// <summary>What comes between two matches, before the screen turns black.</summary>
    public Func<IEnumerator> Break { get; set; } = static () => Array.Empty<object>().GetEnumerator();

    private static IEnumerator CreateBreak() => Instance.Break();
}
