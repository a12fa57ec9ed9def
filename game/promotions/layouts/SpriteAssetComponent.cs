/*
 * Loads sprites through the delivery delegate and remembers the names it asked for, so that
 * OnDestroy can unload them.
 */
namespace Korvelin.PromoSystem;

/// <summary>Shows a picture of the content.</summary>
public sealed class SpriteAssetComponent : AssetComponent
{
    private readonly List<string> dataToUnload = [];

    protected override async Task<Sprite?> LoadAsset(string name)
    {
        // Noted before the await, so that OnDestroy also knows of a load still under way.
        dataToUnload.Add(name);
        return await PromoManager.DeliveryDelegate.LoadGameAsset<Sprite>(name);
    }

    protected override void OnDestroy() => dataToUnload.ForEach(PromoManager.DeliveryDelegate.UnloadGameAsset);
}
