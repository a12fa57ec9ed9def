namespace Rackmoor.Start;

/// <summary>Empty folders in place of the player's own, so that a measurement neither reads nor changes anything of his.</summary>
internal sealed class TemporaryHome : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("bench-home-").FullName;

    public string Folder => folder;

    public TemporaryHome()
    {
        foreach (var name in new[] { "XDG_DATA_HOME", "XDG_CONFIG_HOME", "XDG_CACHE_HOME" })
        {
            Environment.SetEnvironmentVariable(name, folder);
        }
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
