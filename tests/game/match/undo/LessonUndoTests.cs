/*
 * Checks that a rule which asks for a reset at the end of a turn puts the cue ball back yet still
 * counts the shot, and that a redo then takes the counted shot back too.
 */
using System.Numerics;
using Rackmoor;

namespace Tests.Game.Match;

public sealed class LessonUndoTests
{
    private static UndoVariables Undo => UndoVariables.Instance;

    [Fact]
    public void ALessonPutsTheTableBackButCountsTheShot()
    {
        using var level = new PlayedLevel(PlayedLevel.Level(new(-60, 0), 5, [new() { Number = 1, At = new(60, 20) }]));
        level.Match.Ruleset.BallPottedRules = [new Strict()];
        ScoreVariables.Instance.consecutiveBallsShot.AddValue(level.Ball(1));
        // Puts ball 1 into the recorded state as well.
        MatchHistory.Instance.RewriteCurrentMemento();

        level.Strike(new(-60, 40), 0.2f);
        // The reset runs over several frames, so both its start and its end are awaited.
        level.Game.StepUntil(() => Undo.isRedoTurnActive.Value);
        level.Game.StepUntil(() => !Undo.isRedoTurnActive.Value);
        Assert.Equal((new Vector2(-60, 0), 2, 2), (level.CueBall.Position, TurnVariables.Instance.currentTurn.Value, MatchHistory.Instance.HistorySize));
        // The record held ball 1, so the reset must empty this list, not restore it.
        Assert.Empty(ScoreVariables.Instance.consecutiveBallsShot.Values);

        GameplayService.Instance.RedoTurnSystem!.Redo();
        level.Game.StepUntil(() => !Undo.isRedoTurnActive.Value);
        Assert.Equal((1, 1), (TurnVariables.Instance.currentTurn.Value, MatchHistory.Instance.HistorySize));
    }

    private sealed class Strict : BallPottedRule
    {
        public override void EndTurn() => UndoVariables.Instance.resetOnPottedCueBallEvent.ResetOnPottedCueBall();
    }
}
