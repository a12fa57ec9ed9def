/*
 * Keeps one instance per class T for SingletonSceneComponent and SingletonDataAsset, in a state
 * that belongs to the running game. An instance arrives in two ways: it registers itself when it
 * wakes, or the first request searches the loaded objects and falls back to the supplier. Once the
 * kept instance has reported the end of the game, requests return null, so that nothing is created
 * during shutdown.
 */
namespace Korvelin.Core;

/// <summary>Finds, creates and keeps the one instance of a class, and removes surplus ones.</summary>
public static class SingletonRunaObjectHelper<T> where T : RunaObject
{
    private static readonly PerGame<State> state = new(() => new());

    /// <summary>Makes the instance when none is loaded; null when it can't be made.</summary>
    public static Func<T>? Supplier
    {
        // SingletonSceneComponent sets this before it asks for the instance. SingletonDataAsset
        // sets none, so asking for a missing asset gives null.
        get => state.Value.supplier;
        set => state.Value.supplier = value;
    }

    public static bool ApplicationIsQuitting => state.Value.applicationIsQuitting;

    /// <summary>Null when there is none and none can be made, and after the instance heard that the game ends.</summary>
    public static T? Instance
    {
        get
        {
            var current = state.Value;
            if (current.applicationIsQuitting)
            {
                Debug.LogWarning($"[SingletonRunaObject] Instance '{typeof(T).Name}' already destroyed on application quit. Won't create again - returning null.");
                return null;
            }

            if (!current.instance.Exists())
            {
                // The search and the creation touch scene objects, so they run on the main thread
                // while the caller waits.
                Application.MainThread.InvokeAndWait(FindOrCreate);
                if (!current.instance.Exists())
                {
                    Debug.LogError($"[SingletonRunaObject] Failed to create Singleton of type {typeof(T)}");
                    return null;
                }
            }

            return current.instance;
        }
    }

    /// <summary>Called by each instance when it wakes: the first one stays.</summary>
    public static void Register(T obj)
    {
        var current = state.Value;
        // A destroyed instance counts as none, so the next one to wake takes its place. An
        // instance that FindOrCreate has already stored passes both branches untouched.
        if (!current.instance.Exists())
        {
            current.instance = obj;
        }
        else if (current.instance != obj)
        {
            LogMultipleInstances();
            Destroy(obj);
        }
    }

    public static void SetApplicationIsQuitting(T obj)
    {
        // A surplus instance that quits must not block access to the kept one.
        if (state.Value.instance == obj)
        {
            state.Value.applicationIsQuitting = true;
        }
    }

    public static void LogMultipleInstances() =>
        Application.Log.Error($"[SingletonRunaObject] Something went really wrong  - there should never be more than 1 {typeof(T).Name} singleton!");

    private static void FindOrCreate()
    {
        var current = state.Value;
        // Another thread's request may have filled the instance while this one waited for its
        // turn.
        if (current.instance.Exists())
        {
            return;
        }

        // Inactive objects are included because they may not have woken, and so not registered
        // themselves.
        var loaded = Application.Scenes.FindAll<T>(includeInactive: true).ToArray();
        if (loaded.Length == 0)
        {
            current.instance = current.supplier?.Invoke();
            return;
        }

        current.instance = loaded[0];
        if (loaded.Length > 1)
        {
            LogMultipleInstances();
            // With three loaded, the one at index 0 stays and those at 1 and 2 are destroyed.
            Array.ForEach(loaded[1..], Destroy);
        }
    }

    private static void Destroy(T obj)
    {
        switch (obj)
        {
            case SceneComponent component:
                component.Destroy();
                break;
            case DataAsset asset:
                asset.Destroy();
                break;
        }
    }

    private sealed class State
    {
        public Func<T>? supplier;
        public T? instance;
        public bool applicationIsQuitting;
    }
}
