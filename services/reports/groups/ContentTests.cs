using System.Text.Json;

namespace Rackmoor.Services.Reports;

/// <summary>The tests of two values that the content folder has: their names, each with its groups.</summary>
internal static class ContentTests
{
    /// <summary>No table has it: the game itself knows what its groups mean.</summary>
    private const string Controls = "GameplayControls";

    private static string Folder => Path.Combine(AppContext.BaseDirectory, "content/configurations");

    /// <summary>What is wrong with such a deal. Null: nothing.</summary>
    public static string? FindFault(string test, IEnumerable<string> groups)
    {
        var tests = Directory.EnumerateFiles(Folder, "table_+abtest+*.json").SelectMany(Read).ToLookup(found => found.Test, found => found.Group);
        return test == Controls ? null
            : !tests.Contains(test) ? $"The content has no test {test}. It has {string.Join(", ", tests.Select(known => known.Key).Append(Controls))}."
            : groups.Except(tests[test]).FirstOrDefault() is { } stranger ? $"{test} has no group {stranger}, but {string.Join(", ", tests[test].Distinct())}."
            : null;
    }

    private static List<(string Test, string Group)> Read(string file)
    {
        var found = new List<(string, string)>();
        using var content = JsonDocument.Parse(File.ReadAllBytes(file), new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
        Look(content.RootElement);
        return found;

        // A test may stand within a segment.
        void Look(JsonElement element)
        {
            if (element.ValueKind == JsonValueKind.Object && element.TryGetProperty("test", out var test) && element.TryGetProperty("group_values", out var values))
            {
                found.AddRange(values.EnumerateObject().Select(group => (test.GetString()!, group.Name)));
            }

            foreach (var child in element.ValueKind switch
            {
                JsonValueKind.Object => element.EnumerateObject().Select(member => member.Value),
                JsonValueKind.Array => element.EnumerateArray(),
                _ => [],
            })
            {
                Look(child);
            }
        }
    }
}
