using System.Text;

namespace Korvelin.Persistence;

/// <summary>Where the saves lie: a folder for each domain, in it the files of each scope. What no file system takes as a name is written as %XX.</summary>
internal sealed class SaveNames(string root)
{
    private const string Refused = "%<>:\"|?*\\";

    public string Root { get; } = root;

    /// <exception cref="ArgumentException">It would lie somewhere else.</exception>
    public string GetPath(string domain, string scope)
    {
        var steps = domain.Split('/');
        return steps.Any(step => step is "" or "." or "..")
            ? throw new ArgumentException($"\"{domain}\" can't name a folder below the saves.", nameof(domain))
            : Path.Combine([Root, .. steps.Select(Encode), Encode(scope)]);
    }

    /// <summary>How a list of files names this one, on every system.</summary>
    public string Shorten(string path) => Path.GetRelativePath(Root, path).Replace(Path.DirectorySeparatorChar, '/');

    /// <exception cref="ArgumentException">It would lie somewhere else.</exception>
    public string Lengthen(string path) => GetPath(Uri.UnescapeDataString(Path.GetDirectoryName(path)!.Replace('\\', '/')), Uri.UnescapeDataString(Path.GetFileName(path)));

    /// <summary>Each save once or twice: it may have two files.</summary>
    public IEnumerable<(string Domain, string Scope)> ListFiles()
    {
        if (!Directory.Exists(Root))
        {
            yield break;
        }

        foreach (var file in Directory.EnumerateFiles(Root, "*", SearchOption.AllDirectories))
        {
            var (folder, name) = (Path.GetRelativePath(Root, Path.GetDirectoryName(file)!), Path.GetFileName(file));
            if (folder != "." && name[^1] is SaveFile.SaveSuffix or SaveFile.BackupSuffix)
            {
                yield return (Uri.UnescapeDataString(folder.Replace(Path.DirectorySeparatorChar, '/')), Uri.UnescapeDataString(name[..^1]));
            }
        }
    }

    private static string Encode(string step)
    {
        var encoded = new StringBuilder();
        for (var i = 0; i < step.Length; i++)
        {
            // Windows drops points and spaces at the end.
            var isRefused = step[i] < ' ' || step[i] == '/' || Refused.Contains(step[i]) || (i == step.Length - 1 && step[i] is '.' or ' ');
            encoded.Append(isRefused ? $"%{(int)step[i]:X2}" : step[i]);
        }

        return encoded.ToString();
    }
}
