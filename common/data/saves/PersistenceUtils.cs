using Korvelin.Persistence;

/// <summary>Empties the game's folders.</summary>
public static class PersistenceUtils
{
    /// <summary>Deletes all saves. What is still in memory begins anew only when its owner resets it.</summary>
    public static void CleanPersistentData()
    {
        var folder = Application.Host.DataFolder;
        Application.Log.Warning($"[KVPersistence] Cleaning Persistent Data Path \"{folder}\"");
        PersistenceService.Forget();
        Empty(folder);
    }

    /// <summary>Deletes what can be fetched again.</summary>
    public static void CleanCachedContentPackData()
    {
        Application.Log.Warning("[KVPersistence] Cleaning all ContentPack cached data");
        Empty(Application.Host.CacheFolder);
    }

    /// <exception cref="ArgumentException">The path would lead to a folder by chance.</exception>
    internal static void Empty(string folder)
    {
        if (!Path.IsPathFullyQualified(folder))
        {
            throw new ArgumentException($"\"{folder}\" is no whole path.", nameof(folder));
        }

        foreach (var entry in Directory.Exists(folder) ? new DirectoryInfo(folder).GetFileSystemInfos() : [])
        {
            try
            {
                if (entry is DirectoryInfo { LinkTarget: null } inner)
                {
                    inner.Delete(recursive: true);
                }
                else
                {
                    entry.Delete();
                }
            }
            catch (Exception e) when (e.IsDiskRefusal())
            {
                // On Windows the game's own log is one of them.
                Application.Log.Warning($"{entry.FullName} can't be deleted: {e.Message}");
            }
        }
    }
}
