namespace Korvelin.Core;

/// <summary>
/// A component that exists once and outlives scene changes. Asking for its instance creates it. An override of a hook
/// calls its base first.
/// </summary>
public abstract class SingletonSceneComponent<T> : SceneComponent where T : SingletonSceneComponent<T>, new()
{
    /// <summary>Null once the game ends: whoever unsubscribes then has nothing left to do.</summary>
    public static T? Instance => GetInstance();

    public static T? GetInstance()
    {
        SingletonRunaObjectHelper<T>.Supplier ??= Create;
        return SingletonRunaObjectHelper<T>.Instance;
    }

    protected virtual bool AddToKeepAcrossLoads() => true;

    protected override void OnWake()
    {
        if (this is not T instance)
        {
            Application.Log.Error($"[SingletonSceneComponent] Developer error  - SingletonSceneComponent template argument type should be its own type! Make sure you have {GetType()} : SingletonSceneComponent<{GetType()}>");
            return;
        }

        SingletonRunaObjectHelper<T>.Register(instance);
        if (AddToKeepAcrossLoads())
        {
            Node.SetParent(PersistentSingletonsParentObject.Node);
        }
    }

    protected override void OnApplicationQuit()
    {
        if (this is T instance)
        {
            SingletonRunaObjectHelper<T>.SetApplicationIsQuitting(instance);
        }
    }

    private static T Create()
    {
        var component = new T();
        var parent = component.AddToKeepAcrossLoads() ? PersistentSingletonsParentObject.Node : null;
        new SceneNode(typeof(T).Name) { component }.Enter(parent);
        return component;
    }
}
