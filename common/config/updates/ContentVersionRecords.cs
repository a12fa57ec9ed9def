using Korvelin.FetchableAssets;

namespace Rackmoor;

/// <summary>Remembers on this machine which versions this build could play. A new one is on trial until the map has stood with it.</summary>
internal sealed class ContentVersionRecords(KVFetchablesProjectSpecificSettings settings)
{
    private static readonly string lastSuccessful = $"FETCHABLES_LATEST_CONTENT_VERSION_{CatalogCache.ApplicationVersion}";
    private static readonly string beforeSuccessful = $"FETCHABLES_PREVIOUS_CONTENT_VERSION_{CatalogCache.ApplicationVersion}";
    private static readonly string fetched = $"FETCHABLES_FETCHED_CONTENT_VERSION_{CatalogCache.ApplicationVersion}";

    /// <summary>The last one with which the map has stood; else the one that came with the build.</summary>
    public int LastGood => Application.Preferences.GetInt(lastSuccessful, KVFetchables.BundledContentVersion);

    /// <summary>The good one before it, if the last one shows its faults late.</summary>
    public int LastGoodButOne => Application.Preferences.GetInt(beforeSuccessful, KVFetchables.BundledContentVersion);

    /// <summary>It lies whole on the disk and waits to be put in place. -1: none.</summary>
    public int Fetched
    {
        get => Application.Preferences.GetInt(fetched, -1);
        set => Application.Preferences.Set(fetched, value);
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
            Application.Preferences.Set(beforeSuccessful, LastGood);
        }

        Application.Preferences.Set(lastSuccessful, version);
    }

    /// <summary>Nobody will try it again.</summary>
    public void SaveCorruptContentVersion(int version) => Application.Preferences.Set(AttemptsOf(version), settings.maxAttemptsToInstallConfiguration);

    /// <summary>It was good, and isn't any more.</summary>
    public void ForgetLastGood()
    {
        if (LastGoodButOne < LastGood)
        {
            Application.Preferences.Set(lastSuccessful, LastGoodButOne);
        }
        else
        {
            Application.Preferences.Delete(lastSuccessful);
        }
    }

    private static string AttemptsOf(int version) => $"FETCHABLES_CONTENT_INSTALL_ATTEMPTS_{CatalogCache.ApplicationVersion}_{version}";
}
