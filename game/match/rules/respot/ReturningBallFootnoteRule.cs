using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Tells the player why a potted ball comes back.</summary>
public sealed class ReturningBallFootnoteRule : BallPottedRule
{
    public override void OnBallPotted(Ball ball)
    {
        if (ball.Type != BallType.Cue && MatchState == MatchState.Ongoing && Variables.currentRuleset.Value!.RespotRule.ShouldRespotBall(ball))
        {
            // If it was the right ball, it was the wrong pocket.
            var reason = TableVariables.Instance.currentTargetBalls.Contains(ball)
                ? LocalizationKeys.RULE_NODE_POT_ONLY_ON_TARGET_POCKETS
                : LocalizationKeys.RULE_NODE_POT_BALLS_SEQUENTIALLY;
            FootnoteNotification.Show(reason.Localize());
        }
    }
}
