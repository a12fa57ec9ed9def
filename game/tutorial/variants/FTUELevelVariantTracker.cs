using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Explains a rule in the first match that has it.</summary>
public abstract class FTUELevelVariantTracker : FTUEPopupTracker
{
    public abstract LocalizedKey Title { get; }

    public abstract LocalizedKey Label { get; }

    /// <summary>One more thing to know.</summary>
    public virtual LocalizedKey? Tip => null;

    /// <summary>What the coach points at.</summary>
    public virtual UITag? Subject => null;

    /// <summary>Where the rule can be seen on the table.</summary>
    public virtual IEnumerable<TableSpot> Spots => [];

    /// <summary>The card that shows the rule before a level, too.</summary>
    public Blueprint? RuleCard => Ruleset is { } rules ? GetRule(rules).RuleNodeBlueprint : null;

    private static Ruleset? Ruleset => MatchVariables.Instance.currentRuleset.Value;

    public override bool ShouldShowFTUE() => Ruleset is { } rules && IsOn(rules.RulesIndex);

    protected abstract bool IsOn(RulesetIndexer rulesetIndex);

    protected abstract RuleBase GetRule(Ruleset rules);
}
