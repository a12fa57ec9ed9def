/*
 * Sorts each address by IsOfTheBuild and sends it either to the shipped files or to the catalogue,
 * whose entry tells the bundle folder what to read. Exists, List and Open share this one rule, so
 * they agree on where a file comes from.
 */
namespace Korvelin.FetchableAssets;

/// <summary>The files of a fetched version. Each is checked when it is read. What belongs to the build comes from there.</summary>
internal sealed class InstalledFiles(ContentCatalogData catalogue, BundleFolder bundles, IContentFiles shipped) : IContentFiles
{
    /// <summary>
    /// Without this filter, a catalogue entry such as fonts/a.ttf could be listed twice, since List
    /// adds the shipped ones itself.
    /// </summary>
    private readonly string[] addresses = [.. catalogue.Files.Keys.Where(address => !IsOfTheBuild(address))];

    /// <summary>These are never fetched.</summary>
    public static bool IsOfTheBuild(string address) =>
        address.StartsWith("fonts/", StringComparison.Ordinal) || address.StartsWith("licences/", StringComparison.Ordinal) || address is "version.txt" or "reports.json" or KVFetchablesRuntimeSettings.FileName;

    public bool Exists(string address) => IsOfTheBuild(address) ? shipped.Exists(address) : catalogue.Files.ContainsKey(address);

    public IReadOnlyList<string> List(string below)
    {
        // With the slash, "ui" and "ui/" both find ui/a.png, but not uix/a.png.
        var start = below.Length == 0 ? "" : $"{below.TrimEnd('/')}/";
        return [.. addresses.Where(address => address.StartsWith(start, StringComparison.Ordinal)).Concat(shipped.List(below).Where(IsOfTheBuild)).Order(StringComparer.Ordinal)];
    }

    public Stream Open(string address)
    {
        if (IsOfTheBuild(address))
        {
            return shipped.Open(address);
        }

        try
        {
            return catalogue.Files.TryGetValue(address, out var bundle)
                ? new MemoryStream(bundles.Read(bundle), writable: false)
                : throw new ContentException(address, $"it is not in version {catalogue.Version}");
        }
        catch (Exception e) when (e is InvalidDataException || e.IsDiskRefusal())
        {
            // A damaged or unreadable bundle reaches the caller as a ContentException that carries
            // the address.
            throw new ContentException(address, e.Message, e);
        }
    }
}
