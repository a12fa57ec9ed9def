namespace Korvelin.PromoSystem;

/// <summary>A picture of a card that the offer chooses by its name. The image is beside it.</summary>
public abstract class AssetComponent : ReloadableComponent
{
    public string assetName = "";

    public void SetAssetName(string value) => assetName = value;

    public override async Task<bool> ReloadComponentAsync()
    {
        IsReady = false;
        var wanted = assetName;
        var sprite = await LoadSprite(wanted);

        // By now the card may be gone, or show another offer.
        if (!this.Exists() || wanted != assetName)
        {
            return false;
        }

        if (sprite is not null)
        {
            GetComponent<Image>()!.Sprite = sprite;
        }

        return IsReady = sprite is not null;
    }

    /// <returns>Null when there is none of this name.</returns>
    protected abstract Task<Sprite?> LoadSprite(string name);
}
