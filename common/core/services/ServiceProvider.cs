using System.Diagnostics.CodeAnalysis;

namespace Korvelin.Core;

/// <summary>
/// Where a package's facade finds its service: the implementation that someone installed, or else the default one, which
/// is made on the first use.
/// </summary>
public static class ServiceProvider<ServiceT, DefaultImplT>
    where ServiceT : class
    where DefaultImplT : class, ServiceT, new()
{
    private static readonly PerGame<State> state = new(() => new());

    /// <summary>Setting null brings the default back.</summary>
    [AllowNull]
    public static ServiceT Implementation
    {
        get
        {
            Prepare();
            return ServiceImplementationHolder<ServiceT>.Implementation!;
        }

        set
        {
            // Also when the default is not needed yet: it could not be made any more once another one is in place.
            var prepared = Prepare();
            ServiceImplementationHolder<ServiceT>.Implementation = value ?? prepared.defaultImplementation;
        }
    }

    /// <summary>Null when something else was installed before the first use.</summary>
    public static DefaultImplT? DefaultImplementation => Prepare().defaultImplementation;

    private static State Prepare()
    {
        var prepared = state.Value;
        lock (prepared)
        {
            if (prepared.isPrepared)
            {
                return prepared;
            }

            // First of all, since the default may use its own facade while it is made.
            prepared.isPrepared = true;
            if (ServiceImplementationHolder<ServiceT>.Implementation is not null)
            {
                Debug.LogWarning($"ServiceProvider - Duplicate initialization of the service {typeof(ServiceT)}!");
                return prepared;
            }

            prepared.defaultImplementation = new DefaultImplT();
            if (prepared.defaultImplementation is DataAsset asset)
            {
                DataAsset.Load(asset);
            }

            ServiceImplementationHolder<ServiceT>.Implementation = prepared.defaultImplementation;
            return prepared;
        }
    }

    private sealed class State
    {
        public DefaultImplT? defaultImplementation;
        public bool isPrepared;
    }
}
