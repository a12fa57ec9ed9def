using System.Globalization;
using System.Net;

namespace Korvelin.FetchableAssets;

/// <summary>Asks a server which version is the newest. Any other number than that of the version in place is news, also a lower one.</summary>
/// <param name="baseLatestUrl">The folder of all versions.</param>
/// <param name="listener">Hears of each question.</param>
public sealed class RemoteCatalogWatcher(string baseLatestUrl, IGlobalFetchablesListener? listener)
{
    private static readonly TimeSpan Timeout = TimeSpan.FromSeconds(2);
    private static readonly TimeSpan Periodicity = TimeSpan.FromSeconds(5);

    private readonly ServerClient server = SharedHttp.CreateClient(baseLatestUrl, Timeout);
    private CancellationTokenSource? catalogChecking;
    private int latestContentVersion = -1;
    private bool isSilent;

    /// <summary>What the last answer said.</summary>
    public bool HasNewCatalog { get; private set; }

    /// <summary>No server has answered the last question.</summary>
    public bool IsUnanswered { get; private set; }

    public async Task CheckForNewContentVersion()
    {
        IsUnanswered = false;
        listener?.OnStartedCheckingForUpdates();
        var latest = await GetLatestVersionAsync();
        HasNewCatalog = latest != -1 && latest != latestContentVersion && latest != KVFetchables.CurrentContentVersion;
        latestContentVersion = latest;
        listener?.OnFinishedCheckingForUpdates(HasNewCatalog, latest);
    }

    /// <summary>The server answers, and something was published there.</summary>
    public async Task<bool> HasVersions() => await GetLatestVersionAsync() != -1;

    /// <summary>The next answer is news again, also when it stays the same.</summary>
    public void Forget() => latestContentVersion = -1;

    public void StartCheckingForUpdates()
    {
        CancelCheckingUpdateTask();
        catalogChecking = new();
        CheckForUpdates(catalogChecking.Token).ReportErrors(this);
    }

    public void CancelCheckingUpdateTask()
    {
        catalogChecking?.Cancel();
        catalogChecking = null;
    }

    private async Task CheckForUpdates(CancellationToken end)
    {
        while (!end.IsCancellationRequested)
        {
            await CheckForNewContentVersion();
            await Task.Delay(Periodicity, Application.Clock, end).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ContinueOnCapturedContext);
        }
    }

    /// <summary>-1 without a number. The log tells of it once, until there is one again.</summary>
    private async Task<int> GetLatestVersionAsync()
    {
        try
        {
            var latest = int.Parse(await server.GetTextAsync("latest.txt"), NumberStyles.Integer, CultureInfo.InvariantCulture);
            isSilent = false;
            return latest;
        }
        catch (Exception e)
        {
            if (!isSilent)
            {
                Application.Log.Warning($"[Fetchables] Error when trying to get latest content version from [{baseLatestUrl}]: {e.Message}");
            }

            isSilent = true;
            // Where nothing was published, there is no such file.
            IsUnanswered = e is not HttpRequestException { StatusCode: HttpStatusCode.NotFound };
            return -1;
        }
    }
}
