namespace Korvelin.Framework.Pooling;

/// <summary>Ties a pooled object to its pool, and tells the object's components what happens to it.</summary>
public sealed class PoolMember(Pool pool) : SceneComponent
{
    private List<IOnPool> onPoolComponents = [];
    private List<IOnSpawn> onSpawnComponents = [];
    private List<IOnDespawn> onDespawnComponents = [];
    private bool destroyInternal;

    public Pool Pool { get; } = pool;

    /// <summary>True until it has been despawned once.</summary>
    public bool IsFirstSpawn { get; private set; } = true;

    public bool IsSpawned { get; private set; }

    /// <summary>Grows each time the object leaves the pool or comes back: who remembers it knows whether it is still the same spawn.</summary>
    internal int Moves { get; set; }

    /// <summary>Finds the listeners, once, and tells them that they belong to a pool.</summary>
    public void Initialize()
    {
        onPoolComponents = Node.GetComponentsInChildren<IOnPool>(includeInactive: true);
        onSpawnComponents = Node.GetComponentsInChildren<IOnSpawn>(includeInactive: true);
        onDespawnComponents = Node.GetComponentsInChildren<IOnDespawn>(includeInactive: true);
        Tell(onPoolComponents, static listener => listener.OnPool());
    }

    public void OnSpawn()
    {
        IsSpawned = true;
        Tell(onSpawnComponents, static listener => listener.OnSpawn());
    }

    public void OnDespawn()
    {
        Tell(onDespawnComponents, static listener => listener.OnDespawn());
        IsFirstSpawn = false;
        IsSpawned = false;
    }

    public void Despawn() => Pool.Despawn(this);

    /// <summary>For the pool, which may destroy what it made.</summary>
    public void DestroyInternal()
    {
        destroyInternal = true;
        Node.Destroy();
    }

    protected override void OnDestroy()
    {
        if (SimplePool.IsApplicationQuiting)
        {
            return;
        }

        SimplePool.UnregisterPoolMember(this);
        var mayGo = destroyInternal || Pool.AllowDestroying || !Pool.Persistent;
        if (!mayGo && !SimplePoolSettings.Instance.AllowDestructionOfPooledItems)
        {
            throw new InvalidOperationException($"Object {Node.name} been destroyed while is still in the pool, use SimplePool.Despawn or SimplePool.DestroyPool instead");
        }
    }

    private static void Tell<T>(List<T> listeners, Action<T> news)
    {
        foreach (var listener in listeners)
        {
            if (listener.Exists())
            {
                news(listener);
            }
        }
    }
}
