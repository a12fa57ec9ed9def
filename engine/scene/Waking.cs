namespace Runa;

/// <summary>
/// Brings components into the state that their object's switches ask for: wakes and enables them in child order, or
/// disables them. Hooks may create, switch and destroy other objects meanwhile.
/// </summary>
internal static class Waking
{
    public static void Refresh(SceneNode node)
    {
        for (var i = 0; i < node.Components.Count; i++)
        {
            Refresh(node.Components[i]);
        }

        for (var i = 0; i < node.Children.Count;)
        {
            var child = node.Children[i];
            Refresh(child);
            // A hook may have moved the child away: then the next one stands in its place.
            if (i < node.Children.Count && node.Children[i] == child)
            {
                i++;
            }
        }
    }

    public static void Refresh(SceneComponent component)
    {
        // A wake hook may move its own object: the component is enabled only after the hook, as always.
        if (component.IsEnding || component.IsWaking)
        {
            return;
        }

        var isActive = component.Node.IsActiveInScene;
        if (isActive && !component.HasWoken)
        {
            component.HasWoken = true;
            component.IsWaking = true;
            Guard.Run(component, static c => c.OnWake());
            component.IsWaking = false;
            isActive = component.Node.IsActiveInScene;
        }

        if (!isActive)
        {
            // Also those of a component that is disabled already.
            Application.Routines.StopAllOf(component);
        }

        var shouldRun = isActive && component.Enabled && !component.IsEnding;
        if (shouldRun == component.IsRunning)
        {
            return;
        }

        component.IsRunning = shouldRun;
        if (shouldRun)
        {
            Application.Components.Add(component);
            component.IsEnabling = true;
            Guard.Run(component, static c => c.OnEnable());
            component.IsEnabling = false;
        }
        else
        {
            Application.Components.Remove(component);
            component.EndEnabled();
            Guard.Run(component, static c => c.OnDisable());
        }
    }
}
