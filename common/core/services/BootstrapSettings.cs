/*
 * Keeps the ordered list of services, and names and loads them when it wakes or when the list is
 * replaced. Loading does not start them: RKMBootstrap calls Initialize for that, once in each
 * game. BootstrapServiceBase.Instance looks its service up here through GetService.
 */
namespace Rackmoor;

/// <summary>Lists the game's services. They start in this order.</summary>
public sealed class BootstrapSettings(params DataAssetServiceBase[] services) : ResourceDataAssetSingleton<BootstrapSettings>
{
    private DataAssetServiceBase[] services = services;

    public DataAssetServiceBase[] Services => services;

    public static bool IsDevelopmentBuild() => Application.Host.IsDevelopmentBuild;

    /// <summary>A service that fails is reported, and the others start.</summary>
    public void Initialize()
    {
        for (var i = 0; i < services.Length; i++)
        {
            try
            {
                services[i].Initialize();
            }
            catch (Exception e)
            {
                Application.Log.Exception(e, services[i]);
            }
        }
    }

    /// <summary>
    /// Loads the new services but does not initialise them, so a list that is set after Initialize
    /// has run stays unstarted until someone calls it again.
    /// </summary>
    public void OverriteServices(DataAssetServiceBase[] newServices)
    {
        services = newServices;
        LoadServices();
    }

    /// <summary>
    /// Returns the first match in list order, so with two services of one class the earlier wins. T
    /// may also be an interface.
    /// </summary>
    public T? GetService<T>() where T : class
    {
        if (!Application.IsPlaying)
        {
            throw new InvalidOperationException("You can't access a Boostrap Service outside playtime.");
        }

        foreach (var service in services)
        {
            if (service is T found && service.Exists())
            {
                return found;
            }
        }

        return null;
    }

    protected override void OnWake() => LoadServices();

    private void LoadServices()
    {
        foreach (var service in services)
        {
            service.name = service.name.Length > 0 ? service.name : service.GetType().Name;
            Load(service);
        }
    }
}
