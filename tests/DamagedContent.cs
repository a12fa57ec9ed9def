namespace Tests;

/// <summary>The game's files, some of them replaced by worse ones.</summary>
internal sealed class DamagedContent : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("damaged-content-");

    public DamagedContent()
    {
        foreach (var file in Directory.GetFiles(Shipped, "*", SearchOption.AllDirectories))
        {
            var link = Path.Combine(Folder, Path.GetRelativePath(Shipped, file));
            Directory.CreateDirectory(Path.GetDirectoryName(link)!);
            File.CreateSymbolicLink(link, file);
        }
    }

    public static string Shipped => Path.Combine(AppContext.BaseDirectory, "content");

    public string Folder => folder.FullName;

    public void Add(string address, string text) => File.WriteAllText(Path.Combine(Folder, address), text);

    public void Replace(string address, byte[] bytes)
    {
        Delete(address);
        File.WriteAllBytes(Path.Combine(Folder, address), bytes);
    }

    /// <summary>Changes the shipped text at one place.</summary>
    public void Replace(string address, string text, string with)
    {
        var shipped = File.ReadAllText(Path.Combine(Shipped, address));
        Assert.Contains(text, shipped);
        var at = shipped.IndexOf(text, StringComparison.Ordinal);
        Delete(address);
        File.WriteAllText(Path.Combine(Folder, address), shipped[..at] + with + shipped[(at + text.Length)..]);
    }

    public void Delete(string address) => File.Delete(Path.Combine(Folder, address));

    public void Dispose() => folder.Delete(recursive: true);
}
