using Korvelin.Localization;

namespace Rackmoor;

/// <summary>As its base, for levels in which only marked balls count.</summary>
public sealed class PotXTargetBallsRuleNode(Label label)
    : PotXBallsRuleNode(label, LocalizationKeys.RULE_NODE_POT_X_TARGET_BALL_SINGULAR, LocalizationKeys.RULE_NODE_POT_X_TARGET_BALLS_PLURAL);
