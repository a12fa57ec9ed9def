/*
 * Simulates 50 players of each kind through 50 tournaments each and prints a JSON line of
 * averages. Print opens a whole game in a temporary home; for each tournament it sets a score from
 * Kind.Play, passes time with PassToEnd, reads the result from the service and calls
 * CloseLeaderboard before the next. The players of one Print share that game and its services, so
 * their data is reset before each of them. The economy bench uses Kind, PassToEnd and
 * CloseLeaderboard too.
 */
using System.Text.Json;
using Korvelin.Rackmoor;
using Runa;

namespace Rackmoor.Start;

/// <summary>
/// Whether tournaments are fair: sends players of several kinds through them, without their matches, and prints what place,
/// prizes and league each kind can expect.
/// </summary>
internal static class TournamentsBench
{
    private const int Players = 50;
    private const int Tournaments = 50;

    private static readonly Kind[] kinds =
    [
        new("idle", 0, 0, 0, 0),
        new("now and then", 5, 0.6f, 1.7f, 0.6f),
        new("regular", 12, 0.75f, 2, 0.75f),
        new("keen", 25, 0.9f, 2.3f, 0.9f),
    ];

    private static TournamentsService Service => TournamentsService.Instance;

    public static int Run()
    {
        foreach (var kind in kinds)
        {
            Print(kind, hasWonAll: false);
            // Without matches the score is 0 whatever levels are won, so a second line for the
            // idle kind would tell nothing new.
            if (kind.Matches > 0)
            {
                Print(kind, hasWonAll: true);
            }
        }

        return 0;
    }

    private static void Print(Kind kind, bool hasWonAll)
    {
        using var home = new TemporaryHome();
        // Declared after the home, so it is disposed first, and the folder is deleted only when
        // the game is closed.
        using var game = WholeGame.Open(home.Folder);
        Service.Begin();
        var (results, worth, league) = (new List<TournamentResult>(), 0.0, 0);
        for (var player = 0; player < Players; player++)
        {
            PlayerDataService.Instance.ResetLocalPlayer();
            // One past the last index stands for a world that is finished. The new player stands
            // just where tournaments unlock.
            PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(hasWonAll ? WorldLayoutService.Instance.WorldLayoutData!.LastLevelIndex + 1 : Service.Settings.UnlockLevel);
            if (hasWonAll)
            {
                var world = WorldLayoutService.Instance.WorldLayoutData!;
                PlayerDataService.Instance.PlayerData.MetaGame.ToursData.SetStars(world.Tours[^1].name, world.LastLevelIndex, 3, keepMaximum: true);
            }

            Service.PersistentData.SetBotDifficultyTier(Service.Settings.InitialBotDifficultyTier);
            Service.PersistentData.IncreaseTotalTournamentsRan();
            // Only the first tournament is scheduled here. The loop counts on the next one being
            // current once the leaderboard is closed.
            Service.ScheduleNewTournament();
            for (var day = 0; day < Tournaments; day++)
            {
                var tournament = Service.CurrentTournament!;
                // The score has to be set before time passes, because the places are read as soon
                // as the tournament is over.
                tournament.LocalPlayer.SetScore(kind.Play(tournament.Data));
                PassToEnd(game, tournament);
                var result = Service.LastTournamentResult!;
                results.Add(result);
                worth += Service.FindReward(result.Position, result.League) is { } reward ? RewardWorth.Of(reward) : 0;
                CloseLeaderboard();
            }

            // The position in the list of leagues after the player's last tournament, so the
            // printed average is about where players end, not where they spend their time.
            league += LeagueData.Values.IndexOf(Service.PersistentData.GetLeagueData());
        }

        // The share is printed as a whole percentage, rounded down: 333 prizes in 2,500 results
        // give 13.
        var prizes = results.Count(result => Service.CanReceiveReward(result.Position));
        Console.WriteLine(JsonSerializer.Serialize(new
        {
            bench = "tournaments",
            player = kind.Name,
            levels = hasWonAll ? "old" : "new",
            place = Math.Round(results.Average(result => result.Position)),
            prize = 100 * prizes / results.Count,
            worth = Math.Round(worth / results.Count),
            league = Math.Round((double)league / Players, 1),
        }));
    }

    /// <summary>The leaderboard opens on the map.</summary>
    internal static void PassToEnd(Application game, Tournament tournament)
    {
        StateIdentifier.SagaMapState.Enter();
        // The first step jumps over all the time that remains. After that the game goes on second
        // by second until the popup is open, which is the only way out of the loop.
        for (game.Step(tournament.RemainingTime.TotalSeconds); !StateIdentifier.TournamentPopupState.IsOpen();)
        {
            game.Step(1);
        }
    }

    /// <summary>Nobody is there to look at the league and to open the box.</summary>
    internal static void CloseLeaderboard()
    {
        // The map is left as well, since PassToEnd enters it again for each tournament.
        StateIdentifier.SagaMapState.Exit();
        StateIdentifier.TournamentPopupState.Exit(ignoreCustomExitCallback: true);
        StateIdentifier.LeaguesPopupState.Dequeue();
        BoxRewardService.Instance.boxRewardsVariable.ResetVariable();
    }

    /// <param name="Name">Of the kind.</param>
    /// <param name="Matches">A day, on average.</param>
    /// <param name="Wins">The share that is won.</param>
    /// <param name="Stars">A win brings so many, on average.</param>
    /// <param name="Crowns">The share of wins on new levels that bring one.</param>
    internal sealed record Kind(string Name, int Matches, float Wins, float Stars, float Crowns)
    {
        private static Random Random => Application.Random;

        /// <summary>The points of a day.</summary>
        public int Play(TournamentData type)
        {
            // The day's matches vary evenly between 40 and 160 percent of the average: 12 become 5
            // to 19. Crowns need levels that are still to be won, so a player who has finished the
            // world gets none.
            var (points, matches, hasNewLevels) = (0, Math.Round(Matches * (0.4 + 1.2 * Random.NextDouble())), !WorldLayoutService.Instance.WorldLayoutData!.HasCompletedAllLevels());
            for (var i = 0; i < matches; i++)
            {
                if (Random.NextDouble() < Wins)
                {
                    var hasCrown = hasNewLevels && Random.NextDouble() < Crowns;
                    // A crown doubles the points of a win: three stars in StarRush become 6.
                    // PoolKing is left out because Count already gives its point for the crown
                    // itself.
                    points += Count(type, hasCrown) * (hasCrown && type != TournamentData.PoolKing ? 2 : 1);
                }
            }

            return points;
        }

        /// <summary>
        /// The fraction of the stars becomes a chance: 1.7 gives one star and in 70 percent of wins
        /// a second, so the average holds. The upper bound of Next is exclusive, hence 3 to 6
        /// points for ProPotters and 1 to 3 for PocketGoodies.
        /// </summary>
        private int Count(TournamentData type, bool hasCrown) =>
            type == TournamentData.PoolKing ? (hasCrown ? 1 : 0)
            : type == TournamentData.StarRush ? (int)Stars + (Random.NextDouble() < Stars % 1 ? 1 : 0)
            : type == TournamentData.ProPotters ? Random.Next(3, 7)
            : type == TournamentData.PocketGoodies ? Random.Next(1, 4)
            : 1;
    }
}
