/*
 * Opens a short-lived Application to reach the content folder, and returns each table that matches
 * the pattern, loaded and cut.
 */
using Runa;

namespace Rackmoor.Start;

/// <summary>Reads the game's tables for measurements that need no window.</summary>
internal static class TableFolder
{
    public static TableModel[] Read(string pattern)
    {
        var nowhere = Path.GetTempPath();
        using var application = new Application(new()
        {
            ContentFolder = Path.Combine(AppContext.BaseDirectory, "content"),
            DataFolder = nowhere,
            ConfigFolder = nowhere,
            CacheFolder = nowhere,
        });
        // The spread fills the array at once, while the application is still open; a lazy query
        // would load after it is disposed.
        return [.. Application.Content.List("tables", pattern).Select(address => TableDesign.Load(Path.GetFileNameWithoutExtension(address)).Cut())];
    }
}
