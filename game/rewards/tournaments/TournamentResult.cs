namespace Rackmoor;

/// <summary>How a tournament ended for the player.</summary>
/// <param name="Position">His place, from 1.</param>
/// <param name="League">The one it was played in.</param>
/// <param name="HasPlayed">He has scored: else he stays in his league.</param>
public sealed record TournamentResult(int Position, LeagueData League, bool HasPlayed)
{
    public bool Promoted => HasPlayed && League.Promotion is not null && LeaguesService.Instance.WillPromote(Position);

    public bool Demoted => HasPlayed && League.Demotion is not null && LeaguesService.Instance.WillDemote(Position);

    public LeagueData NextLeague => Promoted ? League.Promotion! : Demoted ? League.Demotion! : League;
}
