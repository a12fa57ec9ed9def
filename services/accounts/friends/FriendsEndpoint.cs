using System.Collections.Immutable;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using Microsoft.AspNetCore.Http;
using Rackmoor.Services.Host;

namespace Rackmoor.Services.Accounts;

/// <summary>Tells a player how far his friends are. Here everybody with a login is a friend of everybody else with one.</summary>
internal static class FriendsEndpoint
{
    /// <summary>So many at most: those who have played last.</summary>
    private const int Most = 100;

    private const double LargestNumber = 1e9;
    private const int LongestCue = 64;
    private const string Level = "maximumUnlockedLevel";
    private const string Cue = "cueProductID";

    private static readonly ImmutableArray<string> Numbers =
    [
        Level, "totalAccuracy", "cushionShots", "comboShots", "multiShots", "highestPotStreak", "totalStars", "totalCitiesCleared", "ballsPotted", "totalCrowns",
    ];

    public static IResult Find(Records records, Session session) =>
        // Who hasn't logged in shows himself to nobody, and sees nobody.
        records.Find($"SELECT 1 FROM logins WHERE account = {session.Account}", _ => true)
            ? JsonAnswer.Create(FindOthers(records, session.Account).OrderBy(friend => friend.Level).Select(friend => friend.Shown))
            : Results.NotFound();

    private static IEnumerable<(double Level, Friend Shown)> FindOthers(Records records, long account) => records
        .FindAll($"""
            SELECT account, name, metadata FROM copies LEFT JOIN names USING (account)
            WHERE account <> {account} AND account IN (SELECT account FROM logins) ORDER BY stamp DESC LIMIT {Most}
            """, row => (Account: row.GetInt64(0), Name: row.IsDBNull(1) ? "" : row.GetString(1), Metadata: row.GetString(2)))
        .Select(row => (row.Account, row.Name, Progress: CopySummary.Find(row.Metadata, "public_progression") is { } told ? Select(told) : []))
        .Where(row => row.Progress.ContainsKey(Level))
        .Select(row => (row.Progress[Level]!.GetValue<double>(), new Friend(row.Name, $"{row.Account}", row.Progress)));

    /// <summary>What games can read, and nothing else: what one player sends must not take the whole list from all others.</summary>
    private static JsonObject Select(JsonElement progress)
    {
        var selected = new JsonObject();
        foreach (var name in Numbers)
        {
            if (progress.TryGetProperty(name, out var value) && value.ValueKind == JsonValueKind.Number && value.TryGetDouble(out var number) && Math.Abs(number) <= LargestNumber)
            {
                selected[name] = number;
            }
        }

        if (CopySummary.FindText(progress, Cue) is { Length: <= LongestCue } id)
        {
            selected[Cue] = id;
        }

        return selected;
    }

    private sealed record Friend(
        [property: JsonPropertyName("name")] string Name,
        [property: JsonPropertyName("id")] string Id,
        [property: JsonPropertyName("public_progression")] JsonObject Progress);
}
