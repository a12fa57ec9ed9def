namespace Korvelin.PromoSystem;

/// <summary>Chooses how the image beside it is drawn.</summary>
public sealed class ImageMaterialAssetComponent : AssetComponent<Material>
{
    /// <summary>By the names that offers use.</summary>
    public required IReadOnlyDictionary<string, Material> Materials { get; init; }

    protected override Task<Material?> LoadAsset(string name) => Task.FromResult(Materials.GetValueOrDefault(name));

    protected override void Show(Material asset) => GetComponent<Image>()!.Material = asset;
}
