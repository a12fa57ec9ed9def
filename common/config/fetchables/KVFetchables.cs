using Korvelin.Persistence;

namespace Korvelin.FetchableAssets;

/// <summary>
/// Brings content by its key: a file's name without folder and ending ("en_text"), its whole address, or the name of a
/// template. A folder's name stands for all files below it.
/// </summary>
public static class KVFetchables
{
    private static readonly PerGame<KVFetchablesImpl> instance = new(() => new(new Disk()));
    private static readonly PerContent<ContentCatalogue> catalogue = new(() => new(Application.Content));

    /// <summary>The versions of the content.</summary>
    public static KVFetchablesImpl Instance
    {
        get => instance.Value;
        internal set => instance.Value = value;
    }

    /// <inheritdoc cref="KVFetchablesImpl.CurrentContentVersion"/>
    public static int CurrentContentVersion => Instance.CurrentContentVersion;

    /// <inheritdoc cref="KVFetchablesImpl.BundledContentVersion"/>
    public static int BundledContentVersion => Instance.BundledContentVersion;

    public static bool KeyExists(string key) => catalogue.Value.Find(key).Count > 0 || FetchableBlueprints.Instance.Find(key) is not null;

    /// <summary>Null when the key has nothing of this type.</summary>
    public static IReadOnlyList<ContentLocation>? GetResourceLocations(string key, Type type) =>
        catalogue.Value.Find(key).Where(location => location.Holds(type)).ToArray() is { Length: > 0 } found ? found : null;

    public static FetchOperation<T> LoadAssetAsync<T>(ContentLocation location) where T : class => new(Application.Workers.Run(location.Read<T>));

    public static FetchOperation<T> LoadAssetAsync<T>(string key) where T : class =>
        GetResourceLocations(key, typeof(T)) is [var first, ..] ? LoadAssetAsync<T>(first) : new(Task.FromException<T>(Missing<T>(key)));

    /// <param name="key">A folder's name, or any other key.</param>
    /// <param name="callback">Gets them one by one when all are there.</param>
    public static FetchOperation<IReadOnlyList<T>> LoadAssetsAsync<T>(string key, Action<T>? callback = null) where T : class
    {
        return new(LoadAll());

        async Task<IReadOnlyList<T>> LoadAll()
        {
            var locations = GetResourceLocations(key, typeof(T)) ?? throw Missing<T>(key);
            var loaded = await Application.Workers.Run(() => locations.Select(location => location.Read<T>()).ToArray());
            Array.ForEach(loaded, asset => callback?.Invoke(asset));
            return loaded;
        }
    }

    /// <summary>Makes a copy of a template that is known by its name.</summary>
    /// <param name="instantiateInWorldSpace">The copy stays where the template puts it, whatever its parent does.</param>
    /// <param name="trackHandle">Releasing the operation destroys the copy.</param>
    public static FetchOperation<SceneNode> InstantiateAsync(string key, SceneNode? parent = null, bool instantiateInWorldSpace = false, bool trackHandle = true)
    {
        if (FetchableBlueprints.Instance.Find(key) is not { } blueprint)
        {
            return new(Task.FromException<SceneNode>(Missing<Blueprint>(key)));
        }

        var copy = blueprint.Create(instantiateInWorldSpace ? null : parent);
        if (instantiateInWorldSpace)
        {
            copy.SetParent(parent);
        }

        return new(Task.FromResult(copy)) { OwnsResult = trackHandle };
    }

    /// <summary>Only scene objects need it: pictures and sounds go when nobody uses them any more.</summary>
    public static void Release<T>(T asset) where T : RunaObject => (asset as SceneNode)?.Destroy();

    public static void Release(FetchOperation operation) => operation.Release();

    private static ContentException Missing<T>(string key) => new(key, $"there is no {typeof(T).Name} of this name");
}
