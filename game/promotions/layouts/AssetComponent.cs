namespace Korvelin.PromoSystem;

/// <summary>Something on a card that the offer chooses by its name.</summary>
public abstract class AssetComponent<T> : ReloadableComponent, INamedAsset where T : class
{
    public string assetName = "";

    public void SetAssetName(string value) => assetName = value;

    public override async Task<bool> ReloadComponentAsync()
    {
        IsReady = false;
        var wanted = assetName;
        var asset = await LoadAsset(wanted);

        // By now the card may be gone, or show another offer.
        if (!this.Exists() || wanted != assetName)
        {
            return false;
        }

        if (asset is not null)
        {
            Show(asset);
        }

        return IsReady = asset is not null;
    }

    /// <returns>Null when there is none of this name.</returns>
    protected abstract Task<T?> LoadAsset(string name);

    protected abstract void Show(T asset);
}

/// <summary>A picture. The image is beside it.</summary>
public abstract class AssetComponent : AssetComponent<Sprite>
{
    protected override void Show(Sprite asset) => GetComponent<Image>()!.Sprite = asset;
}

public interface INamedAsset
{
    void SetAssetName(string value);
}
