using System.Text.Json;
using Rackmoor.Levels;

namespace Rackmoor.Start;

/// <summary>The matches of the last ./bench levels, for measurements that need many and have no time to play them.</summary>
internal static class KeptTries
{
    private static string Folder => Path.Combine(AppContext.BaseDirectory, "../../../levels");

    /// <param name="level">Counts from 1.</param>
    /// <param name="tries">Of each kind of player.</param>
    public static void Write(int level, Dictionary<string, LevelTry[]> tries)
    {
        Directory.CreateDirectory(Folder);
        File.WriteAllText(GetFile(level), JsonSerializer.Serialize(tries));
    }

    /// <returns>Null for a level that was not played.</returns>
    public static Dictionary<string, LevelTry[]>? Read(int level) =>
        File.Exists(GetFile(level)) ? JsonSerializer.Deserialize<Dictionary<string, LevelTry[]>>(File.ReadAllText(GetFile(level))) : null;

    private static string GetFile(int level) => Path.Combine(Folder, $"{level}.json");
}
