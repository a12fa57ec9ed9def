namespace Rackmoor;

/// <summary>Each ball after the first of one shot. A potted cue ball starts the count anew.</summary>
public sealed class ScoreRuleMultiShot : ScoreShotRule
{
    private int multiShotCount;

    public override void OnPrepareTurn()
    {
        base.OnPrepareTurn();
        multiShotCount = 0;
    }

    public override void OnBallPocket(BallPocketCollision collision, ShotResults results, float timeStamp)
    {
        if (collision.Ball.Type == BallType.Cue)
        {
            multiShotCount = 0;
        }
        else if (IsValidShot(collision.Ball) && ++multiShotCount > 1)
        {
            ScoringSystem.OnMultiShot();
            GetResultForCollision(collision).IsMultiShot = true;
            AddSpecialShotAnimation(SpecialShotType.Multi, timeStamp, multiShotCount);
        }
    }
}
