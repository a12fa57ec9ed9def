/*
 * Raises decreasedShotsVariable and triggers onTurnLost when the cue ball drops in an ongoing
 * match whose turns are limited and not used up.
 */
namespace Rackmoor;

/// <summary>Potting the cue ball costs a turn.</summary>
public sealed class CueBallPottedDecreaseShotRule : BallPottedRule
{
    public override void OnBallPotted(Ball ball)
    {
        if (CostsTurn(ball) && Variables.currentRuleset.Value!.TurnRule.RemainingTurns() > 0)
        {
            // Raised before the trigger, so that listeners read the new count.
            TurnVariables.Instance.decreasedShotsVariable.Value++;
            TurnVariables.Instance.onTurnLost.Trigger();
        }
    }
}
