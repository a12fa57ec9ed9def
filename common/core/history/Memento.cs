namespace Korvelin.Core;

/// <summary>A snapshot of a target, taken when it is made.</summary>
public abstract class Memento<T>(T target)
{
    public T Target { get; } = target;

    public abstract void LoadToTarget();
}
