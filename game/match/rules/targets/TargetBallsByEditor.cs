namespace Rackmoor;

/// <summary>Only the balls count that the level marks.</summary>
public sealed class TargetBallsByEditor : TargetBallsRule
{
    public override string Description => Describe(description, TableVariables.Instance.currentBalls.Values.Count(ball => ball.Type != BallType.Cue && IsBallTarget(ball)));

    public override bool IsBallTarget(Ball ball) => ball.GetComponent<BallTargetter>() is { IsTarget: true };

    public override void SetupTargets(List<Ball> balls) => TableVariables.Instance.matchTotalTargetBalls.Value += balls.Count(IsBallTarget);
}
