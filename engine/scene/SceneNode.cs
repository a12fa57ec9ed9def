using System.Collections;

namespace Runa;

/// <summary>
/// An object of a scene: a name, a place, components and children. A tree is composed first, with nested initialisers,
/// and sleeps until it enters a scene; then it wakes in child order.
/// </summary>
public sealed class SceneNode : RunaObject, IEnumerable
{
    private readonly List<SceneComponent> components = [];
    private readonly List<SceneNode> children = [];
    private bool isActive = true;

    public SceneNode(string name, Transform? transform = null)
    {
        this.name = name;
        Transform = transform ?? new Transform();
        Transform.Attach(this);
    }

    public string Tag { get; set; } = "Untagged";

    /// <summary>0 to 31: what cameras show and casts find.</summary>
    public int Layer { get; set; }

    public Transform Transform { get; }

    public RectTransform Rect => (RectTransform)Transform;

    public SceneNode? Parent { get; private set; }

    /// <summary>The scene that holds the object, also the one of objects kept across loads; null while it is only composed.</summary>
    public Scene? Scene { get; internal set; }

    public IReadOnlyList<SceneNode> Children => children;

    public IReadOnlyList<SceneComponent> Components => components;

    /// <summary>The object's own switch. Whether it is active in the scene hangs on its parents too.</summary>
    public bool IsActive
    {
        get => isActive;
        set
        {
            if (isActive != value)
            {
                isActive = value;
                if (Scene is not null)
                {
                    Waking.Refresh(this);
                }
            }
        }
    }

    public bool IsActiveInScene => Scene is not null && !IsDestroyed && IsActiveWithParents;

    public string Path => Parent is null ? name : $"{Parent.Path}/{name}";

    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            var siblings = Siblings;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
        }
    }

    private bool IsActiveWithParents => isActive && (Parent is null || Parent.IsActiveWithParents);

    private List<SceneNode> Siblings => Parent?.children ?? Scene?.roots ?? [this];

    /// <summary>Makes an empty object in the active scene.</summary>
    public static SceneNode Create(string name) => new SceneNode(name).Enter();

    /// <summary>Composes a component into the object, or adds one while the game runs; it then wakes at once.</summary>
    public void Add(SceneComponent component)
    {
        component.Attach(this);
        components.Add(component);
        if (Scene is not null)
        {
            Waking.Refresh(this);
        }
    }

    /// <summary>Composes a child into the object.</summary>
    public void Add(SceneNode child) => child.SetParent(this, keepWorldPlace: false);

    public void Add(IEnumerable<SceneNode> more)
    {
        foreach (var child in more)
        {
            Add(child);
        }
    }

    public T AddComponent<T>() where T : SceneComponent, new()
    {
        var component = new T();
        Add(component);
        return component;
    }

    /// <summary>Puts a composed tree into the active scene, or below a parent. It wakes before this returns.</summary>
    public SceneNode Enter(SceneNode? parent = null)
    {
        if (parent is not null)
        {
            SetParent(parent, keepWorldPlace: false);
        }
        else
        {
            Application.Scenes.Enter(this);
        }

        return this;
    }

    public void SetParent(SceneNode? parent, bool keepWorldPlace = true)
    {
        if (parent == Parent && parent is not null)
        {
            return;
        }

        for (var above = parent; above is not null; above = above.Parent)
        {
            if (above == this)
            {
                throw new InvalidOperationException($"{Path} can't move below itself.");
            }
        }

        var (position, rotation) = keepWorldPlace ? (Transform.Position, Transform.Rotation) : default;
        var wasInScene = Scene is not null;
        var scene = parent is null ? Scene : parent.Scene;
        Siblings.Remove(this);
        Parent = parent;
        if (parent is null)
        {
            scene?.roots.Add(this);
        }
        else
        {
            parent.children.Add(this);
        }

        Transform.MarkMoved();
        if (keepWorldPlace)
        {
            Transform.Position = position;
            Transform.Rotation = rotation;
        }

        MoveToScene(scene);
        if (wasInScene)
        {
            TellParentChanged();
        }

        if (parent is { IsDestroyed: true })
        {
            // It goes too: nobody would ever take it away.
            Destroy();
        }
    }

    /// <summary>The whole tree that the object belongs to outlives the scene.</summary>
    public void KeepAcrossLoads() => Application.Scenes.Keep(this);

    /// <summary>Destroys the object and all below it at the end of the frame.</summary>
    public void Destroy() => Application.Scenes.Destroy(this);

    public void DestroyNow() => Application.Scenes.DestroyNow(this);

    public T? GetComponent<T>() where T : class
    {
        foreach (var component in components)
        {
            if (component is T found)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>Depth first, in child order, this object included.</summary>
    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class =>
        GetComponentsInChildren<T>(includeInactive).FirstOrDefault();

    public List<T> GetComponentsInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        Collect(this, IsActiveWithParents);
        return found;

        void Collect(SceneNode node, bool active)
        {
            if (!active && !includeInactive)
            {
                return;
            }

            foreach (var component in node.components)
            {
                if (component is T match)
                {
                    found.Add(match);
                }
            }

            foreach (var child in node.children)
            {
                Collect(child, active && child.isActive);
            }
        }
    }

    /// <summary>The nearest one, from this object upwards.</summary>
    public T? GetComponentInParent<T>() where T : class => GetComponent<T>() ?? Parent?.GetComponentInParent<T>();

    /// <summary>It is this object, or lies somewhere below it.</summary>
    public bool IsWithin(SceneNode other) => this == other || (Parent?.IsWithin(other) ?? false);

    public SceneNode? FindChild(string childName) => children.Find(child => child.name == childName);

    IEnumerator IEnumerable.GetEnumerator() => children.GetEnumerator();

    internal void RefreshComponent(SceneComponent component)
    {
        if (Scene is not null)
        {
            Waking.Refresh(component);
        }
    }

    internal void MoveToScene(Scene? scene)
    {
        var before = Scene;
        if (before != scene)
        {
            Transform.MarkMoved();
            AssignScene(scene);
        }

        // While a tree is being composed, all of it sleeps.
        if (before is not null || scene is not null)
        {
            Waking.Refresh(this);
        }
    }

    internal void Forget(SceneComponent component) => components.Remove(component);

    internal void LeaveParent()
    {
        Siblings.Remove(this);
        Parent = null;
    }

    private void TellParentChanged()
    {
        for (var i = 0; i < components.Count; i++)
        {
            Guard.Run(components[i], static component => component.OnParentChanged());
        }

        for (var i = 0; i < children.Count; i++)
        {
            children[i].TellParentChanged();
        }
    }

    private void AssignScene(Scene? scene)
    {
        Scene = scene;
        foreach (var child in children)
        {
            child.AssignScene(scene);
        }
    }
}
