namespace Rackmoor;

/// <summary>Puts rewards into pockets.</summary>
public abstract class PocketRewardsRule : RuleBase
{
    public virtual void OnMatchStart()
    {
    }

    /// <param name="ballsLeft">How many the player still has to pot.</param>
    public virtual void OnTurnStart(int ballsLeft)
    {
    }

    /// <summary>Comes for every pot, also when the ball is put back afterwards.</summary>
    public virtual void OnBallPocketed(Ball ball, Pocket pocket)
    {
    }

    public virtual void OnTurnEnd()
    {
    }
}

/// <summary>For levels whose pockets hold no rewards.</summary>
public sealed class PocketRewardsRuleOff : PocketRewardsRule
{
    public override bool IsActive(RulesetIndexer indexer) => false;
}
