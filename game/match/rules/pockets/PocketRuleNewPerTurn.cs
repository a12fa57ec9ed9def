namespace Rackmoor;

/// <summary>Another pocket lights up for each turn.</summary>
public sealed class PocketRuleNewPerTurn : PocketRuleConvenientPocket
{
    public override void OnMatchPrepareNewTurn()
    {
        base.OnMatchPrepareNewTurn();
        SelectPocketNextTurn();
    }
}
