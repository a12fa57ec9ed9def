namespace Runa;

/// <summary>
/// A named thing that the game shares by reference: a variable, an event, a service, a rule. It is composed in code and
/// becomes live when it is loaded; its enable hook then puts its run-time state in order.
/// </summary>
public abstract class DataAsset : RunaObject
{
    internal bool IsLoaded { get; set; }

    /// <summary>Loads the asset, a new one made while the game runs included, and returns it.</summary>
    public static T Load<T>(T asset) where T : DataAsset
    {
        Application.Assets.Load(asset);
        return asset;
    }

    public void Destroy() => Application.Assets.Unload(this);

    protected internal virtual void OnWake()
    {
    }

    protected internal virtual void OnEnable()
    {
    }

    protected internal virtual void OnDisable()
    {
    }

    protected internal virtual void OnDestroy()
    {
    }
}
