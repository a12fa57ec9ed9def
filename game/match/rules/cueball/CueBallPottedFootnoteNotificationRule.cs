using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Tells the player that potting the cue ball has cost a turn.</summary>
public sealed class CueBallPottedFootnoteNotificationRule : BallPottedRule
{
    private const string NumberOfTurnsDecreased = "-1";

    public override void OnBallPotted(Ball ball)
    {
        if (CostsTurn(ball) && LocalizationKeys.CUE_BALL_POT_NOTIFICATION_DECREATE_TURN.FormatLocalized(NumberOfTurnsDecreased) is { Length: > 0 } message)
        {
            FootnoteNotification.Show(message);
        }
    }
}
