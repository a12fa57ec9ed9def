using Korvelin.Persistence;

namespace Tests;

/// <summary>Keeps what lies on the disk before each step.</summary>
internal sealed class PhotographedDisk(HeadlessGame game) : Disk
{
    private string preferences = "";

    public List<Dictionary<string, byte[]>> Photographs { get; } = [];

    public override void Create(string path)
    {
        Photograph();
        base.Create(path);
    }

    public override void Fill(string path, byte[] bytes)
    {
        Photograph();
        base.Fill(path, bytes);
    }

    public override void Rename(string from, string to)
    {
        Photograph();
        base.Rename(from, to);
    }

    public override void Delete(string path)
    {
        Photograph();
        base.Delete(path);
    }

    /// <summary>They are written elsewhere.</summary>
    public void WatchPreferences()
    {
        var file = Path.Combine(Application.Host.ConfigFolder, "preferences.json");
        var now = File.Exists(file) ? File.ReadAllText(file) : "";
        if (preferences != now)
        {
            preferences = now;
            Photograph();
        }
    }

    private void Photograph()
    {
        lock (Photographs)
        {
            Photographs.Add(game.ReadDisk());
        }
    }
}
