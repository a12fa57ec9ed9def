namespace Rackmoor;

/// <summary>The cue ball never touched the ball in this shot: another one pushed it in.</summary>
public sealed class ScoreRuleComboShot : ScoreShotRule
{
    public override void OnBallPocket(BallPocketCollision collision, ShotResults results, float timeStamp)
    {
        if (IsValidShot(collision.Ball) && !results.ballCollisions.Exists(hit => IsHitByCueBall(hit, collision.Ball)))
        {
            ScoringSystem.OnCombinationShot();
            GetResultForCollision(collision).IsCombination = true;
            AddSpecialShotAnimation(SpecialShotType.Combo, timeStamp);
        }
    }

    private static bool IsHitByCueBall(BallBallCollision hit, Ball ball) =>
        (hit.BallA == ball && hit.BallB.Type == BallType.Cue) || (hit.BallB == ball && hit.BallA.Type == BallType.Cue);
}
