using System.Numerics;

namespace Korvelin.Framework.Pooling;

/// <summary>Hands out copies of templates and takes them back for the next use. Each template has a pool of its own.</summary>
public static class SimplePool
{
    private static readonly PerGame<State> state = new(() => new());

    public static bool IsApplicationQuiting => state.Value.isApplicationQuiting;

    public static void Initialize()
    {
        var pools = state.Value;
        if (!pools.parent.Exists())
        {
            pools.parent = SceneNode.Create("SimplePool Objects");
            pools.parent.KeepAcrossLoads();
            ApplicationEvents.Instance?.Quitting += OnApplicationQuiting;
        }
    }

    /// <param name="blueprint">The template.</param>
    /// <param name="quantity">How many copies a new pool starts with.</param>
    /// <param name="scene">A new pool goes with this scene; without one it stays for the whole game.</param>
    /// <param name="allowDestroying">Copies may be destroyed instead of despawned.</param>
    public static Pool GetOrCreatePool(Blueprint blueprint, int? quantity = null, Scene? scene = null, bool allowDestroying = false)
    {
        Initialize();
        if (state.Value.blueprintIDToPool.TryGetValue(blueprint.InstanceId, out var existing))
        {
            return existing;
        }

        var pool = new Pool(blueprint);
        var node = new SceneNode(blueprint.name) { pool };
        if (scene is null)
        {
            node.Enter(state.Value.parent);
        }
        else
        {
            node.Enter();
            Application.Scenes.MoveRoot(node, scene);
            pool.SetScene(scene);
        }

        RegisterPool(blueprint, pool);
        pool.Initialize(quantity ?? SimplePoolSettings.Instance.DefaultPoolSize, allowDestroying);
        return pool;
    }

    public static SceneNode Spawn(Blueprint blueprint, SceneNode? parent = null) => Spawn(blueprint, parent, null, null).Node;

    public static PoolMember Spawn(Blueprint blueprint, SceneNode? parent, Vector3? position, Quaternion? rotation) =>
        GetOrCreatePool(blueprint).Spawn(parent, position, rotation);

    public static T Spawn<T>(Blueprint<T> blueprint, SceneNode? parent = null, Vector3? position = null, Quaternion? rotation = null)
        where T : class
    {
        var node = Spawn((Blueprint)blueprint, parent, position, rotation).Node;
        return node.GetComponent<T>() ?? node.GetComponentInChildren<T>(includeInactive: true)!;
    }

    /// <summary>Gives an object back. One that came from no pool is destroyed.</summary>
    public static void Despawn(SceneNode node)
    {
        if (state.Value.instanceToPoolMember.TryGetValue(node.InstanceId, out var member))
        {
            member.Despawn();
        }
        else
        {
            node.Destroy();
        }
    }

    public static void Despawn<T>(T component) where T : SceneComponent => Despawn(component.Node);

    /// <summary>Makes copies ahead of their use, until the pool holds this many.</summary>
    public static void Preload(Blueprint blueprint, int? quantity = null, Scene? scene = null, bool allowDestroying = false)
    {
        var pool = GetOrCreatePool(blueprint, quantity, scene, allowDestroying);
        pool.AddObjectsToPool((quantity ?? 0) - pool.TotalObjectCount);
    }

    /// <summary>The pool goes with the scene of this component.</summary>
    public static void Preload<T>(Blueprint blueprint, int quantity, T component) where T : SceneComponent =>
        Preload(blueprint, quantity, component.Node.Scene);

    public static void DestroyPool(Blueprint blueprint)
    {
        if (state.Value.blueprintIDToPool.Remove(blueprint.InstanceId, out var pool))
        {
            pool.Destroy();
        }
    }

    public static bool HasPoolForItem(Blueprint blueprint) => state.Value.blueprintIDToPool.ContainsKey(blueprint.InstanceId);

    /// <summary>Takes back what would be lost with the scene.</summary>
    public static void OnBeforeSceneUnload(Scene scene)
    {
        state.Value.sceneUnloadCount++;
        foreach (var pool in state.Value.blueprintIDToPool.Values)
        {
            pool.OnBeforeSceneUnload(scene);
        }
    }

    internal static void RegisterPool(Blueprint blueprint, Pool pool) => state.Value.blueprintIDToPool[blueprint.InstanceId] = pool;

    internal static void UnregisterPool(Pool pool)
    {
        // A new pool may have taken the place since this one was told to go.
        if (state.Value.blueprintIDToPool.GetValueOrDefault(pool.Blueprint.InstanceId) == pool)
        {
            state.Value.blueprintIDToPool.Remove(pool.Blueprint.InstanceId);
        }
    }

    internal static void RegisterPoolMember(PoolMember member) => state.Value.instanceToPoolMember[member.Node.InstanceId] = member;

    internal static void UnregisterPoolMember(PoolMember member)
    {
        state.Value.instanceToPoolMember.Remove(member.Node.InstanceId);
        member.Pool.UnregisterMember(member);
    }

    private static void OnApplicationQuiting()
    {
        state.Value.isApplicationQuiting = true;
        if (SimplePoolSettings.Instance.DespawnOnSceneUnload && state.Value.sceneUnloadCount == 0)
        {
            Debug.LogWarning("OnBeforeSceneUnload has never been called, call SimplePool.OnBeforeSceneUnload before unloading a scene or disable <b>despawnOnSceneUnload</b> on the SimplePool preferences (File -> Preferences -> Simple Pool)");
        }
    }

    private sealed class State
    {
        public readonly Dictionary<int, Pool> blueprintIDToPool = [];
        public readonly Dictionary<int, PoolMember> instanceToPoolMember = new(512);
        public SceneNode? parent;
        public bool isApplicationQuiting;
        public int sceneUnloadCount;
    }
}
