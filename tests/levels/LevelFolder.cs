using System.Text.Json;

namespace Rackmoor.Levels;

/// <summary>The game's content with other levels in it: those of a folder, with tables of their own in its folder "tables".</summary>
public sealed class LevelFolder : IDisposable
{
    private readonly DirectoryInfo content = Directory.CreateTempSubdirectory("rackmoor-content-");

    public LevelFolder(string shippedContent, string folder)
    {
        Copy(shippedContent, content.FullName, SearchOption.AllDirectories);
        Directory.Delete(Path.Combine(content.FullName, "levels"), recursive: true);
        Copy(folder, Path.Combine(content.FullName, "levels"), SearchOption.TopDirectoryOnly);
        var tables = Path.Combine(folder, "tables");
        if (Directory.Exists(tables))
        {
            Copy(tables, Path.Combine(content.FullName, "tables"), SearchOption.TopDirectoryOnly);
        }

        Levels = [.. Directory.GetFiles(folder, "*.json").Select(file => Path.GetFileNameWithoutExtension(file)).Where(name => !name.EndsWith(" Layout")).Order()];
        var city = new { nameToLocalize = "city_name_london", levels = Levels };
        var world = new { name = "World", tours = new[] { new { name = "Tour1", cities = new[] { city } } } };
        File.WriteAllText(Path.Combine(content.FullName, "world.json"), JsonSerializer.Serialize(world));
    }

    public string ContentFolder => content.FullName;

    /// <summary>Their names, in the order of their numbers.</summary>
    public IReadOnlyList<string> Levels { get; }

    public void Dispose() => content.Delete(recursive: true);

    private static void Copy(string from, string to, SearchOption depth)
    {
        foreach (var file in Directory.GetFiles(from, "*", depth))
        {
            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy, overwrite: true);
        }
    }
}
