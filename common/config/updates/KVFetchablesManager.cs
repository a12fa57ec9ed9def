using Korvelin.Configuration;
using Korvelin.FetchableAssets;

namespace Rackmoor;

/// <summary>
/// Decides which version of the content the game plays. A new one is tried, and when it can't be played the last good one comes
/// back, or what came with the build.
/// </summary>
public sealed class KVFetchablesManager(KVFetchablesProjectSpecificSettings settings)
{
    private const string logPrefix = "[KVFetchablesManager]: ";

    private readonly ContentVersionRecords records = new(settings);
    private Task<ContentDownloadOperationResult?> lastVersion = Task.FromResult<ContentDownloadOperationResult?>(null);
    private string lastTrouble = "";
    private bool hasLeftovers;

    /// <summary>The version in place came from a server.</summary>
    public static bool PlaysFetchedContent => KVFetchables.CurrentContentVersion != -1 && KVFetchables.CurrentContentVersion != KVFetchables.BundledContentVersion;

    /// <summary>This one has shown its faults. It stays in place until the player has left what he is in.</summary>
    public int GivenUp { get; private set; } = -1;

    private static KVFetchablesImpl Versions => KVFetchables.Instance;

    /// <summary>Looks for the version with which the game was played last, on the disk alone, while the first picture is being made.</summary>
    public void LookForLastVersion(IGlobalFetchablesListener listener)
    {
        var environments = (EnvironmentVariable)BuildEnvironmentRouter.Instance;
        Versions.Initialize(environments.Settings.CreateContext(), listener);
        lastVersion = FindLastVersion();
        environments.OnEnvironmentChangedEvent += _ => ChangeEnvironment(environments.Settings.CreateContext()).ReportErrors(this);
    }

    /// <summary>Puts that version in place.</summary>
    public async Task InitializeAsync()
    {
        var found = await lastVersion;
        if (BootstrapSettings.IsDevelopmentBuild() && Versions.Settings is { WaitForDebugIpInput: true, DataStorageEndpoint: { Length: > 0 } suggested })
        {
            await ConnectToLocalServer(await ContentServerBox.Ask(suggested));
            found = await lastVersion;
        }

        if (found is not null && !await ShowsOwnFolder())
        {
            await Install(found);
        }
    }

    /// <summary>What was fetched whole before, and still waits. Null: nothing.</summary>
    public async Task<ContentDownloadOperationResult?> FindFetchedContent() =>
        records.Fetched is var version && version != KVFetchables.CurrentContentVersion && IsWanted(version) && !await ShowsOwnFolder() ? await FindOnDisk(version) : null;

    /// <summary>What waits lies on the disk until the next one comes, but no start puts it in place.</summary>
    public void ForgetFetchedContent()
    {
        if (records.Fetched != -1)
        {
            records.Fetched = -1;
        }
    }

    /// <summary>Null when there is nothing to fetch, or it can't be fetched now.</summary>
    public async Task<ContentDownloadOperationResult?> DownloadCatalog(int version)
    {
        if (version == KVFetchables.CurrentContentVersion && !Versions.HasLostFiles)
        {
            Log($"Nothing new to download. The current content version is the same as the latest ({version})");
            return null;
        }

        if (version < KVFetchables.BundledContentVersion)
        {
            Log($"Version {version} is older than this build, and may lack what it needs.");
            return null;
        }

        if (records.HasReachedMaximumInstallAttempts(version))
        {
            Log($"The content version \"{version}\" has been marked as corrupt in previous runs with the current application binary version \"{CatalogCache.ApplicationVersion}\". Skipping this content version.");
            return null;
        }

        try
        {
            var result = version == KVFetchables.BundledContentVersion ? new(version) : await Versions.DownloadCatalogContentAsync(version);
            records.Fetched = version == KVFetchables.CurrentContentVersion ? -1 : version;
            lastTrouble = "";
            Log($"Version {version} is here: {result.Count} files with {result.Size} bytes were missing.");
            return result;
        }
        catch (Exception e)
        {
            // The next answer of the server is news again.
            Versions.RemoteCatalogWatcher?.Forget();
            if (lastTrouble != e.Message)
            {
                LogWarning($"Version {version} can't be fetched: {e.Message}");
            }

            lastTrouble = e.Message;
            return null;
        }
    }

    /// <summary>Puts a fetched version in place and reads all tables anew. If that fails, the game is as it was.</summary>
    public async Task InstallCatalogAndReloadConfiguration(ContentDownloadOperationResult result)
    {
        records.Fetched = -1;
        if (result.ContentCatalogData is { } catalogue && !CheckConfigurationKeys(catalogue))
        {
            records.SaveCorruptContentVersion(result.Version);
            LogWarning($"The content version \"{result.Version}\" with the current application binary version \"{CatalogCache.ApplicationVersion}\" has been marked as CORRUPT.");
            return;
        }

        Log("Installing new content...");
        try
        {
            await Install(result);
            await ConfigurationService.ReloadAllAsync();
        }
        catch (Exception e) when (KVFetchables.CurrentContentVersion == result.Version)
        {
            LogWarning($"Failed to preload configuration files from content version \"{result.Version}\": {e.Message}");
            await RestoreLastConfigurationAppliedSuccessfully();
        }
    }

