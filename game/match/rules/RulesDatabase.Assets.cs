using Korvelin.Framework.Pooling;

namespace Rackmoor;

/// <summary>Brings the rules to life, and keeps the nodes ready that show them in lists.</summary>
public sealed partial class RulesDatabase
{
    private readonly List<Blueprint> pooledItems = [];

    private IEnumerable<RuleBase> ChosenRules =>
    [
        .. RulesOf(ballSequenceRules), .. RulesOf(ballSpawnRules), .. RulesOf(pocketRules), .. RulesOf(respotRules),
        .. RulesOf(targetBallsRules), .. RulesOf(turnDurationRules), .. RulesOf(hudRules), .. RulesOf(visualPottedBallRules),
        .. RulesOf(consumablesRules), .. RulesOf(matchAwardRules), .. RulesOf(pocketRewardsRules), .. RulesOf(turnConditionalCommandRules),
        .. RulesOf(accuracyRules), .. RulesOf(difficultySegmentationRules), .. RulesOf(failsCounterRules),
    ];

    /// <summary>A list of rules is about to be opened.</summary>
    public void CreateBlueprintsPool()
    {
        pooledItems.Clear();
        pooledItems.AddRange(ChosenRules.Select(rule => rule.ruleNodeBlueprint).OfType<Blueprint>());
        pooledItems.ForEach(blueprint => SimplePool.Preload(blueprint, 1));
    }

    public void DestroyBlueprintsPool()
    {
        pooledItems.ForEach(SimplePool.DestroyPool);
        pooledItems.Clear();
    }

    protected override void OnWake()
    {
        foreach (var rule in (IEnumerable<RuleBase>)[.. ChosenRules, .. scoreShotRules, .. ballPottedRules])
        {
            rule.name = rule.GetType().Name;
            Load(rule);
        }
    }

    private static IEnumerable<RuleBase> RulesOf<TRule, TId>(RuleEntry<TRule, TId>[] entries) where TRule : RuleBase where TId : struct, Enum =>
        entries.Select(entry => entry.Rule);
}
