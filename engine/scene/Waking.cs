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

        for (var i = 0; i < node.Children.Count; i++)
        {
            Refresh(node.Children[i]);
        }
    }

    public static void Refresh(SceneComponent component)
    {
        if (component.IsDestroyed)
        {
            return;
        }

        var isActive = component.Node.IsActiveInScene;
        if (isActive && !component.HasWoken)
        {
            component.HasWoken = true;
            Guard.Run(component, static c => c.OnWake());
            isActive = component.Node.IsActiveInScene;
        }

        var shouldRun = isActive && component.Enabled && !component.IsDestroyed;
        if (shouldRun == component.IsRunning)
        {
            return;
        }

        component.IsRunning = shouldRun;
        if (shouldRun)
        {
            Application.Components.Add(component);
            Guard.Run(component, static c => c.OnEnable());
        }
        else
        {
            Application.Components.Remove(component);
            if (!isActive)
            {
                Application.Routines.StopAllOf(component);
            }

            Guard.Run(component, static c => c.OnDisable());
        }
    }
}
