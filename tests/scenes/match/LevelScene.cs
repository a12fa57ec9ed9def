namespace Rackmoor.Scenes;

/// <summary>A whole level, as it is played: marked balls in a rack.</summary>
public sealed class LevelScene : TestScene
{
    protected override void Build()
    {
        var loading = GameLoading.LoadAsync();
        var variables = MatchVariables.Instance;
        Until("texts and levels are loaded", () => loading.IsCompleted);
        Do("open level 10", () =>
        {
            variables.currentLevel.Value = WorldLayoutService.Instance.WorldLayoutData!.GetLevel(9);
            foreach (var part in GameplayScene.Compose())
            {
                part.Enter();
            }
        });
        Until("the first turn begins", () => variables.turnPrepared.Value);
        Check("there are eleven turns", () => variables.currentRuleset.Value!.TurnRule.RemainingTurns() == 11);
    }
}
