namespace Rackmoor;

/// <summary>Lets the player place the cue ball, if there is a turn in which to strike it.</summary>
public sealed class MoveCueBall : Command
{
    public override void Execute()
    {
        var variables = MatchVariables.Instance;
        var isFree = !TurnVariables.Instance.ongoingShot.Value && !BoosterVariables.Instance.isMoveCueBallActive.Value;
        var rule = variables.currentRuleset.Value!.TurnRule;
        if ((rule.HasUnlimitedTurns() || rule.RemainingTurns() > 0) && (isFree || PocketRewardVariables.Instance.awardPocketRewardsMoveCueBall.Value))
        {
            BoosterVariables.Instance.isMoveCueBallActive.Value = true;
        }
    }
}
