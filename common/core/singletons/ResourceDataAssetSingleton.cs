namespace Korvelin.Core;

/// <summary>A data asset that is part of the game's built-in assets and known by its class.</summary>
public abstract class ResourceDataAssetSingleton<T> : DataAsset where T : ResourceDataAssetSingleton<T>
{
    private static readonly PerGame<T?> instance = new(() => null);

    public static T Instance
    {
        get
        {
            if (!instance.Value.Exists())
            {
                instance.Value = GetOrCreateInstance();
            }

            return instance.Value ?? throw new InvalidOperationException($"{typeof(T).Name} is not among the game's built-in assets.");
        }
    }

    /// <summary>The asset named after its class, or else the first of the class; null when none is built in.</summary>
    public static T? GetOrCreateInstance()
    {
        var found = Application.Assets.FindOrFirst<T>(typeof(T).Name);
        (found as IResourceDataAssetSingletonLoaded)?.OnLoaded();
        return found;
    }
}

/// <summary>For a built-in asset that prepares itself on its first use.</summary>
public interface IResourceDataAssetSingletonLoaded
{
    void OnLoaded();
}
