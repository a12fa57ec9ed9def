/*
 * Turns the JSON list of a table's overrides into tests and segments, which
 * ABTestConfigurationPlugin keeps and applies. Read sorts the entries by their members, and
 * ParseSegment makes the same check on each value, so a segment can hold a whole test. Such a
 * nested test is also put into Tests, where the plugin looks when a group changes.
 */
using Korvelin.Configuration;

namespace Korvelin.ABTest;

/// <summary>What the file beside a table says of other values for some players.</summary>
internal sealed record TableOverrides(IReadOnlyList<TestData> Tests, IReadOnlyList<SegmentData> Segments)
{
    /// <summary>
    /// A table named "cards" has the file "table_+abtest+cards.json".
    /// </summary>
    public static string GetFileName(TableRuntimeInfo info) => $"table_+abtest+{info.Schema.TableName}.json";

    /// <summary>Null for a table without any.</summary>
    /// <exception cref="KeyNotFoundException">An entry names no column or row.</exception>
    public static TableOverrides? Read(ITable table, string json)
    {
        // JSON that is no list counts as no overrides, and the plugin then keeps nothing for this
        // table.
        if (Json.Deserialize(json) is not List<object?> entries)
        {
            return null;
        }

        List<TestData> tests = [];
        List<SegmentData> segments = [];
        foreach (var entry in entries)
        {
            // One bad entry makes the whole file fail before any of its values reach the table.
            var members = entry as Dictionary<string, object?> ?? throw new FormatException("One of the overrides is no object.");
            if (IsAbTestData(members))
            {
                tests.Add(ParseABTest(members, table));
            }
            else
            {
                segments.Add(ParseSegment(members, table));
            }
        }

        // A test within a segment makes the list one of whole tests: each then has one entry, its first.
        var nested = segments.SelectMany(segment => segment.GetABTestData()).ToArray();
        // Listed tests come before nested ones, so where both have the same name the listed one
        // stays.
        return new(nested.Length == 0 ? tests : [.. tests.Concat(nested).DistinctBy(test => test.TestName)], segments);
    }

    /// <summary>
    /// Both members are needed. An entry with only "test" goes to ParseSegment, which fails if
    /// "segment_values" is missing.
    /// </summary>
    private static bool IsAbTestData(Dictionary<string, object?> members) => members.ContainsKey("test") && members.ContainsKey("group_values");

    private static TestData ParseABTest(Dictionary<string, object?> members, ITable table) =>
        new(members["test"] as string ?? "", members["column"] as string ?? "", Object(members, "pk"), table, Object(members, "group_values"));

    private static SegmentData ParseSegment(Dictionary<string, object?> members, ITable table)
    {
        var values = members["segment_values"] as Dictionary<string, object?> ?? throw new FormatException("The values of a segment are no object.");
        return new(members["column"] as string ?? "", Object(members, "pk"), table, values.ToDictionary(value => value.Key, value => Parse(value.Value)));

        // Any other value, even another object, stays as it was read.
        object? Parse(object? value) => value is Dictionary<string, object?> test && IsAbTestData(test) ? ParseABTest(test, table) : value;
    }

    /// <summary>
    /// A missing member throws KeyNotFoundException, while one of another type counts as empty.
    /// </summary>
    private static Dictionary<string, object?> Object(Dictionary<string, object?> members, string name) => members[name] as Dictionary<string, object?> ?? [];
}
