/*
 * Keeps the open scenes and puts off what would disturb a running frame. Load and Unload queue an
 * action and hand back an operation, and Destroy adds to the doomed list; ApplyChanges and
 * DestroyDoomed carry these out when called. A load first empties the old scenes if the mode asks
 * for it, then composes the new one and moves its roots in, which wakes them, and only then
 * announces it. The kept scene is not in the open list, so closing scenes passes its objects by
 * until CloseAll.
 */
namespace Runa;

/// <summary>
/// The open scenes. Scenes change and objects are destroyed at the frame's end, and every old object is gone before a
/// new one wakes: created, then the loaded event, then started.
/// </summary>
public sealed class Scenes
{
    private readonly List<SceneTemplate> templates = [];
    private readonly List<Scene> open = [];
    private readonly List<(RunaObject Thing, bool Now)> doomed = [];
    private readonly Queue<Action> changes = new();
    private readonly Scene kept = new("KeptAcrossLoads", "") { IsLoaded = true };
    /// <summary>
    /// Set only while LoadNow composes and wakes a scene, so that Enter puts new objects there
    /// although Active may still be the scene before it.
    /// </summary>
    private Scene? waking;

    public event Action<Scene, LoadMode>? Loaded;

    public event Action<Scene>? Unloaded;

    public event Action<Scene?, Scene>? ActiveChanged;

    public Scene? Active { get; private set; }

    public IReadOnlyList<Scene> Open => open;

    public IReadOnlyList<SceneTemplate> Templates => templates;

    /// <summary>The scenes that can be loaded. Their order is their build index.</summary>
    public void Register(SceneTemplate template)
    {
        if (Find(template.Name) is not null)
        {
            throw new ArgumentException($"There are two scenes named {template.Name}.");
        }

        templates.Add(template);
    }

    /// <summary>Loads a scene, by its name or path, at the end of this frame.</summary>
    public SceneOperation Load(string nameOrPath, LoadMode mode = LoadMode.Single)
    {
        var template = Find(nameOrPath) ?? throw new ArgumentException($"There is no scene named {nameOrPath}.");
        var operation = new SceneOperation();
        changes.Enqueue(() => operation.Finish(LoadNow(template, mode)));
        return operation;
    }

    public SceneOperation Unload(Scene scene)
    {
        var operation = new SceneOperation();
        // The operation finishes even if the scene is no longer open, as Close then does nothing;
        // a routine waiting for it goes on.
        changes.Enqueue(() =>
        {
            Close(scene);
            operation.Finish(null);
        });
        return operation;
    }

    public void SetActive(Scene scene)
    {
        var before = Active;
        if (before != scene)
        {
            Active = scene;
            Guard.Run(scene, now => ActiveChanged?.Invoke(before, now));
        }
    }

    /// <summary>Every object of this type that is loaded, scene objects first, then data assets.</summary>
    public IEnumerable<T> FindAll<T>(bool includeInactive = false) where T : class
    {
        // The roots are copied when the caller starts to enumerate, so code between two results
        // may add or remove roots.
        foreach (var root in open.Prepend(kept).SelectMany(scene => scene.roots).ToArray())
        {
            foreach (var found in root.GetComponentsInChildren<T>(includeInactive))
            {
                yield return found;
            }
        }

        foreach (var asset in Application.Assets.All<T>().ToArray())
        {
            yield return asset;
        }
    }

    /// <summary>The first active object of this name.</summary>
    public SceneNode? FindNode(string name) => AllNodes().FirstOrDefault(node => node.name == name);

    internal void Enter(SceneNode root)
    {
        if (root.Parent is not null)
        {
            throw new InvalidOperationException($"{root.Path} has a parent: it can't enter a scene by itself.");
        }

        var scene = waking ?? Active ?? kept;
        // Listed before it wakes, so that its hooks find it among the roots.
        scene.roots.Add(root);
        root.MoveToScene(scene);
    }

    internal void Keep(SceneNode node)
    {
        var root = node;
        while (root.Parent is not null)
        {
            root = root.Parent;
        }

        MoveRoot(root, kept);
    }

    public void MoveRoot(SceneNode root, Scene scene)
    {
        if (root.Scene == scene)
        {
            return;
        }

        // Must come before MoveToScene: LeaveParent looks up the old list through the root's
        // current scene.
        root.LeaveParent();
        scene.roots.Add(root);
        root.MoveToScene(scene);
    }

