/*
 * Three variants divide the rulesets through IsActive so that exactly one fits each. A sequence
 * rule decides first, whatever the target rule says; without one, the target rule chooses between
 * HUDRuleTarget and HUDRuleGeneric.
 */
using static Rackmoor.RulesDatabase;

namespace Rackmoor;

/// <summary>Chooses the display of potted balls that fits the level's goal.</summary>
public abstract class HUDRule : RuleBase
{
    public Blueprint? potHUDBlueprint;

    public Blueprint? PotHUDBlueprint => potHUDBlueprint;
}

public sealed class HUDRuleGeneric : HUDRule
{
    public override bool IsActive(RulesetIndexer indexer) => !IsTargetRuleOn(indexer.TargetBallsRule) && !IsSequenceRuleOn(indexer.SequenceRule);
}

public sealed class HUDRuleTarget : HUDRule
{
    public override bool IsActive(RulesetIndexer indexer) => IsTargetRuleOn(indexer.TargetBallsRule) && !IsSequenceRuleOn(indexer.SequenceRule);
}

public sealed class HUDRuleSequence : HUDRule
{
    public override bool IsActive(RulesetIndexer indexer) => IsSequenceRuleOn(indexer.SequenceRule);
}
