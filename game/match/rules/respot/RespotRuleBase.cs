namespace Rackmoor;

/// <summary>Decides which potted balls come back, and puts them back when the shot is over.</summary>
public abstract class RespotRuleBase : RuleBase
{
    public abstract bool ShouldRespotBall(Ball ball);

    public abstract void RespotBall(Ball ball, Table table);
}
