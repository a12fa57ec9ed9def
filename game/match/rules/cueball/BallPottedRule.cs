namespace Rackmoor;

/// <summary>Reacts to potted balls. All rules of the kind apply, each on its own.</summary>
public abstract class BallPottedRule : RuleBase
{
    public virtual void OnMatchStart()
    {
    }

    /// <summary>Comes for every pot, also when the ball is put back afterwards.</summary>
    public virtual void OnBallPotted(Ball ball)
    {
    }

    /// <summary>The cue ball is down while turns count. Once the goal is met, they only fly to the stars.</summary>
    protected static bool CostsTurn(Ball ball) =>
        ball.Type == BallType.Cue && MatchState == MatchState.Ongoing && !Variables.currentRuleset.Value!.TurnRule.HasUnlimitedTurns();

    /// <summary>All balls rest.</summary>
    public virtual void EndTurn()
    {
    }
}

/// <summary>Lets every pot pass.</summary>
public sealed class NoRedoShotRule : BallPottedRule;
