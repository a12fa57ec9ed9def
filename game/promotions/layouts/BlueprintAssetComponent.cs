using Korvelin.FetchableAssets;

namespace Korvelin.PromoSystem;

/// <summary>Shows a template within the card. Those that it has shown before come back as they were.</summary>
public sealed class BlueprintAssetComponent : AssetComponent<Blueprint>
{
    private readonly Dictionary<Blueprint, SceneNode> instances = [];

    protected override Task<Blueprint?> LoadAsset(string name) => Task.FromResult(FetchableBlueprints.Instance.Find(name));

    protected override void Show(Blueprint asset)
    {
        if (!instances.ContainsKey(asset))
        {
            instances[asset] = asset.Create(Node);
        }

        foreach (var (template, instance) in instances)
        {
            instance.IsActive = template == asset;
        }
    }
}
