namespace Rackmoor.Scenes;

/// <summary>A match with all that the player reads: turns, goal, score. A turn is lost, the level won, and the turns left fly.</summary>
public sealed class MatchHudScene : TestScene
{
    protected override void Build()
    {
        var variables = MatchVariables.Instance;
        LoadGame();
        Do("open the second level", () => WholeLevel.Open(2));
        Until("it can be played", () => variables.turnPrepared.Value);
        Do("lose a turn", () =>
        {
            variables.decreasedShotsVariable.Value++;
            variables.onTurnLost.Trigger();
        });
        Do("score", () => variables.currentScore.Value = 1250);
        Until("the bar is filled", () => !variables.isStarMeterAnimating.Value);
        Do("reach the goal", () => GameplayService.Instance.SetCurrentMatchState(MatchState.PrepareWin));
        Until("the turns have flown into the star bar", () => GameplayService.Instance.CurrentMatchState == MatchState.Won);
    }
}
