namespace Runa;

/// <summary>
/// A template of a scene object: a name, an identity and settings that can be read without creating anything. Each
/// creation composes the tree anew.
/// </summary>
public class Blueprint : RunaObject
{
    private readonly Func<SceneNode> compose;

    public Blueprint(string name, Func<SceneNode> compose)
    {
        this.name = name;
        this.compose = compose;
    }

    /// <summary>What others need to know of the template before there is a copy: its pool's size, say.</summary>
    public IReadOnlyList<object> Settings { get; init; } = [];

    public T? GetSetting<T>() where T : class => Settings.OfType<T>().FirstOrDefault();

    /// <summary>Makes a copy below the parent, or in the active scene. It has woken when this returns.</summary>
    public SceneNode Create(SceneNode? parent = null) => Compose().Enter(parent);

    /// <summary>Makes a copy that sleeps until it enters a scene, so that one can add to it first.</summary>
    public virtual SceneNode Compose()
    {
        var node = compose();
        node.name = $"{name}(Clone)";
        return node;
    }
}

/// <summary>A template that is known by one of its components.</summary>
public sealed class Blueprint<T>(string name, Func<SceneNode> compose) : Blueprint(name, compose) where T : class
{
    public new T Create(SceneNode? parent = null) =>
        base.Create(parent).GetComponentInChildren<T>(includeInactive: true)
        ?? throw new InvalidOperationException($"The template {name} has no {typeof(T).Name}.");
}
