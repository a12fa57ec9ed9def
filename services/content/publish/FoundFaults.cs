using System.Text.RegularExpressions;

namespace Rackmoor.Services.Content;

/// <summary>What the content checks have found, without where they found it: each fault once, in a line.</summary>
public static class FoundFaults
{
    private const string BrokenFile = "The content file ";
    private const string Error = "Exception: ";

    /// <summary>All other files name texts. Where this one can't be read, hundreds seem to be missing.</summary>
    private const string Texts = "texts/en_text.json";

    /// <summary>Of faults that are the same but for their numbers, since one slip may spoil each level.</summary>
    private const int MostAlike = 10;

    /// <summary>What an earlier fault makes of the checks after it.</summary>
    private const string FollowingFault = "A game is running already";

    /// <summary>So the game begins to complain of a table, which it then repeats. The first check names each fault of a table itself.</summary>
    private const string BrokenTable = "The configuration table \"";

    /// <param name="said">By the test runner.</param>
    public static string Read(string said)
    {
        var lines = said.Split("Error Message:")[1..].SelectMany(message => GetLines(message.Split("Stack Trace:")[0]))
            .Select(line => line.Trim())
            .Where(line => line.Length > 0 && !line.StartsWith("at ", StringComparison.Ordinal) && !line.StartsWith("---", StringComparison.Ordinal) && !line.Contains(FollowingFault, StringComparison.Ordinal))
            .Distinct()
            .ToLookup(line => line.Contains(BrokenFile, StringComparison.Ordinal));
        var broken = FindBrokenFiles(lines[true]);
        var lost = lines[false].Select(line => Regex.Match(line, @"there is no .* (\S+), which .* names\.$")).Where(found => found.Success).Select(found => found.Groups[1].Value).Distinct().ToArray();
        var faults = broken.Concat(lines[false].Where(line => !IsMadeBy(broken, line) && !lost.Any(name => IsMadeByLoss(name, line))))
            .DistinctBy(GetError)
            .GroupBy(line => string.Concat(line.Where(sign => !char.IsDigit(sign))))
            .SelectMany(same => same.Take(MostAlike).Concat(same.Count() is > MostAlike and var count ? [$"… and {count - MostAlike} more like this"] : []))
            .ToArray();
        return faults.Length > 0 ? string.Join('\n', faults) : said;
    }

    /// <summary>Of several errors the test runner first makes one sentence, then it tells each after dashes.</summary>
    private static IEnumerable<string> GetLines(string message)
    {
        var errors = message.Contains("AggregateException : ", StringComparison.Ordinal) ? message.Split("\n---- ") : [message];
        return (errors.Length > 1 ? errors[1..] : errors).SelectMany(error => error.Split('\n').TakeWhile(line => !line.Contains(BrokenTable, StringComparison.Ordinal)));
    }

    /// <summary>Whatever meets such a file complains in its own way, and repeats what is wrong with it at the end; or it breaks without a word of it.</summary>
    private static string[] FindBrokenFiles(IEnumerable<string> complaints) =>
    [
        .. complaints.Select(line => line[line.LastIndexOf(BrokenFile, StringComparison.Ordinal)..].TrimEnd('.', ')') + ".")
            .GroupBy(line => line.Split(" can't be used")[0])
            .Select(same => same.MinBy(line => line.Length)!),
    ];

    private static bool IsMadeBy(string[] broken, string line) =>
        (broken.Length > 0 && line.StartsWith("System.", StringComparison.Ordinal))
        || broken.Any(file => file.Contains(GetReason(line), StringComparison.Ordinal))
        || (broken.Any(file => file.Contains(Texts, StringComparison.Ordinal)) && (line.Contains(" no text ", StringComparison.Ordinal) || line.Contains(Texts, StringComparison.Ordinal)));

    /// <summary>The game breaks where it looks for what a table names in vain, and can't say which table that is.</summary>
    private static bool IsMadeByLoss(string name, string line) =>
        line.Contains($"The given key '{name}' was not present", StringComparison.Ordinal) || line.EndsWith($" called {name}", StringComparison.Ordinal);

    /// <summary>One slip can break the game in many checks: the same error is told once.</summary>
    private static string GetError(string line) => line[Math.Max(0, line.LastIndexOf(Error, StringComparison.Ordinal))..].TrimEnd('.', ')');

    private static string GetReason(string line) => line[(line.IndexOf(": ", StringComparison.Ordinal) + 1)..].Trim();
}
