/*
 * Serves content addresses from a directory on disk. Each call sends its address through PathOf,
 * which throws when the path leaves the folder, so Exists and List can throw too. Otherwise a
 * missing file is false for Exists, and a missing folder gives an empty list.
 */
namespace Runa;

/// <summary>Files as they lie in a folder.</summary>
internal sealed class ContentFolder(string folder) : IContentFiles
{
    /// <summary>With the separator at its end: another folder's name may begin like this one's.</summary>
    private string Root => Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) + Path.DirectorySeparatorChar;

    public bool Exists(string address) => File.Exists(PathOf(address));

    public IReadOnlyList<string> List(string below)
    {
        var start = PathOf(below);
        // Addresses are relative to the content folder, not to the one listed, so that they can go
        // straight to Open.
        return Directory.Exists(start)
            ? [.. Directory.EnumerateFiles(start, "*", SearchOption.AllDirectories)
                .Select(path => Path.GetRelativePath(folder, path).Replace('\\', '/'))
                .Order(StringComparer.Ordinal)]
            : [];
    }

    public Stream Open(string address)
    {
        try
        {
            return File.OpenRead(PathOf(address));
        }
        catch (Exception e) when (e.IsDiskRefusal())
        {
            throw new ContentException(address, e is FileNotFoundException or DirectoryNotFoundException ? $"it is not in {folder}" : e.Message, e);
        }
    }

    private string PathOf(string address)
    {
        var path = Path.GetFullPath(Path.Combine(folder, address));
        // The added separator lets the content folder itself pass, which listing everything needs.
        return (path + Path.DirectorySeparatorChar).StartsWith(Root, StringComparison.Ordinal)
            ? path
            : throw new ContentException(address, "it points out of the content folder");
    }
}
