namespace Korvelin.Core;

/// <summary>
/// Lets a component hear of shared values until it ends: what it follows from its enable hook until it is disabled, anything
/// else until it is destroyed.
/// </summary>
public static class Following
{
    /// <param name="handler">Hears every assignment.</param>
    public static void Follow<T>(this SceneComponent follower, IReadOnlyVariable<T> variable, Action<T> handler)
    {
        variable.OnValueSet += handler;
        follower.AtEnd(() => variable.OnValueSet -= handler);
    }

    /// <param name="handler">Hears only assignments that bring another value.</param>
    public static void FollowChanges<T>(this SceneComponent follower, IReadOnlyVariable<T> variable, Action<T> handler)
    {
        variable.OnValueChanged += handler;
        follower.AtEnd(() => variable.OnValueChanged -= handler);
    }

    public static void Follow<T>(this SceneComponent follower, IReadOnlyArrayVariable<T> variable, Action<T[]> handler)
    {
        variable.OnValuesChanged += handler;
        follower.AtEnd(() => variable.OnValuesChanged -= handler);
    }

    public static void Follow(this SceneComponent follower, IScriptableEvent signal, Action handler)
    {
        signal.OnTriggered += handler;
        follower.AtEnd(() => signal.OnTriggered -= handler);
    }
}
