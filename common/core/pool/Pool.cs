using System.Numerics;

namespace Korvelin.Framework.Pooling;

/// <summary>Keeps the copies of one template: those that are out, and those that wait to be used again.</summary>
public sealed class Pool(Blueprint blueprint) : SceneComponent
{
    private readonly List<PoolMember> inactive = [];
    private readonly List<PoolMember> active = [];
    private Scene? scene;
    private int createdAfterInitialSetup;
    private int initialQuantity;
    private int maxQuantity;
    private int nextId = 1;

    public Blueprint Blueprint { get; } = blueprint;

    /// <summary>True for a pool that outlives scenes.</summary>
    public bool Persistent => scene is null;

    public bool AllowDestroying { get; private set; }

    public int TotalObjectCount => inactive.Count + active.Count;

    /// <summary>Makes the first copies. What the template itself says of their number goes first.</summary>
    public void Initialize(int initialQty, bool allowDestroying)
    {
        var settings = Blueprint.GetSetting<PoolSettings>();
        initialQuantity = settings?.PoolSize ?? initialQty;
        maxQuantity = settings?.MaxPoolSize ?? 0;
        AllowDestroying = allowDestroying;
        AddObjectsToPool(initialQuantity);
    }

    public void SetScene(Scene owner) => scene = owner;

    public PoolMember AddObjectToPool()
    {
        var node = Blueprint.Compose();
        var member = new PoolMember(this);
        node.name = $"{Blueprint.name} ({nextId++})";
        node.Add(member);
        // Before it wakes: its hooks may ask for it to be taken back, now or later.
        SimplePool.RegisterPoolMember(member);
        node.Enter(Node);
        node.IsActive = false;
        SetPoolDisplayName();
        member.Initialize();
        inactive.Add(member);
        return member;
    }

    public void AddObjectsToPool(int count)
    {
        for (var i = 0; i < count; i++)
        {
            AddObjectToPool();
        }
    }

    public void SetPoolDisplayName() =>
        Node.name = $"{Blueprint.name} Pool - Size: {nextId} - [{initialQuantity} -> {createdAfterInitialSetup}]";

    /// <summary>Without a parent the object stays below the pool.</summary>
    public PoolMember Spawn(SceneNode? parent = null, Vector3? position = null, Quaternion? rotation = null)
    {
        var member = GetPoolMember();
        if (parent is not null)
        {
            member.Node.SetParent(parent);
        }

        if (position is { } place)
        {
            member.Transform.Position = place;
        }

        if (rotation is { } turn)
        {
            member.Transform.Rotation = turn;
        }

        ReadyPoolMember(member);
        return member;
    }

    /// <summary>Takes an object back. One that is not out, since it came back already, is left alone.</summary>
    public void Despawn(PoolMember member)
    {
        // Before any hook: each of them may despawn the object once more.
        if (!active.Remove(member))
        {
            return;
        }

        member.Moves++;
        member.Node.IsActive = false;
        member.Node.SetParent(Node, keepWorldPlace: false);
        member.OnDespawn();
        inactive.Add(member);
    }

    public void DespawnAll()
    {
        foreach (var member in active.ToArray())
        {
            Despawn(member);
        }
    }

    /// <summary>Saves the objects that would go with the scene.</summary>
    public void OnBeforeSceneUnload(Scene unloading)
    {
        foreach (var member in Enumerable.Reverse(active).Where(member => member.Node.Scene == unloading).ToArray())
        {
            Despawn(member);
        }
    }

    /// <summary>Destroys the pool's object with every copy, wherever it is.</summary>
    public new void Destroy()
    {
        active.ForEach(static member => member.DestroyInternal());
        inactive.ForEach(static member => member.DestroyInternal());
        Node.Destroy();
    }

    public bool UnregisterMember(PoolMember member) => active.Remove(member) || inactive.Remove(member);

    protected override void OnDestroy() => SimplePool.UnregisterPool(this);

    private PoolMember GetPoolMember()
    {
        PoolMember member;
        do
        {
            EnsurePoolIsNotEmpty();
            member = inactive[0];
            inactive.RemoveAt(0);
        }
        while (!member.Exists());

        active.Add(member);
        member.Moves++;
        return member;
    }

    private void EnsurePoolIsNotEmpty()
    {
        if (inactive.Count > 0)
        {
            return;
        }

        if (maxQuantity > 0 && TotalObjectCount >= maxQuantity)
        {
            Despawn(active[0]);
        }
        else
        {
            createdAfterInitialSetup++;
            AddObjectToPool();
        }
    }

    private static void ReadyPoolMember(PoolMember member)
    {
        var spawn = member.Moves;
        member.Node.IsActive = true;
        // Its enabled hook may have sent it back already.
        if (member.Moves == spawn)
        {
            member.OnSpawn();
        }
    }
}
