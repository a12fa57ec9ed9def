namespace Korvelin.Core;

/// <summary>Holds the current implementation of a service.</summary>
public static class ServiceImplementationHolder<ServiceT> where ServiceT : class
{
    private static readonly PerGame<ServiceT?> implementation = new(() => null);

    /// <summary>Null until something is installed. Setting null changes nothing.</summary>
    public static ServiceT? Implementation
    {
        get => implementation.Value;
        set
        {
            var previous = implementation.Value;
            if (value is null || ReferenceEquals(value, previous))
            {
                return;
            }

            implementation.Value = value;
            (previous as IServiceImplementation)?.OnRemovedAsImplementation();
            (value as IServiceImplementation)?.OnSetAsImplementation(previous);
        }
    }
}