    internal void Destroy(RunaObject thing) => doomed.Add((thing, false));

    internal void DestroyNow(SceneNode node)
    {
        if (!node.IsDestroyed)
        {
            Demolition.Destroy(node);
        }
    }

    internal void DestroyDoomed()
    {
        // Destroy hooks may doom more objects: those go in the same frame.
        for (var i = 0; i < doomed.Count; i++)
        {
            // An object doomed twice, or one whose parent went first, has IsDestroyed set by now
            // and matches neither case.
            switch (doomed[i].Thing)
            {
                case SceneNode { IsDestroyed: false } node:
                    Demolition.Destroy(node);
                    break;
                case SceneComponent { IsDestroyed: false } component:
                    Demolition.Destroy(component);
                    break;
            }
        }

        doomed.Clear();
    }

    /// <summary>
    /// The count is taken once: if 2 changes wait and the first queues another, the loop runs 2 and
    /// leaves the third for the next call.
    /// </summary>
    internal void ApplyChanges()
    {
        // What a new scene asks for while it wakes happens at the end of its first frame.
        for (var count = changes.Count; count > 0; count--)
        {
            changes.Dequeue()();
        }
    }

    internal void CloseAll()
    {
        CloseOpen();
        // Takes the live list, so roots that hooks add to it meanwhile are ended too.
        Demolition.Destroy(kept.roots);
        DestroyDoomed();
    }

    private SceneTemplate? Find(string nameOrPath) =>
        templates.Find(template => template.Name == nameOrPath || template.Path == nameOrPath);

    private IEnumerable<SceneNode> AllNodes()
    {
        // Kept objects come first, then scenes in the order they were opened, each node before its
        // children; an inactive node hides all below it.
        return open.Prepend(kept).SelectMany(scene => scene.roots).ToArray().SelectMany(Active);

        static IEnumerable<SceneNode> Active(SceneNode node) =>
            node.IsActive ? node.Children.SelectMany(Active).Prepend(node) : [];
    }

    private Scene LoadNow(SceneTemplate template, LoadMode mode)
    {
        if (mode == LoadMode.Single)
        {
            CloseOpen();
        }

        var scene = new Scene(template.Name, template.Path);
        open.Add(scene);
        waking = scene;
        try
        {
            var nodes = template.Compose().ToArray();
            // All roots are listed before the first one wakes, so a wake hook can find roots that
            // come after its own.
            scene.roots.AddRange(nodes);
            foreach (var root in nodes)
            {
                root.MoveToScene(scene);
            }
        }
        catch (Exception e)
        {
            // The scene stays open with what it got so far, and the load still completes, so its
            // operation finishes.
            Application.Log.Exception(e, $"scene {template.Name}");
        }
        finally
        {
            waking = null;
        }

        scene.IsLoaded = true;
        // An additive load takes over only when no scene is active. This comes before Loaded
        // because waking is null again: objects that a handler enters go to Active.
        if (mode == LoadMode.Single || Active is null)
        {
            SetActive(scene);
        }

        Guard.Run(scene, loaded => Loaded?.Invoke(loaded, mode));
        return scene;
    }

    private void CloseOpen()
    {
        var closing = open.ToArray();
        Empty(closing);
        foreach (var scene in closing)
        {
            Forget(scene);
        }
    }

    private void Close(Scene scene)
    {
        if (open.Contains(scene))
        {
            // Emptied while still open, so that the hooks can still see the scene in Open.
            Empty(scene);
            Forget(scene);
            if (Active == scene && open.Count > 0)
            {
                SetActive(open[0]);
            }
        }
    }

    private void Empty(params Scene[] closing)
    {
        // Once more for what hooks put into the scene meanwhile: nobody would ever take it away.
        while (closing.SelectMany(scene => scene.roots).ToArray() is { Length: > 0 } roots)
        {
            Demolition.Destroy(roots);
            DestroyDoomed();
        }
    }

    private void Forget(Scene scene)
    {
        scene.IsLoaded = false;
        open.Remove(scene);
        Guard.Run(scene, closed => Unloaded?.Invoke(closed));
    }
}
