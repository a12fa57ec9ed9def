namespace Korvelin.Core;

/// <summary>An implementation of a package's service that wants to know whether it is the current one.</summary>
public interface IServiceImplementation
{
    /// <summary>Makes this the current implementation of its service.</summary>
    void SetSelfAsImplementation();

    void OnSetAsImplementation(object? previousImplementation);

    void OnRemovedAsImplementation();
}
