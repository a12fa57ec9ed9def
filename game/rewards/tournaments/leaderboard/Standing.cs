namespace Rackmoor;

/// <summary>Where somebody stood at one moment. The open leaderboard keeps these: no row moves under the player's pointer.</summary>
/// <param name="Name">As the leaderboard calls him.</param>
/// <param name="Position">Counts from 1.</param>
/// <param name="Score">His points.</param>
/// <param name="IsOwn">It is the player.</param>
/// <param name="Type">Of the tournament.</param>
public sealed record Standing(string Name, int Position, int Score, bool IsOwn, TournamentData Type)
{
    /// <summary>With this place he goes up.</summary>
    public bool IsOnPromotion { get; private init; }

    public bool IsOnDemotion { get; private init; }

    /// <summary>Where the place leads; null for who doesn't take part in going down.</summary>
    public LeagueData? League { get; private init; }

    public static Standing[] TakeAll(Tournament tournament)
    {
        var leagues = LeaguesService.Instance;
        var current = leagues.CurrentLeagueData;
        return [.. tournament.Participants.Select((participant, i) =>
        {
            var isUp = current.Promotion is not null && leagues.WillPromote(i + 1);
            var isDown = !isUp && current.Demotion is not null && leagues.WillDemote(i + 1);

            // Whoever hasn't played stays in his league.
            var isSpared = tournament.IsFinished && participant.Score == 0;
            return new Standing(participant.Name, i + 1, participant.Score, participant == tournament.LocalPlayer, tournament.Data)
            {
                IsOnPromotion = isUp,
                IsOnDemotion = isDown && !isSpared,
                League = isUp ? current.Promotion : !isDown ? current : isSpared ? null : current.Demotion,
            };
        })];
    }
}
