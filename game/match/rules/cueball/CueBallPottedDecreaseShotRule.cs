namespace Rackmoor;

/// <summary>Potting the cue ball costs a turn.</summary>
public sealed class CueBallPottedDecreaseShotRule : BallPottedRule
{
    public override void OnBallPotted(Ball ball)
    {
        if (ball.Type == BallType.Cue && CanDecreaseShot(Variables.currentRuleset.Value!.TurnRule))
        {
            Variables.decreasedShots.Value++;
            Variables.onTurnLost.Trigger();
        }
    }

    private static bool CanDecreaseShot(TotalTurnsRule turnRule) => !turnRule.HasUnlimitedTurns() && turnRule.RemainingTurns() > 0;
}
