using System.Collections.Concurrent;
using System.Text.Json;
using Rackmoor.Levels;
using Runa;

namespace Rackmoor.Start;

/// <summary>How hard levels are: prints for each how often a beginner, a regular and an expert win it on the first try.</summary>
internal static class LevelsBench
{
    // Three kinds of players and the one who shoots anywhere take ten seconds for a level.
    private const int BeginnerTries = 60;
    private const int RegularTries = 120;
    private const int ExpertTries = 40;
    private const int BlindTries = 20;
    private const int TurnsMore = 10;

    private static string ShippedContent => Path.Combine(AppContext.BaseDirectory, "content");

    /// <param name="args">A folder with levels, the numbers of the first and the last one; both can be left out.</param>
    public static int Run(string[] args)
    {
        var folder = args is [var first, ..] && Directory.Exists(first) ? first : Path.Combine(ShippedContent, "levels");
        using var levels = new LevelFolder(ShippedContent, folder);
        var range = args is [.., var last] && last != folder ? last.Split('-').Select(number => int.TryParse(number, out var level) ? level : 0).ToArray() : new[] { 1, levels.Levels.Length };
        var chosen = levels.Own.Where(name => levels.GetNumber(name) >= range[0] && levels.GetNumber(name) <= range[^1]).ToArray();
        if (chosen.Length == 0)
        {
            Console.Error.WriteLine($"There is no folder and no level {args[^1]}.");
            return 1;
        }

        // A broken level spoils the tries of all others, too.
        var troubles = new HashSet<string>();
        var lines = Partitioner.Create(chosen, loadBalance: true).AsParallel().AsOrdered().WithMergeOptions(ParallelMergeOptions.NotBuffered).Select(name => TryMeasure(levels, name));
        foreach (var (line, trouble) in lines)
        {
            if (line is not null)
            {
                Console.WriteLine(line);
            }
            else if (troubles.Add(trouble!))
            {
                Console.Error.WriteLine(trouble);
            }
        }

        return troubles.Count > 0 ? 1 : 0;
    }

    private static (string? Line, string? Trouble) TryMeasure(LevelFolder levels, string name)
    {
        try
        {
            return (Measure(levels, name), null);
        }
        catch (Exception error) when (error is InvalidOperationException or ContentException or JsonException or TimeoutException)
        {
            // Whoever met a broken file says so in his own words first.
            var file = Math.Max(0, error.Message.LastIndexOf("The content file ", StringComparison.Ordinal));
            return (null, file > 0 ? error.Message[file..].TrimEnd('.') + "." : $"{name} can't be played: {error.Message}");
        }
    }

    private static string Measure(LevelFolder levels, string name)
    {
        var level = levels.GetNumber(name);
        var beginner = Play(BeginnerTries, seed => new BeginnerPlayer(seed));
        var regular = Play(RegularTries, seed => new(seed));
        var expert = Play(ExpertTries, seed => new ExpertPlayer(seed));
        var blind = Play(BlindTries, seed => new BlindPlayer(seed));
        if (levels.GetNumberInGame(name) is { } number)
        {
            KeptTries.Write(number, new() { ["beginner"] = beginner, ["regular"] = regular, ["expert"] = expert });
        }

        var limit = regular[0].Limit;
        var wins = regular.Where(one => one.IsWon).ToArray();
        return JsonSerializer.Serialize(new
        {
            bench = "levels",
            level = Call(name),
            turns = limit,
            won = new[] { beginner, regular, expert }.Select(tries => Percent(tries, one => one.IsWon)),
            byTurns = Enumerable.Range(limit - 2, 5).Select(turns => Percent(regular, one => one.IsWonWith(turns))),
            near = Percent(regular, one => !one.IsWon && one.BallsLeft == 1),
            seconds = Math.Round(regular.Average(one => one.Seconds)),
            stars = Enumerable.Range(1, 3).Select(stars => Percent(wins, win => win.Stars == stars)),
            scores = ChooseScores(wins),
            blind = Percent(blind, one => one.IsWon),
            like = levels.FindLike(name).Select(Call),
        });

        // New levels have no number yet.
        object Call(string one) => levels.GetNumberInGame(one) is { } number ? number : one;

        LevelTry[] Play(int tries, Func<int, LevelPlayer> create) =>
            [.. Enumerable.Range(0, tries).Select(seed => LevelTry.Play(levels.ContentFolder, level - 1, create(seed), TurnsMore))];
    }

    /// <summary>Each win takes the first star, every second one the next, and one in ten the last, which no one needs luck for.</summary>
    private static int[] ChooseScores(LevelTry[] wins)
    {
        if (wins.Length == 0)
        {
            return [];
        }

        // Without a limit no turns are left to score: only special shots bring more than the balls.
        var last = wins[0].Limit > 0 ? Math.Min(ScoreAt(0.9), wins[0].PlainScore) : ScoreAt(0.9);
        return [wins[0].LeastScore, Math.Min(ScoreAt(0.5), last - 500), last];

        int ScoreAt(double share) => wins.Select(win => win.Score).Order().ElementAt((int)(share * wins.Length));
    }

    private static int Percent(LevelTry[] tries, Func<LevelTry, bool> condition) =>
        (int)Math.Round(100.0 * tries.Count(condition) / Math.Max(1, tries.Length));
}
