namespace Rackmoor;

/// <summary>Balls potted one after the other, shot after shot, until one shot pots none.</summary>
public sealed class ScoreRuleConsecutiveShot : ScoreShotRule
{
    private static ScoreVariables Scoring => ScoreVariables.Instance;

    public override void OnMatchStart() => Scoring.consecutiveBallsShot.Clear();

    public override void OnBallPocket(BallPocketCollision collision, ShotResults results, float timeStamp)
    {
        if (!IsValidShot(collision.Ball))
        {
            return;
        }

        Scoring.consecutiveBallsShot.AddValue(collision.Ball);
        var count = Scoring.consecutiveBallsShot.Values.Length;
        if (count >= 2)
        {
            ScoringSystem.OnConsecutiveShot(count);
            var result = GetResultForCollision(collision);
            (result.IsConsecutive, result.ConsecutiveCounter) = (true, count);
            AddSpecialShotAnimation(SpecialShotType.Consecutive, timeStamp, count);
        }
    }

    public override void OnShotEnd(ShotResults results)
    {
        if (!results.pocketCollisions.Exists(pot => Scoring.ballResults.GetResult(pot) is { IsTarget: true }))
        {
            Scoring.consecutiveBallsShot.Clear();
        }
    }
}
