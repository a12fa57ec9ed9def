/*
 * Ends components in three passes over a whole group, so that its disable hooks have run before
 * its first destroy hook. Destroying trees repeats this until they hold no component without
 * IsEnding, then marks the nodes destroyed and takes the trees from their parents. Destroying a
 * single component leaves its node in place and only removes the component from it.
 */
namespace Runa;

/// <summary>Takes objects out of the game: all of them are disabled first, then destroyed, then they no longer exist.</summary>
internal static class Demolition
{
    public static void Destroy(SceneNode node) => Destroy([node]);

    public static void Destroy(IReadOnlyList<SceneNode> trees)
    {
        // Once more for what hooks bring into the trees meanwhile.
        while (FindLiving(trees) is { Length: > 0 } components)
        {
            EndAll(components);
        }

        // A copy, because LeaveParent removes the tree from its list of siblings, which may be the
        // very list passed in.
        foreach (var tree in trees.ToArray())
        {
            MarkGone(tree);
            tree.LeaveParent();
        }
    }

    public static void Destroy(SceneComponent component)
    {
        EndAll(component);
        component.Node.Forget(component);
    }

    private static SceneComponent[] FindLiving(IReadOnlyList<SceneNode> trees) =>
        [.. trees.SelectMany(tree => tree.GetComponentsInChildren<SceneComponent>(includeInactive: true)).Where(component => !component.IsEnding)];

    private static void EndAll(params SceneComponent[] components)
    {
        // Marked before any hook runs; FindLiving goes by this flag, so its next round leaves
        // these components out.
        foreach (var component in components)
        {
            component.IsEnding = true;
        }

        foreach (var component in components)
        {
            Stop(component);
        }

        foreach (var component in components)
        {
            End(component);
        }
    }

    private static void Stop(SceneComponent component)
    {
        Application.Routines.StopAllOf(component);
        if (component.IsRunning)
        {
            component.IsRunning = false;
            Application.Components.Remove(component);
            component.EndEnabled();
            Guard.Run(component, static c => c.OnDisable());
        }
    }

    private static void End(SceneComponent component)
    {
        component.EndAll();
        // A component that never woke gets no destroy hook, though its undo actions have just run.
        if (component.HasWoken && !component.IsDestroyed)
        {
            Guard.Run(component, static c => c.OnDestroy());
        }

        // Its last hooks may have started one more.
        Application.Routines.StopAllOf(component);
        component.IsDestroyed = true;
    }

    private static void MarkGone(SceneNode node)
    {
        node.IsDestroyed = true;
        foreach (var child in node.Children)
        {
            MarkGone(child);
        }
    }
}
