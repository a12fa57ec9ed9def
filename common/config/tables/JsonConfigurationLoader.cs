using System.Collections.Concurrent;

namespace Korvelin.Configuration;

/// <summary>
/// Loads tables and keeps them. Workers only read and parse; the main thread enters what they bring and calls the plugins,
/// so nobody has to lock anything.
/// </summary>
public sealed class JsonConfigurationLoader(IFileReader reader)
{
    private Cache cache = new();

    public Task PreloadAllAsync() => LoadAsync(null);

    /// <exception cref="ConfigurationAccessDuringConfigurationLoadException">It is on its way.</exception>
    public T Get<T>() where T : class, ITable
    {
        if (cache.Tables.TryGetValue(typeof(T), out var table))
        {
            return (T)table;
        }

        if (!Application.MainThread.IsCurrent)
        {
            Application.MainThread.InvokeAndWait(() => table = Get<T>());
            return (T)table!;
        }

        if (cache.FindLoad(typeof(T)) is not null)
        {
            throw new ConfigurationAccessDuringConfigurationLoadException(typeof(T));
        }

        var read = Read(TableRuntimeInfo.Of(typeof(T)));
        Enter([read]);
        return (T)read.Table;
    }

    public async Task<T> GetAsync<T>() where T : class, ITable
    {
        // What comes belongs to nobody any more when all tables are being read anew.
        while (!IsLoaded(typeof(T)))
        {
            await LoadAsync(typeof(T));
        }

        return Get<T>();
    }

    public bool IsLoaded(Type tableType) => cache.Tables.ContainsKey(tableType);

    /// <summary>Every table is read anew when it is next wanted.</summary>
    public void ClearEntireCache()
    {
        // What is still being loaded ends in the old one, and is forgotten with it.
        cache = new();
        Array.ForEach(ConfigurationService.Plugins, plugin => plugin.OnTablesCacheClear());
    }

    /// <summary>Reads all tables anew. Until all new ones are there, and also when one of them can't be read, the old ones serve.</summary>
    public async Task ReloadAllAsync()
    {
        var tables = await Application.Workers.Run(() => ReadMissing(null, new()));
        ClearEntireCache();
        Enter(tables);
    }

    /// <summary>Changes a cell. One that doesn't exist, or whose table is not loaded, is passed over.</summary>
    /// <param name="batchMode">More will follow: the caller tells the plugins at the end.</param>
    public void ReplaceValueInTable(Type tableType, object key, string fieldName, object? value, bool batchMode)
    {
        cache.Tables.GetValueOrDefault(tableType)?.ReplaceValue(key, fieldName, value);
        if (!batchMode)
        {
            TriggerOnTableDataModifiedEvent();
        }
    }

    /// <summary>Changes cells that belong together, as the two ends of a range. The caller tells the plugins.</summary>
    public void ReplaceValuesInTable(Type tableType, IEnumerable<(object Key, string FieldName, object? Value)> cells) =>
        cache.Tables.GetValueOrDefault(tableType)?.ReplaceValues(cells);

    public void TriggerOnTableDataModifiedEvent() => Array.ForEach(ConfigurationService.Plugins, plugin => plugin.OnTableDataModified());

    /// <param name="tableType">Null for all.</param>
    private async Task LoadAsync(Type? tableType)
    {
        // It may bring the table, or fail.
        while (cache.FindLoad(tableType) is { } other)
        {
            await other.End;
        }

        var now = cache;
        var load = new Load(tableType);
        now.Loads.Add(load);
        try
        {
            // One job for all: on several threads at once, a start would spend most of the time on compiling the same code.
            var tables = await Application.Workers.Run(() => ReadMissing(tableType, now));
            if (now == cache)
            {
                Enter(tables);
            }
        }
        finally
        {
            now.Loads.Remove(load);
            load.Finish();
        }
    }

    private LoadedTable[] ReadMissing(Type? tableType, Cache now)
    {
        IReadOnlyList<TableRuntimeInfo> wanted = tableType is null ? TableRuntimeInfo.AllTablesRuntimeInfo : [TableRuntimeInfo.Of(tableType)];
        return [.. wanted.Where(info => !now.Tables.ContainsKey(info.TableType)).Select(Read)];
    }

    private LoadedTable Read(TableRuntimeInfo info) => new(info, JsonDataParser.Read(info, reader));

    private void Enter(LoadedTable[] tables)
    {
        foreach (var (info, table) in tables)
        {
            cache.Tables[info.TableType] = table;
        }

        foreach (var (info, table) in tables)
        {
            Array.ForEach(ConfigurationService.Plugins, plugin => plugin.OnProcessedTable(table, info, reader));
        }
    }

    private sealed record LoadedTable(TableRuntimeInfo Info, ITable Table);

    private sealed class Cache
    {
        /// <summary>Other threads may look things up.</summary>
        public ConcurrentDictionary<Type, ITable> Tables { get; } = [];

        public List<Load> Loads { get; } = [];

        public Load? FindLoad(Type? tableType) => Loads.Find(load => load.TableType is null || tableType is null || load.TableType == tableType);
    }

    private sealed class Load(Type? tableType)
    {
        private readonly TaskCompletionSource end = new();

        public Type? TableType => tableType;

        /// <summary>It comes also when the load fails.</summary>
        public Task End => end.Task;

        public void Finish() => end.SetResult();
    }
}

public sealed class ConfigurationAccessDuringConfigurationLoadException(Type tableType)
    : Exception($"The table type {tableType.FullName} was accessed while the configuration was being loaded, please use the async API to do this.");
