namespace Rackmoor;

/// <summary>Starts the level again. A match that is under way is not given up without a question.</summary>
public sealed class ReplayLevelScript : Command
{
    public override void Execute()
    {
        if (GameplayService.Instance.IsGoingToWin)
        {
            // The win comes as soon as the menu has closed.
            return;
        }

        if (GameplayService.Instance.CurrentMatch is not { IsAtStake: true })
        {
            LevelCommands.Instance.again.Execute();
            return;
        }

        var isReplay = MatchVariables.Instance.isReplay;
        isReplay.Value = true;
        Popup.Open<Popup>(StateIdentifier.LeaveConfirmationState, popup => popup.OnPopupClosedEvent += _ => isReplay.Value = false);
    }
}
