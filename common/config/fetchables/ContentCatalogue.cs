/*
 * Lists the content once, when it is built, and files each location under several keys, so that
 * Find is a single lookup.
 */
namespace Korvelin.FetchableAssets;

/// <summary>Knows which content files answer to a key.</summary>
internal sealed class ContentCatalogue
{
    /// <summary>
    /// Case doesn't matter in keys. Files that share a key stay in the order of the listing, and
    /// loading by key takes the first of the wanted type.
    /// </summary>
    private readonly Dictionary<string, List<ContentLocation>> locations = new(StringComparer.OrdinalIgnoreCase);

    public ContentCatalogue(Content content)
    {
        foreach (var address in content.List(""))
        {
            var location = new ContentLocation(address);
            Add(address, location);
            Add(location.Name, location);
            // "ui/icons/star.png" is found by "ui" and by "icons", but not by "ui/icons".
            foreach (var folder in address.Split('/')[..^1])
            {
                Add(folder, location);
            }
        }
    }

    public IReadOnlyList<ContentLocation> Find(string key) => locations.GetValueOrDefault(key) ?? [];

    private void Add(string key, ContentLocation location)
    {
        if (!locations.TryGetValue(key, out var already))
        {
            locations[key] = already = [];
        }

        already.Add(location);
    }
}
