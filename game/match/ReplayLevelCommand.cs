namespace Rackmoor;

/// <summary>Starts the level again, by loading its scene anew. That takes a life.</summary>
public sealed class ReplayLevelCommand : LoadSceneCommand
{
    public override void Execute()
    {
        if (LivesService.Instance.CanSpendLife())
        {
            base.Execute();
        }
        else
        {
            LivesService.Instance.TryOpenOutOfLivesPopup(TransactionsContextKeys.RETRY);
        }
    }

    protected override void OnLeave()
    {
        // An attempt that was won or lost already stays so.
        if (GameplayService.Instance.CurrentMatchState == MatchState.Ongoing)
        {
            GameplayService.Instance.SetCurrentMatchState(MatchState.Restarting);
        }

        Application.Tweens.KillAll(complete: true);
    }
}
