namespace Runa;

/// <summary>Brings a pointer event to the components that handle it.</summary>
internal static class PointerDelivery
{
    /// <summary>The nearest object, from this one upwards, with a component that handles such events.</summary>
    public static SceneNode? FindHandler<T>(SceneNode? node) where T : class
    {
        for (; node is not null; node = node.Parent)
        {
            if (Handles<T>(node))
            {
                return node;
            }
        }

        return null;
    }

    /// <summary>Tells every such component of one object. One that fails is reported, and the others still hear it.</summary>
    public static void Tell<T>(SceneNode? node, PointerEvent pointer, Action<T, PointerEvent> call) where T : class
    {
        for (var i = 0; node.Exists() && i < node.Components.Count; i++)
        {
            if (node.Components[i] is T handler && node.Components[i].IsActiveAndEnabled)
            {
                try
                {
                    call(handler, pointer);
                }
                catch (Exception e)
                {
                    Application.Log.Exception(e, handler);
                }
            }
        }
    }

    private static bool Handles<T>(SceneNode node) where T : class
    {
        foreach (var component in node.Components)
        {
            if (component is T && component.IsActiveAndEnabled)
            {
                return true;
            }
        }

        return false;
    }
}
