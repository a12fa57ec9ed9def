using System.Numerics;

namespace Rackmoor;

/// <summary>The cue ball always comes back. Of the others each level keeps down those that counted for its goal.</summary>
public abstract class RespotRuleTargets : RespotRuleBase
{
    public override bool ShouldRespotBall(Ball ball) =>
        ball.Type == BallType.Cue
        || ShouldRespotBall(ball.PocketOwner, TableVariables.Instance.currentTargetBalls.Contains(ball), SequenceVariables.Instance.currentBallSequence.Contains(ball));

    public override void RespotBall(Ball ball, Table table)
    {
        // The cue ball is back already.
        if (!ball.IsInPlay())
        {
            AudioEvents.Foul.Trigger();
            table.RespotBall(ball, ball.InitialPosition.AsVector2(), RespotRule.FindBestFit);
        }
    }

    protected abstract bool ShouldRespotBall(Pocket? pottedPocket, bool isBallTarget, bool isBallInSequence);

    protected static bool IsTargetPocket(Pocket? pocket) => pocket is not null && GameplayService.Instance.TargetPocket.IsTargetPocket(pocket);
}
