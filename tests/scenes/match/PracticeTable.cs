namespace Rackmoor.Scenes;

/// <summary>A table to play on by oneself: no limit of turns, and nothing to read.</summary>
public static class PracticeTable
{
    public static SceneNode Compose(LevelLayout level)
    {
        LevelVariables.Instance.currentLevel.Value = new() { TurnConstraints = 0, RulesetIndexer = new(), Layout = level };
        return GameplayScene.ComposeTable();
    }
}
