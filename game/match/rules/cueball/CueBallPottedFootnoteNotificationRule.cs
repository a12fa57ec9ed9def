using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Tells the player that potting the cue ball has cost a turn.</summary>
public sealed class CueBallPottedFootnoteNotificationRule : BallPottedRule
{
    private const string NumberOfTurnsDecreased = "-1";

    public override void OnBallPotted(Ball ball)
    {
        if (!CostsTurn(ball))
        {
            return;
        }

        var screen = new SceneNode("Footnotes", Place.Fill()) { new Canvas(), new KVCanvasScaler() }.Enter();
        var message = new LocalizedKey("cue_ball_pot_notification_decreate_turn").FormatLocalized(NumberOfTurnsDecreased);
        FootnoteNotification.Create(screen).TriggerNotification(message, screen.Destroy);
    }
}
