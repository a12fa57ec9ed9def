namespace Rackmoor.Scenes;

/// <summary>A whole level, as it is played: marked balls in a rack.</summary>
public sealed class LevelScene : TestScene
{
    protected override void Build()
    {
        var variables = MatchVariables.Instance;
        LoadGame();
        Do("open level 10", () => WholeLevel.Open(10));
        Until("the first turn begins", () => TurnVariables.Instance.turnPrepared.Value);
        Check("there are eleven turns", () => variables.currentRuleset.Value!.TurnRule.RemainingTurns() == 11);
    }
}
