namespace Rackmoor;

/// <summary>Balls potted one after the other, shot after shot, until one shot pots none.</summary>
public sealed class ScoreRuleConsecutiveShot : ScoreShotRule
{
    public override void OnMatchStart() => Variables.consecutiveBallsShot.Clear();

    public override void OnBallPocket(BallPocketCollision collision, ShotResults results, float timeStamp)
    {
        if (!IsValidShot(collision.Ball))
        {
            return;
        }

        Variables.consecutiveBallsShot.AddValue(collision.Ball);
        var count = Variables.consecutiveBallsShot.Values.Length;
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
        if (!results.pocketCollisions.Exists(pot => Variables.ballResults.GetResult(pot) is { IsTarget: true }))
        {
            Variables.consecutiveBallsShot.Clear();
        }
    }
}
