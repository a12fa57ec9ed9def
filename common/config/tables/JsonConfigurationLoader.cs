using System.Collections.Concurrent;

namespace Korvelin.Configuration;

/// <summary>
/// Loads tables and keeps them. Workers only read and parse; the main thread enters what they bring and calls the plugins,
/// so nobody has to lock anything.
/// </summary>
public sealed class JsonConfigurationLoader(IFileReader reader)
{
    private Cache cache = new();

    public async Task PreloadAllAsync(IProgress<int>? progress = null) =>
        await LoadAsync(await Application.Workers.Run(() => TableRuntimeInfo.AllTablesRuntimeInfo), progress);

    /// <exception cref="ConfigurationAccessDuringConfigurationLoadException">It is on its way.</exception>
    public T Get<T>() where T : class, ITable
    {
        if (cache.Loaded.TryGetValue(typeof(T), out var table))
        {
            return (T)table;
        }

        if (!Application.MainThread.IsCurrent)
        {
            Application.MainThread.InvokeAndWait(() => table = Get<T>());
            return (T)table!;
        }

        if (cache.Loading.ContainsKey(typeof(T)))
        {
            throw new ConfigurationAccessDuringConfigurationLoadException(typeof(T));
        }

        var info = TableRuntimeInfo.Of(typeof(T));
        table = JsonDataParser.Read(info, reader);
        Enter([(info, table)]);
        return (T)table;
    }

    public async Task<T> GetAsync<T>() where T : class, ITable
    {
        await LoadAsync([TableRuntimeInfo.Of(typeof(T))], progress: null);
        return Get<T>();
    }

    public bool IsLoaded(Type tableType) => cache.Loaded.ContainsKey(tableType);

    /// <summary>Every table is read anew when it is next wanted.</summary>
    public void ClearEntireCache()
    {
        // What is still being loaded ends in the old one, and is forgotten with it.
        cache = new();
        Array.ForEach(ConfigurationService.Plugins, plugin => plugin.OnTablesCacheClear());
    }

    /// <summary>Changes a cell. One that doesn't exist, or whose table is not loaded, is passed over.</summary>
    /// <param name="batchMode">More will follow: the caller tells the plugins at the end.</param>
    public void ReplaceValueInTable(Type tableType, object key, string fieldName, object? value, bool batchMode)
    {
        if (cache.Loaded.TryGetValue(tableType, out var table))
        {
            table.ReplaceValue(key, fieldName, value);
        }

        if (!batchMode)
        {
            TriggerOnTableDataModifiedEvent();
        }
    }

    public void TriggerOnTableDataModifiedEvent() => Array.ForEach(ConfigurationService.Plugins, plugin => plugin.OnTableDataModified());

    private async Task LoadAsync(IReadOnlyCollection<TableRuntimeInfo> tables, IProgress<int>? progress)
    {
        // Another load may bring some of them, or fail.
        while (tables.Select(info => cache.Loading.GetValueOrDefault(info.TableType)).OfType<Task>().ToArray() is { Length: > 0 } others)
        {
            await Task.WhenAll(others);
        }

        var now = cache;
        var missing = tables.Where(info => !now.Loaded.ContainsKey(info.TableType)).ToArray();
        var end = new TaskCompletionSource();
        Array.ForEach(missing, info => now.Loading.Add(info.TableType, end.Task));
        var percentage = 0;
        try
        {
            var loaded = await Task.WhenAll(missing.Select(Load));
            if (now == cache)
            {
                Enter(loaded);
            }
        }
        finally
        {
            Array.ForEach(missing, info => now.Loading.Remove(info.TableType));
            end.SetResult();
        }

        async Task<(TableRuntimeInfo, ITable)> Load(TableRuntimeInfo info)
        {
            var table = await Application.Workers.Run(() => JsonDataParser.Read(info, reader));
            percentage = Math.Min(100, percentage + (int)MathF.Round(100f / missing.Length));
            progress?.Report(percentage);
            return (info, table);
        }
    }

    private void Enter((TableRuntimeInfo Info, ITable Table)[] loaded)
    {
        foreach (var (info, table) in loaded)
        {
            cache.Loaded[info.TableType] = table;
        }

        foreach (var (info, table) in loaded)
        {
            Array.ForEach(ConfigurationService.Plugins, plugin => plugin.OnProcessedTable(table, info, reader));
        }
    }

    private sealed class Cache
    {
        /// <summary>Other threads may look things up.</summary>
        public ConcurrentDictionary<Type, ITable> Loaded { get; } = [];

        /// <summary>Each with the end of its load, which comes also when it fails.</summary>
        public Dictionary<Type, Task> Loading { get; } = [];
    }
}

public sealed class ConfigurationAccessDuringConfigurationLoadException(Type tableType)
    : Exception($"The table type {tableType.FullName} was accessed while the configuration was being loaded, please use the async API to do this.");
