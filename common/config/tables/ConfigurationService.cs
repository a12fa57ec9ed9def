namespace Korvelin.Configuration;

/// <summary>The tables by which the game is tuned: files of content/configurations.</summary>
public static class ConfigurationService
{
    private static readonly PerGame<JsonConfigurationLoader?> loader = new(() => null);
    private static readonly PerGame<List<IConfigurationPlugin>> plugins = new(() => []);

    /// <summary>A copy: a plugin may add or remove one while it is called.</summary>
    internal static IConfigurationPlugin[] Plugins => [.. plugins.Value];

    private static JsonConfigurationLoader Loader => loader.Value ??= new(new FetchablesReader());

    /// <summary>Only who wants other files than the game's needs it.</summary>
    public static void Setup(JsonConfigurationLoader configLoader) => loader.Value = configLoader;

    /// <summary>Reads all tables in the background. A table that can't be read fails the task, and no table is taken over.</summary>
    public static Task PreloadAllAsync() => Loader.PreloadAllAsync();

    /// <summary>The same table each time, until the cache is cleared. It is read at once where that has not happened yet.</summary>
    public static T Get<T>() where T : class, ITable => Loader.Get<T>();

    public static Task<T> GetAsync<T>() where T : class, ITable => Loader.GetAsync<T>();

    public static bool IsLoaded<T>() where T : class, ITable => Loader.IsLoaded(typeof(T));

    public static void AddPlugin(IConfigurationPlugin plugin) => plugins.Value.Add(plugin);

    public static void Remove(IConfigurationPlugin plugin) => plugins.Value.Remove(plugin);

    public static void ClearEntireCache() => Loader.ClearEntireCache();

    /// <inheritdoc cref="JsonConfigurationLoader.ReloadAllAsync"/>
    public static Task ReloadAllAsync() => Loader.ReloadAllAsync();

    /// <inheritdoc cref="JsonConfigurationLoader.ReplaceValueInTable"/>
    public static void ReplaceValueInTable(Type tableType, object key, string fieldName, object? value, bool batchMode) =>
        Loader.ReplaceValueInTable(tableType, key, fieldName, value, batchMode);

    /// <inheritdoc cref="JsonConfigurationLoader.ReplaceValuesInTable"/>
    public static void ReplaceValuesInTable(Type tableType, IEnumerable<(object Key, string FieldName, object? Value)> cells) =>
        Loader.ReplaceValuesInTable(tableType, cells);

    public static void TriggerOnTableDataModifiedEvent() => Loader.TriggerOnTableDataModifiedEvent();
}

/// <summary>Hears of the tables, always on the main thread.</summary>
public interface IConfigurationPlugin
{
    /// <summary>A table has come, and can be changed before anybody reads it.</summary>
    void OnProcessedTable(ITable table, TableRuntimeInfo info, IFileReader fileReader);

    void OnTablesCacheClear();

    /// <summary>Cells have other values than the files.</summary>
    void OnTableDataModified();
}
