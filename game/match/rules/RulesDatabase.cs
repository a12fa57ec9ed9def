/*
 * Holds the game's rule objects in one array per family, made together with the database. Families
 * that give a match a single rule pair it with an id through RuleEntry; score shot and potted ball
 * rules are plain arrays of which several may apply. The getters search the arrays when a Ruleset
 * is built, OnWake loads their rules, and the card pool takes its blueprints from the families
 * with ids. Since matches share the objects, what a rule keeps in one match is still there in the
 * next until it is reset.
 */
namespace Rackmoor;

/// <summary>All rules of the game, family by family, and which of them a level gets.</summary>
public sealed partial class RulesDatabase : ResourceDataAssetSingleton<RulesDatabase>
{
    /// <summary>
    /// Found by id, so the order of entries does not matter. Unlimited is also the fallback and has
    /// to stay.
    /// </summary>
    public RuleEntry<TotalTurnsRule, TurnDurationRuleId>[] turnDurationRules =
    [
        new(TurnDurationRuleId.Unlimited, new TotalTurnsUnlimitedRule()),
        new(TurnDurationRuleId.Fixed, new TotalTurnsFixedRule()),
    ];

    /// <summary>
    /// The three active kinds share a text key, but each gets its card from a LateBalls call of its
    /// own. Off sets no card, and CreateBlueprintsPool skips a rule without one.
    /// </summary>
    public RuleEntry<BallSpawnRule, BallSpawnRuleId>[] ballSpawnRules =
    [
        new(BallSpawnRuleId.Off, new NoBallSpawnRule()),
        new(BallSpawnRuleId.OnXRemaining, new BallSpawnRemaining { description = "rule_description_ball_spawn", RuleNodeBlueprint = RuleNodes.LateBalls() }),
        new(BallSpawnRuleId.AfterXTarget, new BallSpawnSpawnAfterTarget { description = "rule_description_ball_spawn", RuleNodeBlueprint = RuleNodes.LateBalls() }),
        new(BallSpawnRuleId.OnTurnX, new BallSpawnTurnRule { description = "rule_description_ball_spawn", RuleNodeBlueprint = RuleNodes.LateBalls() }),
    ];

    /// <summary>
    /// Off is a telling rule here: it has a text and a card, so the card pool takes in both
    /// entries.
    /// </summary>
    public RuleEntry<TargetBallsRule, TargetBallsRuleId>[] targetBallsRules =
    [
        new(TargetBallsRuleId.Off, new TargetBallsAllRule
        {
            description = "rule_description_target_balls_all",
            sequenceDescription = "rule_description_ball_sequence",
            RuleNodeBlueprint = RuleNodes.PotBalls(),
        }),
        new(TargetBallsRuleId.On, new TargetBallsByEditor { description = "rule_description_target_ball", RuleNodeBlueprint = RuleNodes.PotTargetBalls() }),
    ];

    public RuleEntry<BallSequenceRule, BallSequenceRuleId>[] ballSequenceRules =
    [
        new(BallSequenceRuleId.Off, new BallSequenceNone()),
        new(BallSequenceRuleId.On, new BallSequenceByEditor { RuleNodeBlueprint = RuleNodes.PotInOrder() }),
    ];

    public RuleEntry<PocketRuleBase, PocketRuleId>[] pocketRules =
    [
        new(PocketRuleId.Off, new PocketRuleAll()),
        new(PocketRuleId.NewPerTurn, new PocketRuleNewPerTurn { description = "rule_description_target_pocket", RuleNodeBlueprint = RuleNodes.LitPocket() }),
        new(PocketRuleId.NewPerPot, new PocketRuleNewPerPot { description = "rule_description_target_pocket", RuleNodeBlueprint = RuleNodes.LitPocket() }),
    ];

    /// <summary>
    /// Chosen by IsActive, so here order is precedence: the first rule that accepts the level wins,
    /// and later ones are not asked. The ids serve to find the fallback, Off.
    /// </summary>
    public RuleEntry<RespotRuleBase, RespotRuleId>[] respotRules =
    [
        new(RespotRuleId.Off, new RespotRuleNone()),
        new(RespotRuleId.AllButTargetsInTargetPockets, new RespotAllButTargetsInTargetPockets()),
        new(RespotRuleId.NonTargetBalls, new RespotBallsInSequence()),
        new(RespotRuleId.TargetBallsInNonTargetPocket, new RespotTargetBallsInNonTargetPocket()),
    ];

