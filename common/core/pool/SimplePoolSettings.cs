namespace Korvelin.Framework.Pooling;

/// <summary>The defaults of all pools, and what they allow.</summary>
public sealed class SimplePoolSettings : ResourceDataAssetSingleton<SimplePoolSettings>
{
    /// <summary>How many copies a pool starts with when nobody says a number.</summary>
    public int defaultPoolSize = 3;

    public bool despawnOnSceneUnload;

    /// <summary>Copies may be destroyed instead of despawned, from any pool.</summary>
    public bool allowDestructionOfPooledItems;

    public int DefaultPoolSize => defaultPoolSize;

    public bool DespawnOnSceneUnload => despawnOnSceneUnload;

    public bool AllowDestructionOfPooledItems => allowDestructionOfPooledItems;

    public void SetDefaultPoolSize(int size) => defaultPoolSize = size;

    public void SetDespawnOnSceneUnload(bool despawn) => despawnOnSceneUnload = despawn;
}
