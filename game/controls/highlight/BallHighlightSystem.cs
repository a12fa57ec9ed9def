/*
 * Switches the highlights of the target balls on and off with the events of GameplayService, and
 * shows the rings of a tap. On waking it registers itself with the service, subscribes to turn
 * start and shot taken, and creates a single tap highlight under its own node, which is replayed
 * for each tap.
 */
namespace Rackmoor;

/// <summary>Lights up the balls that count until the player shoots, and the ball that he aims at with a tap.</summary>
public sealed class BallHighlightSystem : SceneComponent
{
    public Blueprint<BallTapHighlight> ballTapHighlightBlueprint = new("Ball tap highlight", BallTapHighlight.Compose);

    private readonly MatchVariables match = MatchVariables.Instance;
    private BallTapHighlight? ballTapHighlight;

    /// <summary>Where every ball counts, none is lit.</summary>
    public void HighlightTargetBalls()
    {
        // The ruleset must be set before a turn starts, since it is read here as not null.
        var rules = match.currentRuleset.Value!.RulesIndex;
        // Either rule is enough to light the balls.
        if (RulesDatabase.IsSequenceRuleOn(rules.SequenceRule) || RulesDatabase.IsTargetRuleOn(rules.TargetBallsRule))
        {
            foreach (var ball in TableVariables.Instance.currentTargetBalls.Values.Where(ball => ball.Node.IsActive))
            {
                ball.ActivateHighlight(0);
            }
        }
    }

    /// <summary>
    /// Inactive balls are not skipped here, so one that has left play since the turn began loses
    /// its light too.
    /// </summary>
    public void DeactivateTargetBallsHighlight() => Array.ForEach(TableVariables.Instance.currentTargetBalls.Values, ball => ball.DeactivateHighlight());

    /// <summary>
    /// Does nothing until OnWake has created the highlight.
    /// </summary>
    public void ShowBallTapHighlight(Ball ball) => ballTapHighlight?.Show(ball);

    public void OnMatchTurnStartEvent() => HighlightTargetBalls();

    public void OnMatchShotTakenEvent() => DeactivateTargetBallsHighlight();

    protected override void OnWake()
    {
        var service = GameplayService.Instance;
        service.RegisterHighlightSystem(this);
        service.OnMatchTurnStartEvent += OnMatchTurnStartEvent;
        AtEnd(() => service.OnMatchTurnStartEvent -= OnMatchTurnStartEvent);
        service.OnMatchShotTakenEvent += OnMatchShotTakenEvent;
        AtEnd(() => service.OnMatchShotTakenEvent -= OnMatchShotTakenEvent);
        ballTapHighlight = ballTapHighlightBlueprint.Create(Node);
    }

    protected override void OnDestroy()
    {
        var service = GameplayService.Instance;
        // Clears the registration only while it is still this one, so that a system registered
        // later stays in place.
        if (service.BallHighlightSystem == this)
        {
            service.RegisterHighlightSystem(null);
        }
    }
}
