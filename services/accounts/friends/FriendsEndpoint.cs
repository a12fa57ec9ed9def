using System.Text.Json;
using System.Text.Json.Serialization;
using Microsoft.AspNetCore.Http;
using Rackmoor.Services.Host;

namespace Rackmoor.Services.Accounts;

/// <summary>Tells a player how far his friends are. Here everybody with a login is a friend of everybody else with one.</summary>
internal static class FriendsEndpoint
{
    /// <summary>So many at most: those who have played last.</summary>
    private const int Most = 100;

    public static IResult Find(Records records, Session session) =>
        // Who hasn't logged in shows himself to nobody, and sees nobody.
        records.Find($"SELECT 1 FROM logins WHERE account = {session.Account}", _ => true)
            ? JsonAnswer.Create(FindOthers(records, session.Account).OrderBy(friend => friend.Level).Select(friend => friend.Shown))
            : Results.NotFound();

    private static IEnumerable<(int Level, Friend Shown)> FindOthers(Records records, long account) => records
        .FindAll($"""
            SELECT account, name, metadata FROM copies LEFT JOIN names USING (account)
            WHERE account <> {account} AND account IN (SELECT account FROM logins) ORDER BY stamp DESC LIMIT {Most}
            """, row => (Account: row.GetInt64(0), Name: row.IsDBNull(1) ? "" : row.GetString(1), Metadata: row.GetString(2)))
        .Select(row => (row.Account, row.Name, Progress: CopySummary.Find(row.Metadata, "public_progression")))
        .Where(row => row.Progress is not null)
        .Select(row => (ReadLevel(row.Progress!.Value), new Friend(row.Name, $"{row.Account}", row.Progress.Value)));

    private static int ReadLevel(JsonElement progress) =>
        progress.TryGetProperty("maximumUnlockedLevel", out var level) && level.ValueKind == JsonValueKind.Number && level.TryGetInt32(out var number) ? number : 0;

    private sealed record Friend(
        [property: JsonPropertyName("name")] string Name,
        [property: JsonPropertyName("id")] string Id,
        [property: JsonPropertyName("public_progression")] JsonElement Progress);
}
