/*
 * Gathers the rules of the families that have ids and, when the database wakes, names and loads
 * them together with the score shot and potted ball rules, which have none.
 */
namespace Rackmoor;

/// <summary>Brings the rules to life.</summary>
public sealed partial class RulesDatabase
{
    /// <summary>
    /// Built anew at each read from the current arrays. A family left out here would be neither
    /// loaded in OnWake nor given pooled cards.
    /// </summary>
    private IEnumerable<RuleBase> ChosenRules =>
    [
        .. RulesOf(ballSequenceRules), .. RulesOf(ballSpawnRules), .. RulesOf(pocketRules), .. RulesOf(respotRules),
        .. RulesOf(targetBallsRules), .. RulesOf(turnDurationRules), .. RulesOf(hudRules), .. RulesOf(visualPottedBallRules),
        .. RulesOf(consumablesRules), .. RulesOf(matchAwardRules), .. RulesOf(pocketRewardsRules), .. RulesOf(turnConditionalCommandRules),
        .. RulesOf(accuracyRules), .. RulesOf(difficultySegmentationRules), .. RulesOf(failsCounterRules),
    ];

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
