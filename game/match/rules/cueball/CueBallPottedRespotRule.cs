/*
 * Remembers a potted cue ball while the shot runs, and at the turn's end puts it back where the
 * shot found it. OnBallPotted raises the shared hasPottedCueBall and keeps the ball; EndTurn reads
 * both and starts a routine on the current match. The routine blocks input, hides the cue, respots
 * and shows the ball, and lowers the flag as its last step.
 */
using System.Collections;
using System.Numerics;

namespace Rackmoor;

/// <summary>Brings a potted cue ball back to where it was struck. Until it is there, no turn begins.</summary>
public sealed class CueBallPottedRespotRule : BallPottedRule
{
    private const float Pause = 0.5f;

    private Ball? cueBall;

    private static TurnVariables Turns => TurnVariables.Instance;

    public override void OnMatchStart() => Turns.hasPottedCueBall.Value = false;

    public override void OnBallPotted(Ball ball)
    {
        if (ball.Type == BallType.Cue)
        {
            Turns.hasPottedCueBall.Value = true;
            cueBall = ball;
        }
    }

    public override void EndTurn()
    {
        if (Turns.hasPottedCueBall.Value)
        {
            // The ball is set together with the flag in OnBallPotted, and the ! relies on that.
            ResumableSurrogate.StartResumable(SpawnCueBall(cueBall!), GameplayService.Instance.CurrentMatch);
        }
    }

    private IEnumerator SpawnCueBall(Ball ball)
    {
        Variables.blockGameplayInput.Set(this, true);
        ball.Fade(fadeOut: true, 0);
        CueVariables.Instance.currentCue.Value?.Fade(fadeOut: true);
        TableVariables.Instance.currentTable.Value!.RespotBall(ball, FindPositionAtShot(ball), RespotRule.FindBestFit);
        if (ball.BallSpawner is { } spawner)
        {
            spawner.InitializeSpawnComponents();
            yield return spawner.PlaySpawnAnimation(0);
        }

        yield return new WaitForSeconds(Pause);
        CueVariables.Instance.currentCue.Value?.Prepare();
        CueVariables.Instance.currentCue.Value?.Fade(fadeOut: false);
        // Must mirror the block above, with the same key, once the cue is ready again.
        Variables.blockGameplayInput.Set(this, false);
        Turns.hasPottedCueBall.Value = false;
    }

    /// <summary>The turn's saved state was brought up to date when the shot began.</summary>
    private static Vector2 FindPositionAtShot(Ball ball)
    {
        var saved = (TableVariables.Instance.currentBalls.GetHistoryElement() as BallVariablesHistoryElement)?.CurrentMemento;
        // Without a saved state, or without a memento of this ball in it, the ball's initial
        // position is used.
        return saved?.BallMementos.FirstOrDefault(memento => memento.Target == ball)?.Position ?? ball.InitialPosition.AsVector2();
    }
}
