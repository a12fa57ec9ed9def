/*
 * Installs service implementations from a list, either from a scene object or from an asset that
 * share one container class. The container asks the entries one by one to install themselves, and
 * an exception from one stops those after it.
 */
namespace Korvelin.Core;

/// <summary>A list of service implementations to install, in its order; anything else in it is passed over.</summary>
public sealed class ServiceImplementationsContainer
{
    public RunaObject[] services = [];

    public void RegisterServices()
    {
        foreach (var service in services.OfType<IServiceImplementation>())
        {
            service.SetSelfAsImplementation();
        }
    }
}

public class ServicesRegistererSceneComponent : SceneComponent
{
    /// <summary>
    /// False by default: then someone has to call RegisterServices.
    /// </summary>
    public bool registerOnStart;
    public ServiceImplementationsContainer services = new();

    public void RegisterServices() => services.RegisterServices();

    protected override void OnStart()
    {
        if (registerOnStart)
        {
            RegisterServices();
        }
    }
}

public class ServicesRegistererDataAsset : DataAsset
{
    public ServiceImplementationsContainer services = new();

    public void RegisterServices() => services.RegisterServices();
}
