using Korvelin.Persistence;

/// <summary>Empties the game's folders.</summary>
public static class PersistenceUtils
{
    /// <summary>As long as it lies there, all is to be deleted. It goes last: whatever breaks off, the next start goes on.</summary>
    private static string Mark => Path.Combine(Application.Host.DataFolder, "delete");

    /// <summary>Whatever the game still writes goes with the rest: it begins anew, with nothing of the player on this machine.</summary>
    public static void BeginAnewWithoutData()
    {
        try
        {
            File.WriteAllText(Mark, "");
            Application.Restart();
        }
        catch (Exception e) when (e.IsDiskRefusal())
        {
            // The next start asks the server again.
            Application.Log.Warning($"Nothing can be deleted now: {e.Message}");
        }
    }

    /// <summary>Called before anything is read. Deletes all that the game has on this machine, if it is to.</summary>
    public static void CleanAllLocalData()
    {
        if (!File.Exists(Mark))
        {
            return;
        }

        Empty(Application.Host.CacheFolder);
        Empty(Application.Host.ConfigFolder);
        Application.Preferences.DeleteAll();
        Empty(Application.Host.DataFolder);
        File.Delete(Mark);
    }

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
                Delete(entry);
            }
            catch (Exception e) when (e.IsDiskRefusal())
            {
                Application.Log.Warning($"{entry.FullName} can't be deleted: {e.Message}");
            }
        }
    }

    private static void Delete(FileSystemInfo entry)
    {
        if (entry is DirectoryInfo { LinkTarget: null } inner)
        {
            inner.Delete(recursive: true);
        }
        else if (entry.FullName == Mark)
        {
            // Who deletes everything takes it away himself.
        }
        else if (!Application.Host.HeldFiles.Contains(entry.Name))
        {
            entry.Delete();
        }
        else if (entry is FileInfo { Length: > 0 })
        {
            using var held = new FileStream(entry.FullName, FileMode.Open, FileAccess.Write, FileShare.ReadWrite);
            held.SetLength(0);
        }
    }
}
