using Korvelin.Configuration;

namespace Korvelin.ABTest;

/// <summary>Gives each table the values that are meant for this player.</summary>
public sealed class ABTestConfigurationPlugin : IConfigurationPlugin
{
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

        overrides[tableType] = found;
        Replace(tableType, found.Segments, _ => ABTestService.ActiveSegment);

        // After the segments: a test has the last word.
        Replace(tableType, found.Tests, test => ABTestService.GetActiveUserGroup(test.TestName));
    }

    private static void Replace<T>(Type tableType, IEnumerable<T> cells, Func<T, string> getKey) where T : IUserSegmentation
    {
        foreach (var cell in cells)
        {
            ReplaceSegmentationValueInTable(cell, getKey(cell), tableType);
        }
    }

    private static void ReplaceSegmentationValueInTable(IUserSegmentation cell, string key, Type tableType)
    {
        if (!cell.Values.TryGetValue(key, out var value))
        {
            return;
        }

        if (value is TestData test)
        {
            ReplaceSegmentationValueInTable(test, ABTestService.GetActiveUserGroup(test.TestName), tableType);
            return;
        }

        ConfigurationService.ReplaceValueInTable(tableType, cell.Table.ParsePrimaryKey(cell.PK), cell.ColumnName, value, batchMode: true);
    }
}
