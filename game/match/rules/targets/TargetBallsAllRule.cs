namespace Rackmoor;

/// <summary>Every ball counts.</summary>
public sealed class TargetBallsAllRule : TargetBallsRule
{
    /// <summary>For levels whose balls have an order.</summary>
    public string sequenceDescription = "";

    public override string Description
    {
        get
        {
            var hasOrder = Variables.currentRuleset.Value is { } ruleset && RulesDatabase.IsSequenceRuleOn(ruleset.RulesIndex.SequenceRule);
            return Describe(hasOrder ? sequenceDescription : description, TableVariables.Instance.currentBalls.Values.Count(ball => ball.Type != BallType.Cue));
        }
    }

    public override bool IsBallTarget(Ball ball) => true;
}
