using Korvelin.Localization;

namespace Rackmoor;

/// <summary>As its base, for levels in which only marked balls count. It shows one of them.</summary>
public sealed class PotXTargetBallsRuleNode(Label label, HUDBall hudball)
    : PotXBallsRuleNode(label, LocalizationKeys.RULE_NODE_POT_X_TARGET_BALL_SINGULAR, LocalizationKeys.RULE_NODE_POT_X_TARGET_BALLS_PLURAL)
{
    protected override void OnEnable()
    {
        hudball.SetOpacity(0);
        base.OnEnable();
    }

    protected override void OnLayoutLoaded(LevelLayout layout)
    {
        if (layout.Balls.FirstOrDefault(ball => ball.IsTarget) is { } target)
        {
            hudball.Setup(BallIdentifiers.Instance.Find(BallIdentifiers.NameOf(target.Number)));
            hudball.SetOpacity(1);
        }
    }
}
