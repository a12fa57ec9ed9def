namespace Rackmoor;

/// <summary>Opens a level in the match's scene.</summary>
public sealed class EnterLevelCommand : LoadSceneCommand
{
    private readonly Func<int> levelNumber;

    /// <param name="levelNumber">Counts from 0. Asked when the old scene is left.</param>
    public EnterLevelCommand(Func<int> levelNumber)
    {
        this.levelNumber = levelNumber;
        scene = GameplayScene.Name;
    }

    /// <summary>After the last level comes the first.</summary>
    public static int NextLevelNumber => (Profile.CurrentLevelNumberIndex + 1) % (World.LastLevelIndex + 1);

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    private static WorldLayoutData World => WorldLayoutService.Instance.WorldLayoutData!;

    protected override void OnLeave()
    {
        var level = World.GetLevel(levelNumber())!;
        Profile.SetCurrentLevelNumber(level.LevelNumber);
        MatchVariables.Instance.currentLevel.Value = level;
        Application.Tweens.KillAll(complete: true);
    }
}
