/*
 * Finds the first cue whose product id equals the asset name and passes its sprite on to be shown.
 */
namespace Rackmoor;

/// <summary>Shows a cue, by its product.</summary>
public sealed class CueAssetComponent : AssetComponent
{
    protected override Task<Sprite?> LoadAsset(string name)
    {
        Sprite? loaded = null;
        CuesData.Instance.Items.FirstOrDefault(cue => cue.CueProductId == name)?.LoadSpriteAsync(sprite => loaded = sprite);
        return Task.FromResult(loaded);
    }
}
