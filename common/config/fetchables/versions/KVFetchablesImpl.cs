using System.Globalization;
using Korvelin.Persistence;

namespace Korvelin.FetchableAssets;

/// <summary>Knows the versions of the content, and which one is in place. It decides nothing by itself.</summary>
public sealed class KVFetchablesImpl
{
    private readonly Disk disk;
    private readonly BundleFolder bundles;
    private readonly Lazy<KVFetchablesRuntimeSettings> settings = new(KVFetchablesRuntimeSettings.Load);
    private EnvironmentContext? environment;
    private IGlobalFetchablesListener? listener;

    internal KVFetchablesImpl(Disk disk) => (this.disk, bundles) = (disk, new(disk));

    /// <summary>-1 as long as nobody has asked for versions: then the game has what came with the build.</summary>
    public int CurrentContentVersion { get; private set; } = -1;

    /// <summary>Any thread may ask.</summary>
    public KVFetchablesRuntimeSettings Settings => settings.Value;

    public EnvironmentContext Environment => environment ?? throw new FetchablesNotInitializedException();

    /// <summary>The version that came with the build.</summary>
    public int BundledContentVersion => Environment.RuntimeProfile.contentVersion;

    /// <summary>Null where there is no server.</summary>
    public RemoteCatalogWatcher? RemoteCatalogWatcher { get; private set; }

    /// <summary>The one that was put in place last, in this run of the game or one before.</summary>
    public int LatestUsedVersion => CatalogCache.GetLatestUsedCatalogVersion(Environment);

    /// <summary>The server runs on this machine, so somebody works on the content.</summary>
    public bool IsServerLocal => Uri.TryCreate(Environment.DataStorageEndpoint, UriKind.Absolute, out var server) && server.IsLoopback;

    /// <summary>A file of the version in place was damaged, and is missing now.</summary>
    public bool HasLostFiles => bundles.HasLostSome;

    public void Initialize(EnvironmentContext newEnvironment, IGlobalFetchablesListener eventListener)
    {
        listener = eventListener;
        SetEnvironment(newEnvironment);
        listener.OnInitialized(CurrentContentVersion);
    }

    /// <summary>Puts the shipped version in place, and asks the servers of this environment from now on.</summary>
    public void SetEnvironment(EnvironmentContext newEnvironment)
    {
        environment = newEnvironment;
        environment.RuntimeProfile.contentVersion = ReadNumberOfBuild();
        RemoteCatalogWatcher?.CancelCheckingUpdateTask();
        RemoteCatalogWatcher = environment.DataStorageEndpoint.Length > 0 ? new(KVFetchablesRuntimeSettings.DefaultGenerationPath(environment), listener) : null;
        Replace(Application.Content.Shipped, BundledContentVersion);
    }

    /// <summary>Null when it isn't whole on this machine. May run on any thread.</summary>
    public ContentCatalogData? Find(int version) =>
        CatalogCache.Read(Environment, version) is { } catalogue && bundles.FindMissing(catalogue).Count == 0 ? catalogue : null;

    /// <summary>From now on the game reads this version. Null: the shipped one.</summary>
    public void InstallContentCatalog(ContentCatalogData? catalogue)
    {
        var version = catalogue?.Version ?? BundledContentVersion;
        Replace(catalogue is null ? Application.Content.Shipped : new InstalledFiles(catalogue, bundles, Application.Content.Shipped), version);
        CatalogCache.SetLatestUsedCatalogVersion(Environment, version);
        listener?.OnNewContentInstalled(version);
    }

    /// <inheritdoc cref="CatalogDownloader.Download"/>
    public async Task<ContentDownloadOperationResult> DownloadCatalogContentAsync(int catalogVersion)
    {
        var downloader = new CatalogDownloader(Settings, Environment, disk, bundles, catalogVersion)
        {
            Progress = (asset, share) => listener?.OnDownloadProgress(catalogVersion, asset, share),
        };
        var result = await downloader.Download();
        bundles.HasLostSome = false;
        listener?.OnContentDownloadFinished(result);
        return result;
    }

    /// <summary>Frees the disk of all that these versions don't need.</summary>
    public Task DeleteOthers(params int[] versions) => Application.Workers.Run(() =>
    {
        var needed = versions.Select(version => CatalogCache.Read(Environment, version)).OfType<ContentCatalogData>().ToArray();
        CatalogCache.DeleteOthers(disk, Environment, needed);
        bundles.DeleteOthers(needed);
    });

    /// <summary>0 when it is lost: then any version counts as newer.</summary>
    private static int ReadNumberOfBuild()
    {
        const string address = "version.txt";
        try
        {
            using var file = new StreamReader(Application.Content.Shipped.Open(address));
            return int.TryParse(file.ReadToEnd(), CultureInfo.InvariantCulture, out var number) ? number : throw new ContentException(address, "it holds no number");
        }
        catch (ContentException e)
        {
            Application.Content.ReportBroken(e);
            return 0;
        }
    }

    private void Replace(IContentFiles files, int version)
    {
        CurrentContentVersion = version;
        if (Application.Content.Files != files)
        {
            Application.Content.Replace(files);
        }
    }
}

public sealed class FetchablesNotInitializedException() : Exception("Please Initialize KVFetchables Before Any API Calls");
