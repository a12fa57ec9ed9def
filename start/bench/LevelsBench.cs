using System.Text.Json;
using Rackmoor.Levels;

namespace Rackmoor.Start;

/// <summary>How hard levels are: prints how often a simple player wins each, and with what.</summary>
internal static class LevelsBench
{
    private const int Tries = 20;

    private static string ShippedContent => Path.Combine(AppContext.BaseDirectory, "content");

    public static int Run(string[] args)
    {
        using var levels = new LevelFolder(ShippedContent, args is [var folder] ? folder : Path.Combine(ShippedContent, "levels"));
        for (var i = 0; i < levels.Levels.Count; i++)
        {
            Print(levels.ContentFolder, i);
        }

        return 0;
    }

    private static void Print(string content, int level)
    {
        var tries = Enumerable.Range(0, Tries).Select(seed => LevelTry.Play(content, level, new(seed))).ToArray();
        var blind = Enumerable.Range(0, Tries).Count(seed => LevelTry.Play(content, level, new BlindPlayer(seed)).IsWon);
        var wins = tries.Where(one => one.IsWon).ToArray();
        Console.WriteLine(JsonSerializer.Serialize(new
        {
            bench = "levels",
            level = level + 1,
            tries = Tries,
            won = wins.Length,
            blind,
            stars = Enumerable.Range(0, 4).Select(stars => wins.Count(win => win.Stars == stars)),
            scores = new[] { 0.1, 0.5, 0.9 }.Select(share => ScoreAt(share, wins)),
        }));
    }

    /// <summary>The score that this share of the wins doesn't exceed.</summary>
    private static int ScoreAt(double share, LevelTry[] wins) =>
        wins.Select(win => win.Score).Order().ElementAtOrDefault((int)Math.Round(share * (wins.Length - 1)));
}
