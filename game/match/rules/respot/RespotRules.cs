using static Rackmoor.RulesDatabase;

namespace Rackmoor;

/// <summary>Marked balls: each pot is kept.</summary>
public sealed class RespotRuleNone : RespotRuleTargets
{
    public override bool IsActive(RulesetIndexer indexer) =>
        IsTargetRuleOn(indexer.TargetBallsRule) && !IsPocketRuleOn(indexer.PocketRule) && !IsSequenceRuleOn(indexer.SequenceRule);

    protected override bool ShouldRespotBall(Pocket? pottedPocket, bool isBallTarget, bool isBallInSequence) => false;
}

/// <summary>An order: a ball whose time has not come returns.</summary>
public sealed class RespotBallsInSequence : RespotRuleTargets
{
    public override bool IsActive(RulesetIndexer indexer) =>
        IsSequenceRuleOn(indexer.SequenceRule) && !IsPocketRuleOn(indexer.PocketRule) && !IsTargetRuleOn(indexer.TargetBallsRule);

    protected override bool ShouldRespotBall(Pocket? pottedPocket, bool isBallTarget, bool isBallInSequence) => isBallInSequence && !isBallTarget;
}

/// <summary>An order and a lit pocket: every ball returns but the right one in the right pocket.</summary>
public sealed class RespotAllButTargetsInTargetPockets : RespotRuleTargets
{
    public override bool IsActive(RulesetIndexer indexer) =>
        IsPocketRuleOn(indexer.PocketRule) && IsSequenceRuleOn(indexer.SequenceRule) && !IsTargetRuleOn(indexer.TargetBallsRule);

    protected override bool ShouldRespotBall(Pocket? pottedPocket, bool isBallTarget, bool isBallInSequence) =>
        !(isBallTarget && IsTargetPocket(pottedPocket));
}

/// <summary>A lit pocket: a ball that counts returns from any other one.</summary>
public sealed class RespotTargetBallsInNonTargetPocket : RespotRuleTargets
{
    public override bool IsActive(RulesetIndexer indexer) => IsPocketRuleOn(indexer.PocketRule) && !IsSequenceRuleOn(indexer.SequenceRule);

    protected override bool ShouldRespotBall(Pocket? pottedPocket, bool isBallTarget, bool isBallInSequence) =>
        isBallTarget && !IsTargetPocket(pottedPocket);
}
