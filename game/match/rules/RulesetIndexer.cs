/*
 * Stores a level's choice for the five rule families that are selected by id; until set they have
 * value 0, which means unlimited turns and Off for the rest.
 */
using static Rackmoor.RulesDatabase;

namespace Rackmoor;

/// <summary>Chooses a level's rules.</summary>
public sealed class RulesetIndexer : DataAsset
{
    /// <summary>Follows the level's number of turns.</summary>
    public TurnDurationRuleId TurnRule { get; set; }

    public BallSpawnRuleId SpawnerRule { get; set; }

    public TargetBallsRuleId TargetBallsRule { get; set; }

    public BallSequenceRuleId SequenceRule { get; set; }

    public PocketRuleId PocketRule { get; set; }

    /// <summary>
    /// Each parameter has its own enum type, so ids passed in the wrong order do not compile.
    /// </summary>
    public void Setup(
        TurnDurationRuleId turnRule,
        BallSpawnRuleId spawnerRule,
        TargetBallsRuleId targetBallsRule,
        BallSequenceRuleId sequenceRule,
        PocketRuleId pocketRule) =>
        (TurnRule, SpawnerRule, TargetBallsRule, SequenceRule, PocketRule) = (turnRule, spawnerRule, targetBallsRule, sequenceRule, pocketRule);
}
