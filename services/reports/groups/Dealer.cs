using System.Security.Cryptography;
using System.Text.Json;
using Rackmoor.Services.Host;

namespace Rackmoor.Services.Reports;

/// <summary>Puts players into the groups of tests. Each is dealt once, and stays.</summary>
internal static class Dealer
{
    /// <summary>Whoever is in no other group.</summary>
    public const string Control = "Control";

    /// <summary>Those of all tests that are on now.</summary>
    public static IReadOnlyList<(string Test, string Name)> GetGroups(Records records, string player, long now)
    {
        foreach (var (test, shares) in records.FindAll(
            $"SELECT name, shares FROM tests WHERE name NOT IN (SELECT test FROM dealt WHERE player = {player})",
            row => (row.GetString(0), JsonSerializer.Deserialize<Dictionary<string, int>>(row.GetString(1))!)))
        {
            records.Change($"INSERT INTO dealt (player, test, group_name, time) VALUES ({player}, {test}, {Deal(shares)}, {now})");
        }

        return records.FindAll($"SELECT test, group_name FROM dealt WHERE player = {player} AND test IN (SELECT name FROM tests) ORDER BY test", row => (row.GetString(0), row.GetString(1)));
    }

    private static string Deal(Dictionary<string, int> shares)
    {
        var card = RandomNumberGenerator.GetInt32(100);
        foreach (var (group, share) in shares)
        {
            card -= share;
            if (card < 0)
            {
                return group;
            }
        }

        return Control;
    }
}