    /// <summary>The version in place can't be played: the last good one takes over, or what came with the build.</summary>
    public async Task RestoreLastConfigurationAppliedSuccessfully()
    {
        var failed = KVFetchables.CurrentContentVersion;
        if (failed == records.LastGood)
        {
            records.ForgetLastGood();
            await records.RegisterContentInstallAttempt(failed);
        }

        if (Versions.HasLostFiles)
        {
            // It may be good again once they are fetched.
            Versions.RemoteCatalogWatcher?.Forget();
        }

        var target = records.LastGood;
        Log($"Initiating configuration restore.. From content version \"{failed}\" to \"{target}\"");
        Versions.InstallContentCatalog((await FindOnDisk(target))?.ContentCatalogData);
        await ConfigurationService.ReloadAllAsync();
        Log($"Configuration restored successfully to version \"{KVFetchables.CurrentContentVersion}\"");
    }

    /// <summary>Something of the version in place can't be played, though the map has stood with it: nobody will try it again.</summary>
    /// <returns>What is to take its place.</returns>
    public async Task<ContentDownloadOperationResult> GiveUpVersionInPlace()
    {
        GivenUp = KVFetchables.CurrentContentVersion;
        if (GivenUp == records.LastGood)
        {
            records.ForgetLastGood();
        }

        records.SaveCorruptContentVersion(GivenUp);
        LogWarning($"The content version \"{GivenUp}\" can't be played, and has been marked as CORRUPT.");
        return await FindOnDisk(records.LastGood) ?? new(KVFetchables.BundledContentVersion);
    }

    /// <summary>The map has stood with the version in place: it is good.</summary>
    public void KeepVersionInPlace()
    {
        var version = KVFetchables.CurrentContentVersion;
        if (version == GivenUp)
        {
            return;
        }

        if (records.LastGood != version || records.GetContentInstallAttempts(version) > 0)
        {
            records.SaveSuccessfullyAppliedContentVersion(version);
            hasLeftovers = true;
        }
    }

    /// <summary>Frees the disk of versions that nobody needs any more. Nothing must be fetched meanwhile.</summary>
    public async Task DeleteLeftovers()
    {
        if (!hasLeftovers)
        {
            return;
        }

        hasLeftovers = false;
        try
        {
            await Versions.DeleteOthers(KVFetchables.CurrentContentVersion, records.LastGood, records.LastGoodButOne, records.Fetched);
        }
        catch (Exception e) when (e.IsDiskRefusal())
        {
            LogWarning($"Old versions can't be deleted: {e.Message}");
        }
    }

    /// <summary>Every table must have its file.</summary>
    private static bool CheckConfigurationKeys(ContentCatalogData catalogue) =>
        TableRuntimeInfo.AllTablesRuntimeInfo.Where(table => table.IsCompatible).All(table => catalogue.Files.ContainsKey($"{FetchablesReader.BasePath}/{table.FileName}"));

    private static Task<ContentDownloadOperationResult?> FindOnDisk(int version) => Application.Workers.Run(() => Find(version));

    /// <summary>Null when the version isn't whole. The one that came with the build always is.</summary>
    private static ContentDownloadOperationResult? Find(int version) =>
        version <= KVFetchables.BundledContentVersion ? new(KVFetchables.BundledContentVersion)
        : Versions.Find(version) is { } catalogue ? new(version, catalogue)
        : null;

    private static void Log(string message) => Application.Log.Message(logPrefix + message);

    private static void LogWarning(string message) => Application.Log.Warning(logPrefix + message);

    /// <summary>A developer works on the content, and no server on his machine hands out any: what he once fetched would hide his edits.</summary>
    private static async Task<bool> ShowsOwnFolder() =>
        BootstrapSettings.IsDevelopmentBuild() && (Versions.RemoteCatalogWatcher is not { } watcher || (Versions.IsServerLocal && !await watcher.HasVersions()));

    private bool IsWanted(int version) => version >= KVFetchables.BundledContentVersion && !records.HasReachedMaximumInstallAttempts(version);

    private async Task ConnectToLocalServer(string address)
    {
        var environment = Versions.Environment;
        try
        {
            using var answer = await SharedHttp.CreateClient(address, TimeSpan.FromSeconds(3)).SendAsync(HttpMethod.Get, "");
            answer.EnsureSuccessStatusCode();
            environment.DataStorageEndpoint = address;
            Versions.SetEnvironment(environment);
            lastVersion = FindLastVersion();
        }
        catch (Exception e) when (e is HttpRequestException or TimeoutException or UriFormatException)
        {
            LogWarning($"Failed to connect to local server \"{address}\"! Reverting to previous data storage endpoint : \"{environment.DataStorageEndpoint}\"!Exception:\n {e.Message}");
        }
    }

    private async Task ChangeEnvironment(EnvironmentContext environment)
    {
        Versions.SetEnvironment(environment);
        lastVersion = FindLastVersion();
        await InitializeAsync();
    }

    /// <summary>Null when that is the one that came with the build: it is in place already.</summary>
    private Task<ContentDownloadOperationResult?> FindLastVersion()
    {
        var candidates = new[] { Versions.LatestUsedVersion, records.LastGood }.TakeWhile(version => version > KVFetchables.BundledContentVersion).Where(IsWanted).Distinct().ToArray();
        return Application.Workers.Run(() =>
        {
            // Here nobody waits for the file.
            _ = Versions.Settings;
            return candidates.Select(Find).FirstOrDefault(found => found is not null);
        });
    }

    private async Task Install(ContentDownloadOperationResult version)
    {
        if (version.Version != records.LastGood)
        {
            await records.RegisterContentInstallAttempt(version.Version);
        }

        Versions.InstallContentCatalog(version.ContentCatalogData);
    }
}
