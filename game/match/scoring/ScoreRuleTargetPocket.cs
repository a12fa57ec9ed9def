namespace Rackmoor;

/// <summary>A ball that counts was potted. The other rules go by what this one finds, so it comes first.</summary>
public sealed class ScoreRuleTargetPocket : ScoreShotRule
{
    public override void OnBallPocket(BallPocketCollision collision, ShotResults results, float timeStamp)
    {
        var result = GetResultForCollision(collision);
        result.IsTarget = IsValidShot(collision.Ball);
        if (result.IsTarget)
        {
            ScoringSystem.OnTargetPotted();
        }
    }
}
