namespace Korvelin.Configuration;

public interface ITable
{
    /// <param name="cells">By their columns. Those that the table doesn't know are passed over: a newer table must not stop an older game.</param>
    void AddRow(IReadOnlyDictionary<string, object?> cells);

    /// <summary>What can only be seen when all rows are there. A table without any leaves out what it is for.</summary>
    /// <exception cref="FormatException">The game could not go on with this table.</exception>
    void Check();

    void ReplaceValue(object key, string fieldName, object? value) => ReplaceValues([(key, fieldName, value)]);

    /// <summary>Changes cells together. Those that don't exist are passed over.</summary>
    /// <exception cref="FormatException">A column forbids what it would hold. All cells are as before.</exception>
    void ReplaceValues(IEnumerable<(object Key, string FieldName, object? Value)> cells);

    /// <summary>The key of a row whose key columns are given.</summary>
    object ParsePrimaryKey(IReadOnlyDictionary<string, object?> keyDict);
}

/// <summary>Rows by their keys, in the order of their file.</summary>
public abstract class Table<KeyType, EntityType>(Func<EntityType, KeyType> getPrimaryKey, int leastRows = 0) : OrderedDictionary<KeyType, EntityType>, ITable
    where KeyType : notnull
    where EntityType : class
{
    private List<Column>? columns;

    private List<Column> Columns => columns ??= Column.AllOf(typeof(EntityType));

    public void AddRow(IReadOnlyDictionary<string, object?> cells)
    {
        var entity = Activator.CreateInstance<EntityType>();
        foreach (var column in Columns)
        {
            if (cells.TryGetValue(column.Name, out var value))
            {
                column.Write(entity, value);
            }
        }

        var key = getPrimaryKey(entity) ?? throw new FormatException("One of its rows has no key.");
        var faults = Columns.Where(column => cells.ContainsKey(column.Name)).Select(column => column.FindFault(entity)).OfType<string>().ToArray();
        if (faults.Length > 0)
        {
            throw new FormatException($"Row {key}: {string.Join(' ', faults)}");
        }

        if (!TryAdd(key, entity))
        {
            throw new FormatException($"It has two rows for {key}.");
        }
    }

    public void Check()
    {
        if (Count == 0)
        {
            return;
        }

        if (Columns.Find(column => column.IsWeight) is { } weight && Values.All(row => weight.ReadNumber(row) == 0))
        {
            throw new FormatException($"\"{weight.Name}\" is 0 in all rows.");
        }

        if (Count < leastRows)
        {
            throw new FormatException($"It has {Count} rows, and needs {leastRows}.");
        }
    }

    public void ReplaceValues(IEnumerable<(object Key, string FieldName, object? Value)> cells)
    {
        var replaced = new Stack<(object Key, EntityType Entity, Column Column, object? Before)>();
        try
        {
            foreach (var (key, fieldName, value) in cells)
            {
                if (Columns.Find(column => column.Name == fieldName) is { } column && Find(key) is { } entity)
                {
                    var before = column.Read(entity);
                    column.Write(entity, value);
                    replaced.Push((key, entity, column, before));
                }
            }

            // Not before all are there: on the way one end of a range may pass the other.
            foreach (var (key, entity, changed, _) in replaced)
            {
                if (Columns.Where(column => column == changed || column.IsUpperEndOf(changed)).Select(column => column.FindFault(entity)).OfType<string>().FirstOrDefault() is { } fault)
                {
                    throw new FormatException($"Row {key}: {fault}");
                }
            }
        }
        catch
        {
            foreach (var (_, entity, column, before) in replaced)
            {
                column.Write(entity, before);
            }

            throw;
        }
    }

    public virtual object ParsePrimaryKey(IReadOnlyDictionary<string, object?> keyDict) => keyDict.Values.Single()!;

    private EntityType? Find(object key)
    {
        try
        {
            return this.GetValueOrDefault((KeyType)ValueConvertor.ConvertValue(key, typeof(KeyType)));
        }
        catch (Exception e) when (e is FormatException or InvalidCastException or OverflowException)
        {
            return null;
        }
    }
}
