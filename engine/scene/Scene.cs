namespace Runa;

/// <summary>A loaded scene: the objects that come and go together.</summary>
public sealed class Scene
{
    internal readonly List<SceneNode> roots = [];

    internal Scene(string name, string path)
    {
        Name = name;
        Path = path;
    }

    public string Name { get; }

    public string Path { get; }

    public bool IsLoaded { get; internal set; }

    public IReadOnlyList<SceneNode> Roots => roots;

    public override string ToString() => Name;
}

/// <summary>How to compose a scene. Its objects sleep until the scene is loaded.</summary>
public sealed record SceneTemplate(string Name, Func<IEnumerable<SceneNode>> Compose)
{
    public string Path { get; init; } = Name;
}

public enum LoadMode
{
    /// <summary>In place of all open scenes.</summary>
    Single,

    /// <summary>Beside the open scenes; the active one stays active.</summary>
    Additive,
}
