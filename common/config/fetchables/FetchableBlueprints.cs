namespace Korvelin.FetchableAssets;

/// <summary>The templates that content names, as the prizes of a road do.</summary>
public sealed class FetchableBlueprints : ResourceDataAssetSingleton<FetchableBlueprints>
{
    public Blueprint[] Items { get; set; } = [];

    public Blueprint? Find(string key) => Array.Find(Items, item => item.name == key);
}
