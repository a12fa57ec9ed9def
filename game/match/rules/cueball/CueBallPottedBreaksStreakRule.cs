/*
 * Ends the player's streak by emptying consecutiveBallsShot when the cue ball is potted; other
 * balls leave it alone.
 */
namespace Rackmoor;

public sealed class CueBallPottedBreaksStreakRule : BallPottedRule
{
    public override void OnBallPotted(Ball ball)
    {
        if (ball.Type == BallType.Cue)
        {
            ScoreVariables.Instance.consecutiveBallsShot.Clear();
        }
    }
}
