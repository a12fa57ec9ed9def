using System.Collections;

namespace Rackmoor;

/// <summary>Initialises assets, and makes objects that live as long as the game.</summary>
public sealed class LoadAssetsOperation : LoadOperation
{
    public Blueprint[] preloadedBlueprints = [];
    public BootstrapDataAsset[] bootstrapDataAssets = [];

    protected override IEnumerator LoadInternalEnumerator()
    {
        foreach (var asset in bootstrapDataAssets)
        {
            Load(asset).Initialize();
        }

        foreach (var blueprint in preloadedBlueprints)
        {
            blueprint.Create().KeepAcrossLoads();
        }

        yield break;
    }
}
