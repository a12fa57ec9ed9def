using System.Collections.Concurrent;
using System.Text;
using Korvelin.Persistence;

namespace Korvelin.FetchableAssets;

/// <summary>Fetches a version: its catalogue, and those of its files that are not on this machine. What is whole stays, whatever happens.</summary>
internal sealed class CatalogDownloader(KVFetchablesRuntimeSettings settings, EnvironmentContext environment, Disk disk, BundleFolder bundles, int version)
{
    private const int AtOnce = 8;

    /// <summary>In bytes. The player's saves need it more.</summary>
    private const long SpareRoom = 100 << 20;

    private static readonly TimeSpan LongestSilence = TimeSpan.FromSeconds(15);

    private readonly Lazy<HashSet<string>> shipped = new(() => [.. Application.Content.Shipped.List("")]);
    private readonly ServerClient server = SharedHttp.CreateClient(settings.DynamicLoadPath(environment, version), LongestSilence);

    /// <summary>Gets each file that has come, and how far all are. Runs on the main thread.</summary>
    public Action<string, float>? Progress { get; init; }

    /// <exception cref="Exception">The server is gone or lies, or the disk refuses. Asked again, only the rest is fetched.</exception>
    public Task<ContentDownloadOperationResult> Download() => Application.Workers.Run(async () =>
    {
        var catalogue = CatalogCache.Read(environment, version) ?? ContentCatalogData.Read(await FetchCatalogue(), version);
        var absent = bundles.FindMissing(catalogue).ToHashSet();
        var missing = catalogue.Files.Where(file => absent.Remove(file.Value)).ToArray();
        var size = missing.Sum(file => (long)file.Value.Size);
        if (missing.Length > 0 && disk.GetFreeSpace(CatalogCache.Root) < size + SpareRoom)
        {
            throw new IOException($"There is no room for {size} bytes on the disk.");
        }

        await FetchAll(missing);
        CatalogCache.SaveCatalogToDisk(disk, environment, catalogue);
        return new ContentDownloadOperationResult(version, catalogue, missing.Length, size);
    });

    private async Task<string> FetchCatalogue()
    {
        if (settings.useCompressedRemoteCatalog)
        {
            try
            {
                return CompressedCatalog.Decompress(await Fetch(settings.GetCompressedCatalogRemotePath(environment, version)));
            }
            catch (HttpRequestException e)
            {
                Application.Log.Warning($"Failed to download catalog: {e.Message}");
            }
        }

        return Encoding.UTF8.GetString(await Fetch(settings.GetRemoteCatalogPath(environment, version)));
    }

    private async Task<byte[]> Fetch(string address)
    {
        using var answer = await server.SendAsync(HttpMethod.Get, address);
        return await answer.EnsureSuccessStatusCode().Content.ReadAsByteArrayAsync();
    }

    private async Task FetchAll(KeyValuePair<string, ContentBundle>[] missing)
    {
        var (waiting, done) = (new ConcurrentQueue<KeyValuePair<string, ContentBundle>>(missing), 0);
        await Task.WhenAll(Enumerable.Range(0, AtOnce).Select(_ => FetchNext()));

        async Task FetchNext()
        {
            while (waiting.TryDequeue(out var next))
            {
                try
                {
                    await FetchBundle(next.Key, next.Value);
                }
                catch
                {
                    waiting.Clear();
                    throw;
                }

                var count = Interlocked.Increment(ref done);
                if (count * 100L / missing.Length > (count - 1) * 100L / missing.Length)
                {
                    // No more often: a match may be going on.
                    Application.MainThread.Post(() => Progress?.Invoke(next.Key, (float)count / missing.Length));
                }
            }
        }
    }

    /// <summary>Most files of a new version are those of the build.</summary>
    private async Task FetchBundle(string address, ContentBundle bundle)
    {
        if (shipped.Value.Contains(address) && Application.Content.Shipped.ReadBytes(address) is var bytes && bundle.Fits(bytes))
        {
            bundles.Add(bundle, bytes);
        }
        else if (!await bundles.Add(bundle, file => server.DownloadAsync(bundle.Hash, file, bundle.Size)))
        {
            throw new InvalidDataException($"The server's {address} is not what the catalogue says.");
        }
    }
}
