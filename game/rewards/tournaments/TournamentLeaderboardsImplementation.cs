/*
 * Turns a tournament's outcome into a Leaderboards event and queues it, with the league, the type
 * and the transition written as fixed texts.
 */
using Korvelin.VandrelEvents;

namespace Rackmoor;

/// <summary>Reports how tournaments end.</summary>
public static class TournamentLeaderboardsImplementation
{
    /// <summary>
    /// Lower-casing alone would give "blackdiamond", so that league has its own case. If both flags
    /// are set, promotion wins.
    /// </summary>
    public static void Queue(Tournament tournament, TournamentLeaderboardsEventLeagueId eventLeagueId, int userRank, bool wasPromoted, bool wasDemoted) => new Leaderboards(
        LeaderboardType: GetTournamentType(tournament),
        LeagueId: eventLeagueId == TournamentLeaderboardsEventLeagueId.BlackDiamond ? "black_diamond" : $"{eventLeagueId}".ToLowerInvariant(),
        Transition: wasPromoted ? "promoted" : wasDemoted ? "relegated" : "stayed",
        UserRank: userRank).Queue();

    /// <summary>
    /// A new subclass of Tournament needs its own line here, or Queue throws for it.
    /// </summary>
    private static string GetTournamentType(Tournament tournament) => tournament switch
    {
        TournamentLevelRace => "level_race",
        TournamentPocketGoodies => "pocket_goodies",
        TournamentPoolKing => "pool_king",
        TournamentProPotters => "pro_potter",
        TournamentStarRush => "star_rush",
        _ => throw new ArgumentException("The tournament type is invalid!"),
    };
}
