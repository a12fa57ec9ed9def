namespace Rackmoor.Scenes;

/// <summary>A match with all that the player reads: turns, goal, score. A turn is lost, the level won, and the turns left fly.</summary>
public sealed class MatchHudScene : TestScene
{
    private static TurnVariables Turns => TurnVariables.Instance;

    protected override void Build()
    {
        LoadGame();
        Do("open the second level", () => WholeLevel.Open(2));
        Until("it can be played", () => Turns.turnPrepared.Value);
        Do("lose a turn", () =>
        {
            Turns.decreasedShotsVariable.Value++;
            Turns.onTurnLost.Trigger();
        });
        Do("score", () => ScoreVariables.Instance.currentScore.Value = 1250);
        Until("the bar is filled", () => !HudVariables.Instance.isStarMeterAnimating.Value);
        Do("reach the goal", () => GameplayService.Instance.SetCurrentMatchState(MatchState.PrepareWin));
        Until("the turns have flown into the star bar", () => GameplayService.Instance.CurrentMatchState == MatchState.Won);
    }
}
