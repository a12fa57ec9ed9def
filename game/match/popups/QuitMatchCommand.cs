namespace Rackmoor;

/// <summary>Leaves the match. One that is under way is not given up without a question.</summary>
public sealed class QuitMatchCommand(Command leaveCommand, PopupBlueprint<LeaveConfirmationPopup> leaveConfirmationPopup) : Command
{
    public override void Execute()
    {
        if (GameplayService.Instance.CurrentMatch is { HasLifeAtStake: true })
        {
            leaveConfirmationPopup.Open();
            return;
        }

        GameplayService.Instance.SetCurrentMatchState(MatchState.Quit);
        leaveCommand.Execute();
    }
}
