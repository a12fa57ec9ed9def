namespace Rackmoor;

/// <summary>A service that the rest of the game reaches through <see cref="Instance"/>.</summary>
public abstract class BootstrapServiceBase<T> : DataAssetServiceBase where T : BootstrapServiceBase<T>
{
    private static readonly PerGame<T?> instance = new(() => null);

    /// <summary>
    /// The first service of this class in the list, also before it is initialised. Null when the game runs without it:
    /// then only what needs the service fails.
    /// </summary>
    public static T Instance
    {
        get
        {
            var cached = instance.Value;
            return cached.Exists() ? cached : (instance.Value = BootstrapSettings.Instance.GetService<T>())!;
        }
    }
}
