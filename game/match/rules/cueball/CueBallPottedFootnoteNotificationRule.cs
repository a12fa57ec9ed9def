using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Tells the player that potting the cue ball has cost a turn.</summary>
public sealed class CueBallPottedFootnoteNotificationRule : BallPottedRule
{
    private const string NumberOfTurnsDecreased = "-1";

    private FootnoteNotification? currentFootnoteNotification;

    public override void OnBallPotted(Ball ball)
    {
        if (!CostsTurn(ball))
        {
            return;
        }

        // One that still shows stays longer.
        if (!currentFootnoteNotification.Exists())
        {
            currentFootnoteNotification = FootnoteNotification.Create(new SceneNode("Footnotes", Place.Fill()) { new Canvas(), new KVCanvasScaler() }.Enter());
        }

        var message = new LocalizedKey("cue_ball_pot_notification_decreate_turn").FormatLocalized(NumberOfTurnsDecreased);
        currentFootnoteNotification.TriggerNotification(message, currentFootnoteNotification.Node.Parent!.Destroy);
    }
}
