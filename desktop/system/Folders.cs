namespace Runa.Desktop;

/// <summary>Where the system wants a program's files: on Linux by the XDG rules. Where the disk allows it, they exist.</summary>
internal sealed class Folders(string programName)
{
    /// <summary>Saves.</summary>
    public string Data { get; } = Below(Known(Environment.SpecialFolder.LocalApplicationData), programName);

    /// <summary>Settings.</summary>
    public string Config { get; } = Below(Known(Environment.SpecialFolder.ApplicationData), programName);

    /// <summary>What can be fetched again.</summary>
    public string Cache { get; } = Below(CacheRoot(), programName);

    private static string CacheRoot()
    {
        var home = Known(Environment.SpecialFolder.UserProfile);
        return OperatingSystem.IsWindows() ? Path.Combine(Known(Environment.SpecialFolder.LocalApplicationData), "Caches")
            : OperatingSystem.IsMacOS() ? Path.Combine(home, "Library", "Caches")
            : Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } cache && Path.IsPathRooted(cache) ? cache
            : Path.Combine(home, ".cache");
    }

    // Without the option a folder that does not exist yet comes back as an empty path.
    private static string Known(Environment.SpecialFolder folder) =>
        Environment.GetFolderPath(folder, Environment.SpecialFolderOption.DoNotVerify);

    private static string Below(string root, string programName)
    {
        var folder = Path.GetFullPath(Path.Combine(root, programName));
        Unreliable.Try(() => Directory.CreateDirectory(folder));
        return folder;
    }
}
