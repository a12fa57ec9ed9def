using System.Reflection;

namespace Runa;

/// <summary>The data assets that are loaded, in loading order.</summary>
public sealed class Assets
{
    private readonly List<DataAsset> loaded = [];

    public IEnumerable<T> All<T>() where T : class => loaded.OfType<T>();

    /// <summary>The asset of this type and name; without one, the first of the type.</summary>
    public T? FindOrFirst<T>(string name) where T : class =>
        loaded.Find(asset => asset is T && asset.name == name) as T ?? All<T>().FirstOrDefault();

    public void Load(DataAsset asset)
    {
        if (asset.IsLoaded)
        {
            return;
        }

        asset.IsLoaded = true;
        loaded.Add(asset);
        Guard.Run(asset, static a => a.OnWake());
        // A surplus one takes itself out again while it wakes.
        if (asset.IsLoaded)
        {
            Guard.Run(asset, static a => a.OnEnable());
        }
    }

    /// <summary>
    /// Loads every asset that the container has as a field or property of its own, in their order. An asset without a name
    /// takes the member's.
    /// </summary>
    public T LoadAll<T>(T container) where T : class
    {
        foreach (var field in container.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
        {
            if (field.GetValue(container) is DataAsset asset)
            {
                asset.name = asset.name.Length > 0 ? asset.name : NameOf(field);
                Load(asset);
            }
        }

        return container;
    }

    public void Unload(DataAsset asset)
    {
        if (!asset.IsLoaded)
        {
            return;
        }

        Guard.Run(asset, static a => a.OnDisable());
        Guard.Run(asset, static a => a.OnDestroy());
        asset.IsLoaded = false;
        asset.IsDestroyed = true;
        loaded.Remove(asset);
    }

    internal void UnloadAll()
    {
        foreach (var asset in Enumerable.Reverse(loaded).ToArray())
        {
            Unload(asset);
        }
    }

    // The field behind a property is called <Property>k__BackingField.
    private static string NameOf(FieldInfo field) => field.Name.TrimStart('<').Split('>')[0];
}
