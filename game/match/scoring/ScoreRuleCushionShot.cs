namespace Rackmoor;

/// <summary>The ball, or the one that hit it last, came off a cushion first.</summary>
public sealed class ScoreRuleCushionShot : ScoreShotRule
{
    public override void OnBallPocket(BallPocketCollision collision, ShotResults results, float timeStamp)
    {
        if (IsValidShot(collision.Ball) && IsCushionShot(collision, results))
        {
            ScoringSystem.OnCushionShot();
            GetResultForCollision(collision).IsCushion = true;
            AddSpecialShotAnimation(SpecialShotType.Cushion, timeStamp);
        }
    }

    private static bool IsCushionShot(BallPocketCollision pot, ShotResults results)
    {
        if (HasShotCushionCollision(pot.Ball, pot.TimeStamp, pot.Pocket, results))
        {
            return true;
        }

        var hit = results.ballCollisions.FindLast(hit => hit.TimeStamp <= pot.TimeStamp && (hit.BallA == pot.Ball || hit.BallB == pot.Ball));
        return hit is not null && HasShotCushionCollision(hit.BallA == pot.Ball ? hit.BallB : hit.BallA, hit.TimeStamp, pot.Pocket, results);
    }

    private static bool HasShotCushionCollision(Ball ball, long latest, Pocket pocket, ShotResults results) =>
        results.cushionCollisions.Exists(collision =>
            collision is BallLineCollision line && line.Ball == ball && line.TimeStamp <= latest && IsValidCushionCollision(line, pocket));

    /// <summary>The jaws of the pocket itself don't count.</summary>
    private static bool IsValidCushionCollision(BallLineCollision collision, Pocket pocket) =>
        !pocket.IsPointInCushionArea(collision.PointA) && !pocket.IsPointInCushionArea(collision.PointB);
}
