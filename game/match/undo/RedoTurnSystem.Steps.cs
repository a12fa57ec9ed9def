/*
 * Runs the way back as one coroutine: block input and fade the moved balls out, load the saved
 * state, show the balls again, run the rules' turn start, then hand control back. Redo has to
 * collect the moved balls beforehand, since after loading they can no longer be told by their
 * places. The input block and the flag isRedoTurnActive span the whole run, and GiveControlBack
 * releases both.
 */
using System.Collections;

namespace Rackmoor;

/// <summary>The way back: what moved fades away, and drops in again where it was.</summary>
public sealed partial class RedoTurnSystem
{
    private const float PauseBefore = 1;
    private const float PauseAfter = 0.5f;

    private IEnumerator RedoTurn(List<Ball> movedBalls)
    {
        ClearTable(movedBalls);
        yield return new WaitForSeconds(PauseBefore);
        RestoreTable();
        AudioEvents.UndoShot.Trigger();
        // Filtered only now, after the table is restored, so a ball counts by whether it is active
        // in the state that was loaded.
        foreach (var ball in movedBalls.Where(ball => ball.Node.IsActiveInScene))
        {
            yield return Show(ball);
        }

        BeginTurn();
        yield return new WaitForSeconds(PauseAfter);
        GiveControlBack();
    }

    private void ClearTable(List<Ball> movedBalls)
    {
        // Set in this object's name; GiveControlBack has to release it in the same name.
        variables.blockGameplayInput.Set(this, true);

        // The player may be drawing the cue back already: letting go would strike a ball that is on its way.
        EventSystem.Current?.CancelPresses();
        Service.SetCurrentMatchState(MatchState.Ongoing);
        Turns.turnPrepared.Value = false;
        BoosterVariables.Instance.isMoveCueBallActive.Value = false;
        CueVariables.Instance.currentCue.Value?.Fade(fadeOut: true);
        // A ball that is not in the scene any more gets a time of 0, as there is nothing to see
        // fading.
        movedBalls.ForEach(ball => ball.Fade(fadeOut: true, ball.Node.IsActiveInScene ? Ball.FadeTime : 0));
        Service.BallHighlightSystem?.DeactivateTargetBallsHighlight();
    }

    private void RestoreTable()
    {
        // Told before loading, so that listeners still find the state that is about to be
        // replaced.
        Undo.onRedoWillLoadPreviousMemento.Trigger();
        MatchHistory.Instance.LoadPreviousMemento();
        if (Undo.isResettingOnPottedCueBall.Value)
        {
            Service.CurrentMatch!.Ruleset.TurnConditionalCommandRule.ResetCommands();
        }

        HudVariables.Instance.currentPotHud.Value?.Restart();
        Turns.ongoingShot.Value = false;
        // Follows the loading, as the target balls have to be worked out from the restored state.
        Service.CurrentMatch!.UpdateCurrentTargetBalls();
        TableVariables.Instance.currentTable.Value!.UpdateVisuals();
    }

    private static IEnumerator Show(Ball ball)
    {
        if (ball.BallSpawner is { } spawner)
        {
            spawner.InitializeSpawnComponents();
            return spawner.PlaySpawnAnimation(0);
        }

        ball.Fade(fadeOut: false, Ball.FadeTime);
        // Nothing to wait for: the fade runs on while the next ball is shown. A spawner's
        // animation is handed to the caller instead, which yields it.
        return Enumerable.Empty<object>().GetEnumerator();
    }

    /// <summary>The turn is saved already: only what the rules do at its start is done again.</summary>
    private void BeginTurn()
    {
        var rules = Service.CurrentMatch!.Ruleset;
        Array.ForEach(rules.ScoreShotRules, rule => rule.OnPrepareTurn());
        rules.TurnRule.StartTurn();
        // What was cached for the shot taken back has to go before a target is looked for again
        // two steps below.
        Service.TargetPocket.ClearCachedVariables();
        rules.PocketRule.PrepareTurns();
        Service.TargetPocket.CacheTargetPocketAndTargetBall();
        rules.PocketRewardsRule.OnTurnStart(0);
        rules.TurnConditionalCommandRule.OnTurnStart();
    }

    private void GiveControlBack()
    {
        // The counterpart to OnResetOnPottedCueBall, which adds one to the saved turn and saves
        // before the way back. Here one is taken off and the state saved again. The flag has to
        // last until now because RestoreTable reads it as well.
        if (Undo.isResettingOnPottedCueBall.Value)
        {
            SavedTurn.Value--;
            ScoreVariables.Instance.consecutiveBallsShot.Clear();
            MatchHistory.Instance.SaveMemento();
            Undo.isResettingOnPottedCueBall.Value = false;
        }

        Turns.turnPrepared.Value = true;
        variables.blockGameplayInput.Set(this, false);
        Undo.onRedoFinished.Trigger();
        Service.DispatchOnMatchTurnStartEvent();
        // CanRedo is false up to here, so listeners to the two events above cannot start another
        // redo from within them.
        Undo.isRedoTurnActive.Value = false;
        CueVariables.Instance.currentCue.Value?.Fade(fadeOut: false);
    }
}
