namespace Korvelin.Core;

/// <summary>A data asset that is loaded once. It is never created by asking for it.</summary>
public abstract class SingletonDataAsset<T> : DataAsset where T : SingletonDataAsset<T>
{
    /// <summary>Null while the asset is not loaded.</summary>
    public static T? Instance => GetInstance();

    public static T? GetInstance() => SingletonRunaObjectHelper<T>.Instance;

    protected override void OnWake()
    {
        if (this is T instance)
        {
            SingletonRunaObjectHelper<T>.Register(instance);
        }
        else
        {
            Application.Log.Error($"[SingletonDataAsset] Developer error  - SingletonDataAsset template argument type should be its own type! Make sure you have {GetType()} : SingletonDataAsset<{GetType()}>");
        }
    }
}
