namespace Rackmoor;

/// <summary>One lit pocket counts, which the player can reach.</summary>
public abstract class PocketRuleConvenientPocket : PocketRuleBase
{
    private VisualPocket? targetPocket;

    protected static BallVariables TargetBalls => TableVariables.Instance.currentTargetBalls;

    protected static TargetPocketSystem TargetPocket => GameplayService.Instance.TargetPocket;

    public override void OnMatchPrepareNewTurn()
    {
        GameplayService.Instance.OnCurrentMatchStateSet -= MatchStateSet;
        GameplayService.Instance.OnCurrentMatchStateSet += MatchStateSet;
    }

    public override void PrepareTurns() => SelectPocketNextTurn();

    public override bool IsTargetPocket(Pocket pocket) => targetPocket.Exists() && targetPocket.PocketRepresentation == pocket;

    public override void OnMatchEnd() => GameplayService.Instance.OnCurrentMatchStateSet -= MatchStateSet;

    protected void SelectPocketNextTurn()
    {
        if (TargetBalls.Values.Length > 0)
        {
            ClearTargetPockets();
            targetPocket = TargetPocket.GetTargetPocket();
            TargetPocket.ShowHighlightFx();
            AudioEvents.PocketGlow.Trigger();
        }
    }

    protected static void ClearTargetPockets() => TargetPocket.ClearCachedVariables();

    /// <summary>The light goes off when the match is decided. Who only asks to leave, or for more turns, may play on.</summary>
    private void MatchStateSet(MatchState state)
    {
        if (state is MatchState.PrepareWin or MatchState.Won or MatchState.LossPopup)
        {
            ClearTargetPockets();
        }
    }
}
