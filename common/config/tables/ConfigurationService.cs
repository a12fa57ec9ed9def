using System.Text.Json;

namespace Korvelin.Configuration;

/// <summary>The tables by which the game is tuned: files of content/configurations, read when they are first asked for.</summary>
public static class ConfigurationService
{
    private static readonly PerGame<Dictionary<Type, ITable>> tables = new(() => []);

    /// <summary>The same table each time.</summary>
    public static T Get<T>() where T : class, ITable, new()
    {
        if (!tables.Value.TryGetValue(typeof(T), out var table))
        {
            table = new T();
            table.Read($"configurations/table_{JsonNamingPolicy.CamelCase.ConvertName(typeof(T).Name)}.json");
            tables.Value.Add(typeof(T), table);
        }

        return (T)table;
    }
}
