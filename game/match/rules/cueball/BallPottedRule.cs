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

    /// <summary>All balls rest.</summary>
    public virtual void EndTurn()
    {
    }
}
