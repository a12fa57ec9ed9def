using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Only marked balls count.</summary>
public sealed class FTUETargetVariantTracker : FTUELevelVariantTracker
{
    public override LocalizedKey Title => LocalizationKeys.FTUE_TITLE_VARIANT_TARGET;

    public override LocalizedKey Label => LocalizationKeys.FTUE_LABEL_VARIANT_TARGET;

    public override LocalizedKey? Tip => LocalizationKeys.FTUE_TIP_VARIANT_TARGET;

    public override IEnumerable<TableSpot> Spots => TableVariables.Instance.currentTargetBalls.Values.Select(ball => new TableSpot(ball.Position, 2 * ball.Radius));

    protected override bool IsOn(RulesetIndexer rulesetIndex) => RulesDatabase.IsTargetRuleOn(rulesetIndex.TargetBallsRule);

    protected override RuleBase GetRule(Ruleset rules) => rules.TargetBallsRule;
}

/// <summary>The balls have an order.</summary>
public sealed class FTUESequenceVariantTracker : FTUELevelVariantTracker
{
    public override LocalizedKey Title => LocalizationKeys.FTUE_TITLE_VARIANT_SEQUENCE;

    public override LocalizedKey Label => LocalizationKeys.FTUE_LABEL_VARIANT_SEQUENCE;

    /// <summary>The order stands there.</summary>
    public override UITag? Subject => UITag.GameStats;

    protected override bool IsOn(RulesetIndexer rulesetIndex) => RulesDatabase.IsSequenceRuleOn(rulesetIndex.SequenceRule);

    protected override RuleBase GetRule(Ruleset rules) => rules.SequenceRule;
}

/// <summary>Some balls come later.</summary>
public sealed class FTUESpawnVariantTracker : FTUELevelVariantTracker
{
    public override LocalizedKey Title => LocalizationKeys.FTUE_TITLE_VARIANT_SPAWN;

    public override LocalizedKey Label => LocalizationKeys.FTUE_LABEL_VARIANT_SPAWN;

    protected override bool IsOn(RulesetIndexer rulesetIndex) => RulesDatabase.IsSpawnRuleOn(rulesetIndex.SpawnerRule);

    protected override RuleBase GetRule(Ruleset rules) => rules.SpawnerRule;
}

/// <summary>One pocket counts.</summary>
public sealed class FTUEPocketVariantTracker : FTUELevelVariantTracker
{
    public override LocalizedKey Title => LocalizationKeys.FTUE_TITLE_VARIANT_POCKETS;

    public override LocalizedKey Label => LocalizationKeys.FTUE_LABEL_VARIANT_POCKET;

    public override IEnumerable<TableSpot> Spots => TableVariables.Instance.currentPockets.Values.Select(pocket => pocket.PocketRepresentation).Where(GameplayService.Instance.TargetPocket.IsTargetPocket)
        .Select(pocket => new TableSpot(pocket.Position, 2 * pocket.Radius));

    protected override bool IsOn(RulesetIndexer rulesetIndex) => RulesDatabase.IsPocketRuleOn(rulesetIndex.PocketRule);

    protected override RuleBase GetRule(Ruleset rules) => rules.PocketRule;
}
