namespace Rackmoor;

/// <summary>Starts the level again, by loading its scene anew.</summary>
public sealed class ReplayLevelCommand : LoadSceneCommand
{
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
