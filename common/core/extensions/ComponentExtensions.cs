namespace Korvelin.Core;

public static class ComponentExtensions
{
    public static T GetOrAddComponent<T>(this SceneComponent component) where T : SceneComponent, new() =>
        component.Node.GetOrAddComponent<T>();
}
