namespace Korvelin.FetchableAssets;

/// <summary>Hears what becomes of new content, always on the main thread.</summary>
public interface IGlobalFetchablesListener
{
    void OnInitialized(int currentContentVersion);

    void OnStartedCheckingForUpdates();

    /// <param name="newContentAvailable">It is another one than the game plays, and was not told before.</param>
    /// <param name="newContentVersion">What the server has; -1 without an answer.</param>
    void OnFinishedCheckingForUpdates(bool newContentAvailable, int newContentVersion);

    /// <param name="newContentVersion">That is being fetched.</param>
    /// <param name="downloadedAsset">The file that has just come.</param>
    /// <param name="progression">From 0 to 1.</param>
    void OnDownloadProgress(int newContentVersion, string downloadedAsset, float progression);

    void OnContentDownloadFinished(ContentDownloadOperationResult result);

    void OnNewContentInstalled(int installedContentVersion);
}
