using System.Text;
using Korvelin.Configuration;
using Korvelin.FetchableAssets;
using Korvelin.Rackmoor.TimeManagement;

namespace Rackmoor;

/// <summary>
/// Keeps the content up to date while the game is played: it asks for a new version, fetches it in the background from the moment
/// the map stands, and puts it in place when it is told to.
/// </summary>
public sealed class KVFetchablesController : DataAsset, IGlobalFetchablesListener
{
    public readonly KVFetchablesProjectSpecificSettings settings = new();

    /// <summary>A version is whole on this machine, and waits.</summary>
    public readonly BoolVariable pendingUpdatesReadyToInstall = new();

    public readonly ScriptableEvent installPendingUpdatesEvent = new();

    /// <summary>What has happened, for developers.</summary>
    public readonly StringVariable kvFetchablesDebugLog = new();

    private readonly StringBuilder log = new();
    private KVFetchablesManager? manager;
    private ContentDownloadOperationResult? fetched;
    private int newestVersion = -1;
    private int wantedVersion = -1;
    private bool hasMapStood;
    private bool isBusy;

    /// <summary>Ends when the version that was to be put in place is, or the game is as it was before.</summary>
    public Task Installing { get; private set; } = Task.CompletedTask;

    private static RemoteCatalogWatcher? Watcher => KVFetchables.Instance.RemoteCatalogWatcher;

    private static IntVariable ContentBuildNumber => ((EnvironmentVariable)BuildEnvironmentRouter.Instance).contentBuildNumber;

    /// <summary>Without this the game has the content of its build, and asks for no other.</summary>
    public void Begin()
    {
        manager = new(settings);
        manager.LookForLastVersion(this);
        installPendingUpdatesEvent.OnTriggered += InstallPendingUpdates;
    }

    /// <summary>Puts the content in place with which the player played last.</summary>
    public async Task InitializeAsync()
    {
        if (manager is not null)
        {
            StateMachine.SubscribeToStateEvent(StateIdentifier.DownloadFailedState, StateEventType.OnWillEnter, _ => OnContentFailed());
            TimeService.Instance.OnTimeInformationTypeChangedEvent += OnTimeRead;
            await manager.InitializeAsync();
            Offer(await manager.FindFetchedContent());
        }
    }

    /// <summary>Nobody waits for the answer. A server on the own machine is asked again and again: somebody works on the content.</summary>
    public void CheckForUpdates()
    {
        if (manager is not null && KVFetchables.Instance.IsServerLocal)
        {
            Watcher?.StartCheckingForUpdates();
        }
        else if (manager is not null)
        {
            Watcher?.CheckForNewContentVersion().ReportErrors(this);
        }
    }

    /// <summary>The player sees the map: the version in place is good, and there is time to fetch the next one.</summary>
    public void OnMapStood()
    {
        if (manager is not null)
        {
            hasMapStood = true;
            manager.KeepVersionInPlace();
            Work().ReportErrors(this);
        }
    }

    /// <summary>The start has failed. If that may be due to fetched content, older content takes its place.</summary>
    /// <returns>False when the game plays what came with the build.</returns>
    public async Task<bool> GoBack()
    {
        if (manager is null || !KVFetchablesManager.PlaysFetchedContent)
        {
            return false;
        }

        try
        {
            await manager.RestoreLastConfigurationAppliedSuccessfully();
        }
        catch (TableLoadingException e)
        {
            // It will show again, and then it is no longer due to fetched content.
            Application.Log.Warning(e.Message);
        }

        return true;
    }

    public void OnInitialized(int currentContentVersion) => ContentBuildNumber.Value = currentContentVersion;

    public void OnStartedCheckingForUpdates()
    {
    }

    public void OnFinishedCheckingForUpdates(bool newContentAvailable, int newContentVersion)
    {
        newestVersion = newContentVersion == -1 ? newestVersion : newContentVersion;
        if (newContentAvailable)
        {
            Log($"Version {newContentVersion} is out");
            wantedVersion = newContentVersion;
            Work().ReportErrors(this);
        }
        else if (newContentVersion == KVFetchables.CurrentContentVersion && newContentVersion != manager!.GivenUp)
        {
            // What waits was taken back.
            Offer(null);
            manager!.ForgetFetchedContent();
        }

        if (!newContentAvailable && newContentVersion != -1 && KVFetchablesManager.PlaysFetchedContent && KVFetchables.Instance.HasLostFiles)
        {
            wantedVersion = KVFetchables.CurrentContentVersion;
            Work().ReportErrors(this);
        }
    }

    public void OnDownloadProgress(int newContentVersion, string downloadedAsset, float progression) => LogTemp($"{progression:P0} {downloadedAsset}");

    public void OnContentDownloadFinished(ContentDownloadOperationResult result) => Log($"Version {result.Version} is fetched: {result.Count} files, {result.Size} bytes");

    public void OnNewContentInstalled(int installedContentVersion)
    {
        ContentBuildNumber.Value = installedContentVersion;
        Log($"Version {installedContentVersion} is in place");
    }

    protected override void OnWake() => Application.Assets.LoadAll(this);

    private void InstallPendingUpdates()
    {
        if (fetched is { } result)
        {
            Offer(null);
            Installing = manager!.InstallCatalogAndReloadConfiguration(result);
        }
    }

    /// <summary>A match, the map or a tour can't be shown. If fetched content is in place, it is to blame, and what was there before waits for the player to go on.</summary>
    private void OnContentFailed()
    {
        // What was lost on this machine is fetched again.
        if (KVFetchablesManager.PlaysFetchedContent && manager!.GivenUp != KVFetchables.CurrentContentVersion && !KVFetchables.Instance.HasLostFiles)
        {
            GoBackLater().ReportErrors(this);
        }

        async Task GoBackLater() => Offer(await manager.GiveUpVersionInPlace());
    }

    /// <summary>The server is there: it may not have been when the game asked for content.</summary>
    private void OnTimeRead()
    {
        if (TimeService.Instance.IsServerThere && Watcher is { IsUnanswered: true } watcher)
        {
            watcher.CheckForNewContentVersion().ReportErrors(this);
        }
    }

    private void Offer(ContentDownloadOperationResult? result)
    {
        fetched = result;
        pendingUpdatesReadyToInstall.Value = result is not null;
    }

    /// <summary>One thing at a time: what is deleted must not be what is being fetched.</summary>
    private async Task Work()
    {
        if (isBusy || !hasMapStood)
        {
            return;
        }

        isBusy = true;
        try
        {
            if (Installing.IsCompleted)
            {
                await manager!.DeleteLeftovers();
            }

            while (wantedVersion != -1)
            {
                var version = wantedVersion;
                wantedVersion = -1;
                if (await manager!.DownloadCatalog(version) is not { } result || result.Version == KVFetchables.CurrentContentVersion)
                {
                    continue;
                }

                if (version == newestVersion)
                {
                    Offer(result);
                }
                else
                {
                    // It was taken back meanwhile, or the next one is out.
                    manager.ForgetFetchedContent();
                }
            }
        }
        finally
        {
            isBusy = false;
        }
    }

    private void Log(string message)
    {
        log.AppendLine(Stamp(message));
        kvFetchablesDebugLog.Value = log.ToString();
    }

    /// <summary>The next line takes its place.</summary>
    private void LogTemp(string message) => kvFetchablesDebugLog.Value = log + Stamp(message);

    private static string Stamp(string message) => $"{Application.Clock.GetLocalNow():mm:ss.fff}: {message}";
}
