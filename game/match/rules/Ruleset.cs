/*
 * Gathers the rules that apply to one match. The constructor asks the database for one rule of
 * each single-rule family and for the arrays of score shot and potted ball rules, then lists them
 * together in AllRules. Code such as MoveCueBall reads a rule through currentRuleset at the moment
 * it needs it, so a replaced property takes effect at the next read.
 */
namespace Rackmoor;

/// <summary>The rules of one match. A lesson may replace some of them before the match is set up.</summary>
public sealed class Ruleset
{
    /// <summary>
    /// Throws if a single-rule family has neither a fitting rule nor its fallback. The rules are
    /// the database's own objects, so two rulesets with the same choices share them and what they
    /// keep.
    /// </summary>
    public Ruleset(RulesetIndexer indexer, RulesDatabase database)
    {
        RulesIndex = indexer;
        TurnRule = database.GetTurnDurationRule(indexer);
        SpawnerRule = database.GetBallSpawnRule(indexer);
        TargetBallsRule = database.GetTargetBallsRule(indexer);
        SequenceRule = database.GetBallSequenceRule(indexer);
        PocketRule = database.GetPocketRule(indexer);
        RespotRule = database.GetRespotRule(indexer);
        HUDRule = database.GetHudRule(indexer);
        VisualPottedBallRule = database.GetVisualPottedBallRule(indexer);
        ScoreShotRules = database.GetScoreShotRules(indexer);
        ConsumablesRule = database.GetConsumablesRule(indexer);
        MatchAwardsRule = database.GetMatchAwardRule(indexer);
        BallPottedRules = database.GetBallPottedRules(indexer);
        AccuracyRule = database.GetAccuracyRule(indexer);
        PocketRewardsRule = database.GetPocketRewardsRule(indexer);
        FailsCounterRule = database.GetFailsCounterRule(indexer);
        DifficultySegmentationRule = database.GetDifficultySegmentationRule(indexer);
        TurnConditionalCommandRule = database.GetTurnConditionalCommandRule(indexer);
        // Copies the references once. After PocketRule is replaced, for example, this array still
        // holds the rule that was selected, so a loop over it does not reach the replacement.
        AllRules =
        [
            TurnRule, SpawnerRule, TargetBallsRule, SequenceRule, PocketRule, RespotRule, HUDRule, VisualPottedBallRule,
            .. ScoreShotRules,
            ConsumablesRule, MatchAwardsRule,
            .. BallPottedRules,
            AccuracyRule, PocketRewardsRule, FailsCounterRule, DifficultySegmentationRule, TurnConditionalCommandRule,
        ];
    }

    /// <summary>The choices that the rules were selected by.</summary>
    public RulesetIndexer RulesIndex { get; }

    public TotalTurnsRule TurnRule { get; set; }

    public BallSpawnRule SpawnerRule { get; set; }

    public TargetBallsRule TargetBallsRule { get; set; }

    public BallSequenceRule SequenceRule { get; set; }

    public PocketRuleBase PocketRule { get; set; }

    public RespotRuleBase RespotRule { get; set; }

    public HUDRule HUDRule { get; set; }

    public VisualPottedBallRule VisualPottedBallRule { get; set; }

    /// <summary>
    /// The array the constructor puts here is made for this ruleset, so changing its entries leaves
    /// the database's array as it is. The rules in it are shared.
    /// </summary>
    public ScoreShotRule[] ScoreShotRules { get; set; }

    public ConsumablesRule ConsumablesRule { get; set; }

    public MatchAwardsRule MatchAwardsRule { get; set; }

    public BallPottedRule[] BallPottedRules { get; set; }

    public AccuracyRule AccuracyRule { get; set; }

    public PocketRewardsRule PocketRewardsRule { get; set; }

    public IFailsCounterRule FailsCounterRule { get; set; }

    public IDifficultySegmentationRule DifficultySegmentationRule { get; set; }

    public TurnConditionalCommandRuleBase TurnConditionalCommandRule { get; set; }

    /// <summary>As they were selected, whatever replaced some of them since.</summary>
    public RuleBase[] AllRules { get; }
}

/// <summary>The rules of the match that is played; null before the first.</summary>
public class RulesetVariable : Variable<Ruleset?>;
