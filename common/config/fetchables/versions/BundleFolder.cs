using Korvelin.Persistence;

namespace Korvelin.FetchableAssets;

/// <summary>The fetched files of all versions, each named by its hash.</summary>
internal sealed class BundleFolder(Disk disk)
{
    private readonly string folder = Path.Combine(CatalogCache.Root, "bundles");

    /// <summary>One that was read was damaged, and is gone. Any thread sets it.</summary>
    public bool HasLostSome { get; set; }

    /// <summary>Those of a version that are not here. One look at the list: what is in them shows when they are read.</summary>
    public List<ContentBundle> FindMissing(ContentCatalogData catalogue)
    {
        var present = Directory.CreateDirectory(folder).EnumerateFiles().Select(file => file.Name).ToHashSet();
        return [.. catalogue.Files.Values.Distinct().Where(bundle => !present.Contains(bundle.Hash))];
    }

    /// <exception cref="InvalidDataException">It is damaged. Now it is gone, and can be fetched again.</exception>
    public byte[] Read(ContentBundle bundle)
    {
        var bytes = File.Exists(PathOf(bundle)) ? File.ReadAllBytes(PathOf(bundle)) : [];
        if (bundle.Fits(bytes))
        {
            return bytes;
        }

        HasLostSome = true;
        disk.Delete(PathOf(bundle));
        throw new InvalidDataException("it was damaged on this machine");
    }

    /// <summary>The bytes must be the right ones.</summary>
    public void Add(ContentBundle bundle, byte[] bytes)
    {
        disk.Create(Unproven(bundle));
        disk.Fill(Unproven(bundle), bytes);
        disk.Rename(Unproven(bundle), PathOf(bundle));
    }

    /// <returns>False when it brought something else, which is thrown away.</returns>
    public async Task<bool> Add(ContentBundle bundle, Func<string, Task> fetch)
    {
        await fetch(Unproven(bundle));
        var fits = bundle.Fits(File.ReadAllBytes(Unproven(bundle)));
        if (fits)
        {
            disk.Rename(Unproven(bundle), PathOf(bundle));
        }
        else
        {
            disk.Delete(Unproven(bundle));
        }

        return fits;
    }

    public void DeleteOthers(IEnumerable<ContentCatalogData> needed)
    {
        var names = needed.SelectMany(catalogue => catalogue.Files.Values).Select(bundle => bundle.Hash).ToHashSet();
        foreach (var file in Directory.CreateDirectory(folder).EnumerateFiles().Where(file => !names.Contains(file.Name)))
        {
            disk.Delete(file.FullName);
        }
    }

    private string PathOf(ContentBundle bundle) => Path.Combine(folder, bundle.Hash);

    private string Unproven(ContentBundle bundle) => PathOf(bundle) + ".new";
}
