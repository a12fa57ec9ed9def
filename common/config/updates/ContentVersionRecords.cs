using Korvelin.FetchableAssets;

namespace Rackmoor;

/// <summary>Remembers on this machine which versions of a server this build could play. A new one is on trial until the map has stood with it.</summary>
internal sealed class ContentVersionRecords(KVFetchablesProjectSpecificSettings settings)
{
    private static string LastSuccessful => $"FETCHABLES_LATEST_CONTENT_VERSION_{Owner}";

    private static string BeforeSuccessful => $"FETCHABLES_PREVIOUS_CONTENT_VERSION_{Owner}";

    private static string FetchedVersion => $"FETCHABLES_FETCHED_CONTENT_VERSION_{Owner}";

    private static string Owner => $"{CatalogCache.ApplicationVersion}_{KVFetchables.Instance.Environment.Server}";

    /// <summary>The last one with which the map has stood; else the one that came with the build.</summary>
    public int LastGood => Application.Preferences.GetInt(LastSuccessful, KVFetchables.BundledContentVersion);

    /// <summary>The good one before it, if the last one shows its faults late.</summary>
    public int LastGoodButOne => Application.Preferences.GetInt(BeforeSuccessful, KVFetchables.BundledContentVersion);

    /// <summary>It lies whole on the disk and waits to be put in place. -1: none.</summary>
    public int Fetched
    {
        get => Application.Preferences.GetInt(FetchedVersion, -1);
        set => Application.Preferences.Set(FetchedVersion, value);
    }

    public int GetContentInstallAttempts(int version) => Application.Preferences.GetInt(AttemptsOf(version));

    public bool HasReachedMaximumInstallAttempts(int version) =>
        settings.maxAttemptsToInstallConfiguration > 0 && GetContentInstallAttempts(version) >= settings.maxAttemptsToInstallConfiguration;

    /// <summary>Ends when it lies on the disk: a try counts also when the game doesn't survive it.</summary>
    public Task RegisterContentInstallAttempt(int version)
    {
        Application.Preferences.Set(AttemptsOf(version), GetContentInstallAttempts(version) + 1);
        return Application.Preferences.WhenSaved();
    }

    public void SaveSuccessfullyAppliedContentVersion(int version)
    {
        Application.Preferences.Delete(AttemptsOf(version));
        if (LastGood < version)
        {
            Application.Preferences.Set(BeforeSuccessful, LastGood);
        }

        Application.Preferences.Set(LastSuccessful, version);
    }

    /// <summary>Nobody will try it again.</summary>
    public void SaveCorruptContentVersion(int version) => Application.Preferences.Set(AttemptsOf(version), settings.maxAttemptsToInstallConfiguration);

    /// <summary>It was good, and isn't any more.</summary>
    public void ForgetLastGood()
    {
        if (LastGoodButOne < LastGood)
        {
            Application.Preferences.Set(LastSuccessful, LastGoodButOne);
        }
        else
        {
            Application.Preferences.Delete(LastSuccessful);
        }
    }

    private static string AttemptsOf(int version) => $"FETCHABLES_CONTENT_INSTALL_ATTEMPTS_{Owner}_{version}";
}