    /// <summary>
    /// Order counts here as well. A level that both Target and Sequence accept gets Target,
    /// provided that Generic has declined it; if all three decline, Generic comes back as the
    /// fallback.
    /// </summary>
    public RuleEntry<HUDRule, HudRuleId>[] hudRules =
    [
        new(HudRuleId.Generic, new HUDRuleGeneric { potHUDBlueprint = PotCounter.Generic }),
        new(HudRuleId.Target, new HUDRuleTarget { potHUDBlueprint = PotCounter.Target }),
        new(HudRuleId.Sequence, new HUDRuleSequence { potHUDBlueprint = PotCounter.Sequence }),
    ];

    /// <summary>
    /// The sole entry is candidate and fallback at once, so each level gets it whatever its
    /// IsActive answers.
    /// </summary>
    public RuleEntry<VisualPottedBallRule, VisualPottedBallRuleId>[] visualPottedBallRules =
        [new(VisualPottedBallRuleId.Default, new DefaultVisualPottedBallRule())];

    /// <summary>All apply, in this order.</summary>
    public ScoreShotRule[] scoreShotRules =
    [
        new ScoreRuleTargetPocket(),
        new ScoreRuleComboShot { specialShotLabelFormat = "special_shot_combo" },
        new ScoreRuleConsecutiveShot { specialShotLabelFormat = "special_shot_consecutive", specialShotNumberLabelFormat = "special_shot_number" },
        new ScoreRuleCushionShot { specialShotLabelFormat = "special_shot_cushion" },
        new ScoreRuleMultiShot { specialShotLabelFormat = "special_shot_multi", specialShotNumberLabelFormat = "special_shot_number" },
    ];

    /// <summary>
    /// The one object serves match after match: its Setup attaches handlers that its OnMatchEnd has
    /// to take off before the next Setup.
    /// </summary>
    public RuleEntry<ConsumablesRule, ConsumablesRuleId>[] consumablesRules = [new(ConsumablesRuleId.Default, new ConsumablesRuleDefault())];

    public RuleEntry<MatchAwardsRule, MatchAwardRuleId>[] matchAwardRules = [new(MatchAwardRuleId.Default, new MatchAwardsRuleDefault())];

    /// <summary>All apply, in this order.</summary>
    public BallPottedRule[] ballPottedRules =
    [
        new CueBallPottedBreaksStreakRule(),
        new CueBallPottedDecreaseShotRule(),
        new ReturningBallFootnoteRule(),
        new CueBallPottedFootnoteNotificationRule(),
        new CueBallPottedRespotRule(),
    ];

    public RuleEntry<AccuracyRule, AccuracyRuleId>[] accuracyRules = [new(AccuracyRuleId.Default, new AccuracyRuleDefault())];

    /// <summary>
    /// On has to stay before Off: if Off came first and accepted the level, On would not be asked.
    /// </summary>
    public RuleEntry<PocketRewardsRule, PocketRewardsRuleId>[] pocketRewardsRules =
    [
        new(PocketRewardsRuleId.On, new PocketRewardsRuleOn()),
        new(PocketRewardsRuleId.Off, new PocketRewardsRuleOff()),
    ];

    /// <summary>
    /// RuleEntry demands a type derived from RuleBase, so IFailsCounterRule is a class in spite of
    /// its prefix; an interface could not stand here.
    /// </summary>
    public RuleEntry<IFailsCounterRule, FailsCounterRuleId>[] failsCounterRules = [new(FailsCounterRuleId.Default, new FailsCounterRule())];

    public RuleEntry<IDifficultySegmentationRule, DifficultySegmentationRuleId>[] difficultySegmentationRules =
        [new(DifficultySegmentationRuleId.Default, new DifficultySegmentationRule())];

    public RuleEntry<TurnConditionalCommandRuleBase, TurnConditionalCommandRuleId>[] turnConditionalCommandRules =
        [new(TurnConditionalCommandRuleId.Default, new TurnConditionalCommandRule())];
}
