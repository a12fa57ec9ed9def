namespace Rackmoor;

/// <summary>Says in which order balls have to be potted.</summary>
public abstract class BallSequenceRule : RuleBase
{
    /// <summary>The match is being set up with these balls.</summary>
    public virtual void SetupSequence(List<Ball> balls)
    {
    }

    /// <summary>A ball was potted, and stays so.</summary>
    public virtual void OnBallPotted(Ball ball)
    {
    }

    public virtual void OnPrepareTurn()
    {
    }

    public abstract bool IsBallTarget(Ball ball);
}

/// <summary>Any order will do.</summary>
public sealed class BallSequenceNone : BallSequenceRule
{
    public override bool IsBallTarget(Ball ball) => true;
}
