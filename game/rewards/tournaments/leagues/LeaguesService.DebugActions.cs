namespace Rackmoor;

/// <summary>Lets developers see who goes up and who goes down.</summary>
public sealed partial class LeaguesService
{
    [DebuggableAction("Trigger League Promotion Animation")]
    private void Promote()
    {
        SetCurrentLeagueData(LeagueData.Silver);
        TournamentsService.Instance.FinishPromoted();
    }

    [DebuggableAction("Trigger League Demotion Animation")]
    private void Demote()
    {
        SetCurrentLeagueData(LeagueData.Emerald);
        TournamentsService.Instance.FinishDemoted();
    }
}
