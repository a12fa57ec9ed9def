namespace Korvelin.FetchableAssets;

/// <summary>The pictures that content names and that no file holds: the game paints them.</summary>
public sealed class FetchableSprites : ResourceDataAssetSingleton<FetchableSprites>
{
    public Sprite[] Items { get; set; } = [];

    public Sprite? Find(string key) => Array.Find(Items, item => item.name == key);
}
