/*
 * Puts the values meant for the player's segment and test groups into configuration tables.
 * OnProcessedTable reads the overrides file of a table, keeps the parsed result by table type and
 * writes the matching values. A later change of group or segment walks through what was kept, so
 * no file is read again. Both ways end in Replace, which hands the cells to ConfigurationService.
 */
using Korvelin.Configuration;

namespace Korvelin.ABTest;

/// <summary>Gives each table the values that are meant for this player.</summary>
public sealed class ABTestConfigurationPlugin : IConfigurationPlugin
{
    /// <summary>
    /// Holds only tables whose file gave a list. A table that is processed again replaces its
    /// entry.
    /// </summary>
    private readonly OrderedDictionary<Type, TableOverrides> overrides = [];

    /// <summary>One entry for each test.</summary>
    public IReadOnlyCollection<TestData> GetAllTests() => [.. overrides.Values.SelectMany(table => table.Tests).DistinctBy(test => test.TestName)];

    public void OnProcessedTable(ITable table, TableRuntimeInfo info, IFileReader fileReader)
    {
        var file = TableOverrides.GetFileName(info);
        try
        {
            ReplaceValues(info.TableType, TableOverrides.Read(table, fileReader.ReadFileAsText(file)));
        }
        catch (Exception e)
        {
            // Names the file in the error, since a parse error alone doesn't tell which table it
            // came from.
            throw new ContentException($"{FetchablesReader.BasePath}/{file}", e.Message, e);
        }
    }

    public void OnTablesCacheClear() => overrides.Clear();

    public void OnTableDataModified()
    {
    }

    public void ReplaceValuesForTest(string testName, string group)
    {
        foreach (var (table, found) in overrides)
        {
            Replace(table, found.Tests.Where(test => test.TestName == testName), _ => group);
        }

        ConfigurationService.TriggerOnTableDataModifiedEvent();
    }

    public void OnSegmentIdChanged(string activeSegment)
    {
        foreach (var (table, found) in overrides)
        {
            Replace(table, found.Segments, _ => activeSegment);
        }
    }

    private void ReplaceValues(Type tableType, TableOverrides? found)
    {
        if (found is null)
        {
            return;
        }

        // Kept before anything is written, because ReplaceValuesForTest and OnSegmentIdChanged
        // find their cells only here.
        overrides[tableType] = found;
        Replace(tableType, found.Segments, _ => ABTestService.ActiveSegment);

        // After the segments: a test has the last word.
        Replace(tableType, found.Tests, test => ABTestService.GetActiveUserGroup(test.TestName));
    }

    /// <summary>
    /// A cell without a value for its key gives null, which OfType drops, so it isn't written. A
    /// segment's value may be a test, and FindValue then looks once more: if "vip" holds a test and
    /// the player is in its group "B", the cell gets that test's value for "B".
    /// </summary>
    private static void Replace<T>(Type tableType, IEnumerable<T> cells, Func<T, string> getKey) where T : IUserSegmentation =>
        ConfigurationService.ReplaceValuesInTable(tableType, cells.Select(cell => FindValue(cell, getKey(cell))).OfType<(object, string, object?)>());

    /// <summary>Null: the cell stays as it is.</summary>
    private static (object Key, string Column, object? Value)? FindValue(IUserSegmentation cell, string key) =>
        !cell.Values.TryGetValue(key, out var value) ? null
        : value is TestData test ? FindValue(test, ABTestService.GetActiveUserGroup(test.TestName))
        : (cell.Table.ParsePrimaryKey(cell.PK), cell.ColumnName, value);
}
