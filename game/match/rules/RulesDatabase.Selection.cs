/*
 * Turns a level's RulesetIndexer into rule objects, with one getter for each family. Turn, spawn,
 * target, sequence and pocket rules are looked up by the id that the indexer stores; the other
 * single rules are found by asking IsActive of the entries in array order. Both ways end in the
 * last GetRule, which tries the fallback id and then throws. Score shot and potted ball rules are
 * filtered instead, and may yield several or none. The getters hand out the database's own
 * objects, so matches share them and their state.
 */
namespace Rackmoor;

/// <summary>How a level's choices lead to rules.</summary>
public sealed partial class RulesDatabase
{
    /// <summary>
    /// Passing an id picks the GetRule overload that compares ids, while passing the whole indexer
    /// picks the one that asks IsActive. A level with TurnRule Fixed thus gets TotalTurnsFixedRule.
    /// </summary>
    public TotalTurnsRule GetTurnDurationRule(RulesetIndexer indexer) => GetRule(turnDurationRules, indexer.TurnRule, TurnDurationRuleId.Unlimited);

    public BallSpawnRule GetBallSpawnRule(RulesetIndexer indexer) => GetRule(ballSpawnRules, indexer.SpawnerRule, BallSpawnRuleId.Off);

    public TargetBallsRule GetTargetBallsRule(RulesetIndexer indexer) => GetRule(targetBallsRules, indexer.TargetBallsRule, TargetBallsRuleId.Off);

    public BallSequenceRule GetBallSequenceRule(RulesetIndexer indexer) => GetRule(ballSequenceRules, indexer.SequenceRule, BallSequenceRuleId.Off);

    public PocketRuleBase GetPocketRule(RulesetIndexer indexer) => GetRule(pocketRules, indexer.PocketRule, PocketRuleId.Off);

    public RespotRuleBase GetRespotRule(RulesetIndexer indexer) => GetRule(respotRules, indexer, RespotRuleId.Off);

    public HUDRule GetHudRule(RulesetIndexer indexer) => GetRule(hudRules, indexer, HudRuleId.Generic);

    public VisualPottedBallRule GetVisualPottedBallRule(RulesetIndexer indexer) => GetRule(visualPottedBallRules, indexer, VisualPottedBallRuleId.Default);

    /// <summary>
    /// Each call makes a new array in the database's order. It is empty when no rule applies, as
    /// there is no fallback.
    /// </summary>
    public ScoreShotRule[] GetScoreShotRules(RulesetIndexer indexer) => [.. scoreShotRules.Where(rule => rule.IsActive(indexer))];

    public ConsumablesRule GetConsumablesRule(RulesetIndexer indexer) => GetRule(consumablesRules, indexer, ConsumablesRuleId.Default);

    public MatchAwardsRule GetMatchAwardRule(RulesetIndexer indexer) => GetRule(matchAwardRules, indexer, MatchAwardRuleId.Default);

    public BallPottedRule[] GetBallPottedRules(RulesetIndexer indexer) => [.. ballPottedRules.Where(rule => rule.IsActive(indexer))];

    public AccuracyRule GetAccuracyRule(RulesetIndexer indexer) => GetRule(accuracyRules, indexer, AccuracyRuleId.Default);

    public PocketRewardsRule GetPocketRewardsRule(RulesetIndexer indexer) => GetRule(pocketRewardsRules, indexer, PocketRewardsRuleId.Off);

    public IFailsCounterRule GetFailsCounterRule(RulesetIndexer indexer) => GetRule(failsCounterRules, indexer, FailsCounterRuleId.Default);

    public IDifficultySegmentationRule GetDifficultySegmentationRule(RulesetIndexer indexer) =>
        GetRule(difficultySegmentationRules, indexer, DifficultySegmentationRuleId.Default);

    public TurnConditionalCommandRuleBase GetTurnConditionalCommandRule(RulesetIndexer indexer) =>
        GetRule(turnConditionalCommandRules, indexer, TurnConditionalCommandRuleId.Default);

    /// <summary>The rule that the level names.</summary>
    private static TRule GetRule<TRule, TId>(RuleEntry<TRule, TId>[] entries, TId wanted, TId fallback) where TRule : RuleBase where TId : struct, Enum =>
        GetRule(entries, entry => EqualityComparer<TId>.Default.Equals(entry.Id, wanted), fallback);

    /// <summary>The first rule that says it applies to the level.</summary>
    private static TRule GetRule<TRule, TId>(RuleEntry<TRule, TId>[] entries, RulesetIndexer indexer, TId fallback) where TRule : RuleBase where TId : struct, Enum =>
        GetRule(entries, entry => entry.Rule.IsActive(indexer), fallback);

    private static TRule GetRule<TRule, TId>(RuleEntry<TRule, TId>[] entries, Predicate<RuleEntry<TRule, TId>> applies, TId fallback)
        where TRule : RuleBase
        where TId : struct, Enum
    {
        // RuleEntry is a class, so Find gives null when nothing matches, and the search for the
        // fallback begins. For example, a PocketRule cast from 7 matches none of the three
        // entries, so the one for Off is taken.
        var entry = Array.Find(entries, applies) ?? Array.Find(entries, entry => EqualityComparer<TId>.Default.Equals(entry.Id, fallback));
        // Throws when the fallback entry is absent too, or when the entry found holds no rule.
        return entry?.Rule ?? throw new InvalidOperationException($"There is no {typeof(TRule).Name} for this level, and none to fall back to.");
    }
}

/// <summary>A rule and the name by which levels choose it.</summary>
public sealed record RuleEntry<TRule, TId>(TId Id, TRule Rule) where TRule : RuleBase where TId : struct, Enum;
