namespace Rackmoor;

/// <summary>Decides whether one pocket at a time counts, and when another one takes its place.</summary>
public abstract class PocketRuleBase : RuleBase
{
    /// <summary>A ball was potted, and stays so.</summary>
    public virtual void OnBallPotted(Ball ball)
    {
    }

    public virtual void OnMatchPrepareNewTurn()
    {
    }

    /// <summary>A turn was taken back.</summary>
    public virtual void PrepareTurns()
    {
    }

    public abstract bool IsTargetPocket(Pocket pocket);
}

/// <summary>Every pocket counts.</summary>
public sealed class PocketRuleAll : PocketRuleBase
{
    public override void OnMatchPrepareNewTurn() => GameplayService.Instance.TargetPocket.ClearCachedVariables();

    public override bool IsTargetPocket(Pocket pocket) => true;
}
