namespace Korvelin.Core;

public static class ComponentExtensions
{
    public static T GetOrAddComponent<T>(this SceneComponent component) where T : SceneComponent, new() =>
        component.Node.GetOrAddComponent<T>();
}

public static class SceneNodeExtensions
{
    public static T GetOrAddComponent<T>(this SceneNode node) where T : SceneComponent, new() =>
        node.GetComponent<T>() ?? node.AddComponent<T>();
}
