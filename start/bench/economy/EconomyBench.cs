/*
 * Sends 200 players of each of three kinds through the world and prints a JSON line of averages
 * per kind. Run opens one whole game, reads the kept tries of each level and gives up with exit
 * code 1 if a level has none. Walk resets the player and lets an EconomyWalk play, which calls
 * PassTournament at the end of each day. All walks share one player and one wallet, so they run
 * one after the other.
 */
using System.Text.Json;
using Korvelin.Rackmoor;
using Rackmoor.Levels;
using Runa;

namespace Rackmoor.Start;

/// <summary>
/// What prices do before anybody pays them: sends players through the world with the matches of the last ./bench levels, and
/// prints what they get, buy and never use.
/// </summary>
internal static class EconomyBench
{
    private const int Players = 200;

    private static TournamentsService Tournaments => TournamentsService.Instance;

    public static int Run()
    {
        using var home = new TemporaryHome();
        using var game = WholeGame.Open(home.Folder);
        Tournaments.Begin();
        // KeptTries counts levels from 1, the array from 0: the first entry holds level 1.
        var levels = Enumerable.Range(1, WorldLayoutService.Instance.WorldLayoutData!.LastLevelIndex + 1).Select(KeptTries.Read).ToArray();
        // FindIndex gives -1 when no level is missing, so the pattern matches only a real gap.
        if (Array.FindIndex(levels, level => level is null) is var missing and >= 0)
        {
            Console.Error.WriteLine($"Nobody has played level {missing + 1}. Please run ./bench levels first.");
            return 1;
        }

        // The names are also the keys of the kept tries. The numbers only shape the tournament
        // scores; the matches on the way come from the tries.
        foreach (var kind in (TournamentsBench.Kind[])[new("beginner", 12, 0.5f, 1.6f, 0.5f), new("regular", 12, 0.75f, 2, 0.75f), new("expert", 12, 0.95f, 2.5f, 0.95f)])
        {
            var tries = levels.Select(level => level![kind.Name]).ToArray();
            Print(kind.Name, [.. Enumerable.Range(0, Players).Select(_ => Walk(game, kind, tries))]);
        }

        return 0;
    }

    private static Result Walk(Application game, TournamentsBench.Kind kind, LevelTry[][] tries)
    {
        PlayerDataService.Instance.ResetLocalPlayer();
        StarRoadSystem.Instance!.LoadPrizesFromConfiguration();
        Tournaments.PersistentData.SetBotDifficultyTier(Tournaments.Settings.InitialBotDifficultyTier);
        Tournaments.PersistentData.IncreaseTotalTournamentsRan();
        // This also creates the Purse, which empties the wallet and fills it as for a new player,
        // so it has to follow the reset.
        var walk = new EconomyWalk(tries);
        walk.Go(() => PassTournament(game, kind));
        // Coins and boosters are read now and kept as numbers, because part of them comes from the
        // shared wallet that the next player's Purse empties.
        return new(walk, walk.Coins, walk.Boosters, Purse.LeftBoosters);
    }

    private static RewardData? PassTournament(Application game, TournamentsBench.Kind kind)
    {
        // Before tournaments unlock there is no prize, and Go skips it on null.
        if (!Tournaments.IsUnlocked)
        {
            return null;
        }

        if (!Tournaments.HasTournamentRunning)
        {
            Tournaments.ScheduleNewTournament();
        }

        var tournament = Tournaments.CurrentTournament!;
        tournament.LocalPlayer.SetScore(kind.Play(tournament.Data));
        TournamentsBench.PassToEnd(game, tournament);
        var result = Tournaments.LastTournamentResult!;
        TournamentsBench.CloseLeaderboard();
        // The prize is only looked up here. EconomyWalk puts it into the wallet, so that cues in
        // it are counted.
        return Tournaments.FindReward(result.Position, result.League);
    }

    private static void Print(string player, Result[] results)
    {
        var walks = results.Select(result => result.Walk).ToArray();
        // Shares are whole percentages, rounded down: 33 of 200 players are 16. A cue is listed
        // only if more than half of the players bought it, so at least 101 of 200, and its level
        // is the average over those buyers alone.
        Console.WriteLine(JsonSerializer.Serialize(new
        {
            bench = "economy",
            player,
            days = Math.Round(walks.Average(walk => walk.Days), 1),
            hours = Math.Round(walks.Average(walk => walk.Seconds) / 3600, 1),
            matches = Math.Round(walks.Average(walk => walk.Matches)),
            coins = Math.Round(results.Average(result => result.Coins)),
            boosters = Math.Round(results.Average(result => result.Boosters)),
            left = Math.Round(results.Average(result => result.Left)),
            @short = 100 * walks.Count(walk => walk.WasShort) / walks.Length,
            weaker = 100 * walks.Sum(walk => walk.WeakerCuesWon) / walks.Sum(walk => walk.CuesWon),
            cues = walks.SelectMany(walk => walk.CuesBought).GroupBy(cue => cue.Key)
                .Where(cue => cue.Count() > walks.Length / 2)
                .ToDictionary(cue => cue.Key, cue => Math.Round(cue.Average(bought => bought.Value))),
        }));
    }

    /// <param name="Walk">The player's.</param>
    /// <param name="Coins">All that he ever had.</param>
    /// <param name="Boosters">The same, in coins.</param>
    /// <param name="Left">Those that he never used.</param>
    private sealed record Result(EconomyWalk Walk, long Coins, double Boosters, double Left);
}
