namespace Rackmoor;

/// <summary>Lets developers see who goes up and who goes down.</summary>
public sealed partial class LeaguesService
{
    [DebuggableAction("Trigger League Promotion Animation")]
    private void Promote() => FinishIn(LeagueData.Silver, 1);

    [DebuggableAction("Trigger League Demotion Animation")]
    private void Demote() => FinishIn(LeagueData.Emerald, 41);

    private void FinishIn(LeagueData league, int rank)
    {
        SetCurrentLeagueData(league);
        TournamentsService.Instance.FinishOnRank(rank);
    }
}
