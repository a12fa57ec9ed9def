using Korvelin.FetchableAssets;

namespace Korvelin.PromoSystem;

/// <summary>Shows a picture of the content.</summary>
public sealed class SpriteAssetComponent : AssetComponent
{
    protected override Task<Sprite?> LoadSprite(string name) => KVFetchables.LoadAssetAsync<Sprite>(name).Task;
}
