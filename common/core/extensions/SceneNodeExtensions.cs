namespace Korvelin.Core;

public static class SceneNodeExtensions
{
    public static T GetOrAddComponent<T>(this SceneNode node) where T : SceneComponent, new() =>
        node.GetComponent<T>() ?? node.AddComponent<T>();
}
