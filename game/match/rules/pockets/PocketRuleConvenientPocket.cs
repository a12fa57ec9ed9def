using Korvelin.Localization;

namespace Rackmoor;

/// <summary>One lit pocket counts, which the player can reach.</summary>
public abstract class PocketRuleConvenientPocket : PocketRuleBase
{
    private VisualPocket? targetPocket;

    public override string Description => LocalizationService.GetLocalizedText(description);

    protected static BallVariables TargetBalls => Variables.currentTargetBalls;

    protected static TargetPocketSystem TargetPocket => GameplayService.Instance.TargetPocket;

    public override void OnMatchPrepareNewTurn()
    {
        if (MatchState != MatchState.Ongoing)
        {
            ClearTargetPockets();
            SelectPocketNextTurn();
        }
    }

    public override void PrepareTurns()
    {
        OnMatchEnd();
        GameplayService.Instance.OnCurrentMatchStateSet += MatchStateSet;
        SelectPocketNextTurn();
    }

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

    private void MatchStateSet(MatchState state)
    {
        if (state != MatchState.Ongoing)
        {
            ClearTargetPockets();
        }
    }
}
